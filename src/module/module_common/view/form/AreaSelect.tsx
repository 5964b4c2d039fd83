import { Latest } from '@common/helper/load/Latest';
import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { showToast } from '@common/ui/modal/dialogs';
import { Picker } from '@common/ui/picker';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type Area, chooseAreas } from './chooseAreas';

export interface AreaChoice {
  provinceId: number;
  cityId: number;
  /** 0 for a city without districts. */
  districtId: number;
  /** The three names in one. */
  fullName: string;
}

interface AreaSelectProps extends Partial<Omit<AreaChoice, 'fullName'>> {
  onChange?(choice: AreaChoice): void;
  /** Gets the name of the areas that the wheels stand on; an empty one when no province is given. */
  initFullName?(fullName: string): void;
  /** What is pressed to open the picker. */
  children: ReactNode;
  accessibilityLabel?: string;
}

const idsOf = (areas: Area[]) => areas.map(({ value }) => value);
const nameOf = (areas: Area[]) => areas.map(({ label }) => label).join('');

/** Chooses province, city and district. */
export function AreaSelect({ provinceId = 0, cityId = 0, districtId = 0, ...props }: AreaSelectProps) {
  const [country] = useState<Area>({ value: 0, label: '' });
  const [latest] = useState(() => new Latest());
  /** Where the wheels stand. */
  const [chosen, setChosen] = useState<Area[]>([]);
  /** Also after a failure: then the wheels stand on areas that are not known yet. */
  const [isLoading, setLoading] = useState(true);
  const ids = useRef({ accepted: [0], wanted: [0] }).current;

  const choose = (wanted: number[]) => {
    ids.wanted = wanted;
    setLoading(true);
    const done = (areas: Area[]) => {
      setChosen(areas);
      setLoading(areas.length === 0);
      props.initFullName?.(wanted[0] === 0 ? '' : nameOf(areas));
    };
    latest.run(() => chooseAreas(country, wanted), done);
  };
  const accept = useEffectEvent((given: number[]) => {
    ids.accepted = given;
    choose(given);
  });
  useEffect(() => {
    accept([provinceId, cityId, districtId]);
    return () => latest.drop();
  }, [provinceId, cityId, districtId, latest]);

  const confirm = () => {
    if (isLoading) return showToast('数据正在请求中，请重新选择');
    ids.accepted = idsOf(chosen);
    const [province, city = 0, district = 0] = ids.accepted;
    props.onChange?.({ provinceId: province, cityId: city, districtId: district, fullName: nameOf(chosen) });
  };

  return (
    <Picker
      data={country.children ?? []}
      cols={3}
      accessibilityLabel={props.accessibilityLabel}
      value={idsOf(chosen)}
      onOpen={() => isLoading && choose(ids.wanted)}
      onPickerChange={(turned) => choose(turned as number[])}
      onDismiss={() => choose(ids.accepted)}
      onOk={confirm}
    >
      {props.children}
    </Picker>
  );
}
