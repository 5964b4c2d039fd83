import { useGiven } from '@common/helper/keep/useGiven';
import { clampDay, dayWheels, timeWheels } from './dateWheels';
import { PickerSheet, type PickerSheetProps } from './PickerSheet';
import { Wheels } from './Wheel';

interface DatePickerProps extends PickerSheetProps {
  /** A day, given as its midnight, or a time of day. */
  mode?: 'date' | 'time';
  /** Where the wheels start: now, when absent. */
  value?: Date;
  minDate?: Date;
  /** Ten years from now, when absent. */
  maxDate?: Date;
  /** The wheels have turned; nothing is chosen yet. */
  onChange?(date: Date): void;
  onOk?(date: Date): void;
}

const inTenYears = () => new Date(new Date().getFullYear() + 10, 11, 31);

export function DatePicker({ mode = 'date', value, onChange, onOk, ...props }: DatePickerProps) {
  const { minDate = new Date(1900, 0, 1), maxDate = inTenYears(), ...sheet } = props;
  const [turned, setTurned] = useGiven(value);
  const start = turned ?? new Date();
  const date = mode === 'date' ? clampDay(start, minDate, maxDate) : start;
  const wheels = mode === 'date' ? dayWheels(date, minDate, maxDate) : timeWheels(date);
  return (
    <PickerSheet
      {...sheet}
      onOpen={() => {
        setTurned(value);
        sheet.onOpen?.();
      }}
      onOk={() => onOk?.(date)}
      wheels={
        <Wheels
          wheels={wheels.map(({ unit, first, last, chosen, turn }) => ({
            key: unit,
            name: unit,
            labels: Array.from({ length: last - first + 1 }, (_, i) => `${first + i}${unit}`),
            index: chosen - first,
            onChange(index) {
              const next = turn(first + index);
              setTurned(next);
              onChange?.(next);
            },
          }))}
        />
      }
    />
  );
}
