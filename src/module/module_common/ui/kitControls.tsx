import KitCheckbox from '@ant-design/react-native/lib/checkbox/Checkbox';
import KitDatePicker from '@ant-design/react-native/lib/date-picker';
import KitGrid from '@ant-design/react-native/lib/grid';
import KitPicker from '@ant-design/react-native/lib/picker';
import { type ComponentProps, useState } from 'react';
import { Text } from './Text';
import { Touchable } from './Touchable';

export { default as PickerView } from '@ant-design/react-native/lib/picker-view';
export * as ImagePicker from 'expo-image-picker';

// The kit's own buttons and cells have no role, and its checkbox hides from browsers whether it is checked.
const button = { accessibilityRole: 'button' } as const;
const buttons = { okButtonProps: button, dismissButtonProps: button };

export const Picker = (props: ComponentProps<typeof KitPicker>) => <KitPicker {...buttons} {...props} />;
export const DatePicker = (props: ComponentProps<typeof KitDatePicker>) => <KitDatePicker {...buttons} {...props} />;

export function Checkbox({ defaultChecked = false, onChange, ...props }: ComponentProps<typeof KitCheckbox>) {
  const [own, setOwn] = useState(defaultChecked);
  const checked = props.checked ?? own;
  return (
    <KitCheckbox
      {...props}
      checked={checked}
      aria-checked={checked}
      onChange={(event) => {
        setOwn(event.target.checked);
        onChange?.(event);
      }}
    />
  );
}

export const Grid = ({ onPress, ...props }: Partial<ComponentProps<typeof KitGrid>>) => (
  <KitGrid
    renderItem={(item, index) => (
      <Touchable style={cell} onPress={() => onPress?.(item, index)}>
        {item?.icon}
        <Text>{item?.text}</Text>
      </Touchable>
    )}
    {...(props as ComponentProps<typeof KitGrid>)}
  />
);

const cell = { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 6 } as const;
