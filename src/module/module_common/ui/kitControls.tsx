/*
 * Wraps the kit's checkbox and grid so that browsers learn the checked state and grid cells are
 * pressed through `Touchable`.
 */
import KitCheckbox from '@ant-design/react-native/lib/checkbox/Checkbox';
import KitGrid from '@ant-design/react-native/lib/grid';
import { type ComponentProps, useState } from 'react';
import { Text } from './Text';
import { Touchable } from './Touchable';

export * as ImagePicker from 'expo-image-picker';

/** The kit's own hides from browsers whether it is checked. */
export function Checkbox({ defaultChecked = false, onChange, ...props }: ComponentProps<typeof KitCheckbox>) {
  const [own, setOwn] = useState(defaultChecked);
  // A caller's `checked` wins, even when false; only undefined leaves the choice to the state kept
  // here.
  const checked = props.checked ?? own;
  return (
    <KitCheckbox
      {...props}
      checked={checked}
      aria-checked={checked}
      onChange={(event) => {
        // Kept up to date even while the caller decides, but then without effect on what is drawn.
        setOwn(event.target.checked);
        onChange?.(event);
      }}
    />
  );
}

/**
 * The caller's props come last, so a `renderItem` among them replaces this one, and with it the
 * call of `onPress`.
 */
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
