/*
 * Holds what the wheels stand on while the sheet is open, and gives it to `onOk` only when the
 * user confirms. Each turn is also told at once through `onPickerChange`.
 */
import { useGiven } from '@common/helper/keep/useGiven';
import { PickerSheet, type PickerSheetProps } from './PickerSheet';
import { getChosen, type PickerValue, PickerView, type PickerViewProps } from './PickerView';

interface PickerProps extends PickerSheetProps, Omit<PickerViewProps, 'onChange'> {
  onOk?(value: PickerValue[]): void;
  /** The wheels have turned; nothing is chosen yet. */
  onPickerChange?(value: PickerValue[]): void;
}

export function Picker({ data, cols = 1, value, onOk, onPickerChange, ...sheet }: PickerProps) {
  const [turned, setTurned] = useGiven(value);
  const turn = (next: PickerValue[]) => {
    setTurned(next);
    onPickerChange?.(next);
  };
  return (
    <PickerSheet
      {...sheet}
      onOpen={() => {
        // Drops turns that were cancelled: given [2, 22] and left on [1, 11], it opens on [2, 22]
        // again.
        setTurned(value);
        sheet.onOpen?.();
      }}
      onOk={() => onOk?.(getChosen(data, cols, turned))}
      wheels={<PickerView data={data} cols={cols} value={turned} onChange={turn} />}
    />
  );
}
