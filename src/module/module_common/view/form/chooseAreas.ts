import { CommonApi } from '@common/api/CommonApi';
import type { PickerItem } from '@common/ui/picker';

export interface Area extends PickerItem {
  value: number;
  /** Absent until they are loaded. */
  children?: Area[];
}

async function load(parent: Area): Promise<Area[]> {
  const areas = await CommonApi.getArea(parent.value);
  return areas.map(({ id, area_name }) => ({ value: id, label: area_name }));
}

/**
 * Finds the province, city and district with these ids below the country; an unknown one gives way to the first of its
 * level. Loads what is missing and keeps it in `children`. Where a level is empty the list ends early.
 */
export async function chooseAreas(country: Area, [province = 0, city = 0, district = 0]: number[]): Promise<Area[]> {
  const chosen: Area[] = [];
  let parent = country;
  for (const id of [province, city, district]) {
    parent.children ??= await load(parent);
    const area = parent.children.find(({ value }) => value === id) ?? parent.children[0];
    if (!area) break;
    chosen.push(area);
    parent = area;
  }
  return chosen;
}
