import { isBrowser } from '@common/style/device';
import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'disabled' | 'hitSlop' | 'children'> {
  ref?: Ref<View>;
  children?: ReactNode;
  /** How far beside a small view a finger still hits it. */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  /** How much of the view stays visible while it is pressed. */
  activeOpacity?: number;
  /** Whether a press does anything. */
  clickEnable?: boolean;
  /** What the last press has sent is on its way: until then it looks pressed, and another press does nothing. */
  isBusy?: boolean;
  longPress?: LongPress;
}

/** What only a long press opens. Screen readers offer it by its name, and a browser's keys as they open menus. */
interface LongPress {
  name: string;
  open(): void;
}

/** The toolkit leaves the space key to buttons, but in browsers it also ticks boxes and chooses tabs. */
const pressBySpace = {
  onKeyDown(event: { key: string; preventDefault(): void; currentTarget: unknown }) {
    if (event.key !== ' ') return;
    event.preventDefault();
    (event.currentTarget as HTMLElement).click();
  },
};

const longPressOrMenu = ({ name, open }: LongPress) => ({
  onLongPress: open,
  accessibilityActions: [{ name, label: name }],
  onAccessibilityAction: open,
  onContextMenu(event: { defaultPrevented: boolean; preventDefault(): void }) {
    // A finger's long press brings the menu too, and has been answered.
    if (event.defaultPrevented) return;
    event.preventDefault();
    open();
  },
});

/** Whatever can be pressed. Its name is its text, or an `accessibilityLabel` where it shows only a picture. */
export const Touchable = ({
  style,
  activeOpacity = 0.6,
  clickEnable = true,
  isBusy = false,
  hitSlop = 0,
  children,
  longPress,
  ...props
}: TouchableProps) => (
  <Pressable
    accessibilityRole="button"
    {...(isBrowser && !['button', 'link', undefined].includes(props.accessibilityRole) && pressBySpace)}
    {...props}
    {...(longPress && longPressOrMenu(longPress))}
    // Browsers know neither selected buttons nor presses beside a view.
    {...(isBrowser &&
      !props.accessibilityRole && { 'aria-pressed': props['aria-selected'], 'aria-selected': undefined })}
    // A disabled button would lose the keyboard's focus.
    {...(isBusy && { 'aria-busy': true, onPress: undefined })}
    hitSlop={hitSlop}
    disabled={!clickEnable}
    style={({ pressed }) => [style, (pressed || isBusy) && { opacity: activeOpacity }]}
  >
    {isBrowser && hitSlop > 0 && <View style={{ position: 'absolute', inset: -hitSlop }} />}
    {children}
  </Pressable>
);
