/*
 * Opens popups for choosing among options: a wheel for one, check boxes for several. Each keeps a
 * draft that begins with the value it was opened with, and the caller hears of it only on
 * confirming, after the popup has been told to close.
 */
import { StyleSheet, Text } from '@common/ui';
import { type PickerItem, PickerView } from '@common/ui/picker';
import { CheckboxItem } from '@common/view/form/CheckboxItem';
import { PopupView } from '@common/view/form/PopupView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { AttrOption } from '../bean/UserAttrBean';

interface OneProps {
  data: PickerItem[];
  value: number;
  onChoose(value: number): void;
}

function One({ data, value, onChoose }: OneProps) {
  // The wheel stands on its first item where the value is none of them.
  const [chosen, setChosen] = useState(() => (data.find((item) => item.value === value) ?? data[0])?.value);
  const confirm = () => {
    closeModal();
    // An empty list leaves nothing chosen; the popup then closes and the caller is not called.
    if (chosen !== undefined) onChoose(Number(chosen));
  };
  return (
    <PopupView
      content={<PickerView data={data} value={[chosen]} onChange={([next]) => setChosen(next)} />}
      confirmOnPress={confirm}
    />
  );
}

/** Lets the user choose one of several. */
export const chooseOne = (choice: OneProps) => void showBottomModal(<One {...choice} />);

interface SeveralProps {
  options: AttrOption[];
  chosen: number[];
  onChoose(ids: number[]): void;
}

function Several({ options, chosen, onChoose }: SeveralProps) {
  const [ids, setIds] = useState(chosen);
  // Builds a new array for each press, because React does not draw again for a state that is still
  // the same object.
  const toggle = (id: number) => setIds(ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]);
  const confirm = () => {
    closeModal();
    // Drops ids that no option has and puts the rest in numeric order, whatever the order of the
    // presses: with options 2, 5 and 10, a draft of 10, 7, 2 is reported as 2, 10. Without the
    // comparison, `sort` would compare them as texts and put 10 before 2.
    onChoose(ids.filter((id) => options.some((option) => option.id === id)).sort((a, b) => a - b));
  };
  return (
    <PopupView
      content={
        <ScrollView>
          {options.map(({ id, name }) => (
            <CheckboxItem key={id} checked={ids.includes(id)} onChange={() => toggle(id)}>
              <Text style={styles.option}>{name}</Text>
            </CheckboxItem>
          ))}
        </ScrollView>
      }
      confirmOnPress={confirm}
    />
  );
}

/** Lets the user choose any number of options. */
export const chooseSeveral = (choice: SeveralProps) => void showBottomModal(<Several {...choice} />);

const styles = StyleSheet.create({ option: { fontSize: 15, color: globalColors.titleColor } });
