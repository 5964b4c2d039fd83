import { useGiven } from '@common/helper/keep/useGiven';
import { Wheels } from './Wheel';

export type PickerValue = string | number;

export interface PickerItem {
  label: string;
  value: PickerValue;
  /** What the next wheel offers while this item is chosen. */
  children?: PickerItem[];
}

export interface PickerViewProps {
  data: PickerItem[];
  /** How many wheels there are. */
  cols?: number;
  /** The chosen values, one for each wheel. A wheel without one stands on its first item. */
  value?: PickerValue[];
  onChange?(value: PickerValue[]): void;
}

/** The items on each wheel and the place of the chosen one. */
function getColumns(data: PickerItem[], cols: number, value: PickerValue[]) {
  let items = data;
  return Array.from({ length: cols }, (_, col) => {
    const index = Math.max(
      items.findIndex((item) => item.value === value[col]),
      0,
    );
    const column = { items, index };
    items = items[index]?.children ?? [];
    return column;
  });
}

/** The values that the wheels stand on. */
export const getChosen = (data: PickerItem[], cols: number, value: PickerValue[] = []) =>
  getColumns(data, cols, value).flatMap(({ items, index }) => items[index]?.value ?? []);

export function PickerView({ data, cols = 1, value = [], onChange }: PickerViewProps) {
  const [turned, setTurned] = useGiven(value);
  const chosen = getChosen(data, cols, turned);
  return (
    <Wheels
      wheels={getColumns(data, cols, turned).map(({ items, index }, col) => ({
        // Another province brings another wheel of cities.
        key: `${col} ${chosen.slice(0, col)}`,
        name: '选项',
        labels: items.map(({ label }) => label),
        index,
        onChange(next) {
          const values = getChosen(data, cols, [...chosen.slice(0, col), items[next].value]);
          setTurned(values);
          onChange?.(values);
        },
      }))}
    />
  );
}
