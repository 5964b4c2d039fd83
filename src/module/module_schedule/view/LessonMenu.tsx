import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { useRef } from 'react';
import type { View } from 'react-native';

export interface MenuEntry {
  text: string;
  onPress(): void;
}

interface LessonMenuProps {
  /** Without any there is no button. */
  entries: MenuEntry[];
  image: number;
  width: number;
  rowHeight: number;
  /** From the right edge of the window. */
  right: number;
  /** Where the menu begins: below or above the button, which stands at `y`. */
  top(y: number, height: number): number;
}

/** Opens what can be done with a lesson, beside the button. */
export function LessonMenu({ entries, image, top, ...sizes }: LessonMenuProps) {
  const button = useRef<View>(null);
  if (entries.length === 0) return null;
  const [width, rowHeight, right] = [sizes.width, sizes.rowHeight, sizes.right].map((size) => adapterSize(size));
  const open = () =>
    // Not within the window: Android counts that from below the status bar.
    button.current?.measure((_x, _y, _width, height, _pageX, y) => {
      const close = showModal(
        entries.map(({ text, onPress }) => (
          <Touchable
            key={text}
            accessibilityRole="menuitem"
            style={[styles.entry, { height: rowHeight }]}
            onPress={() => {
              close();
              onPress();
            }}
          >
            <Text style={styles.text}>{text}</Text>
          </Touchable>
        )),
        {
          maskClosable: true,
          maskStyle: styles.mask,
          style: [styles.menu, { width, right, top: top(y + height / 2, rowHeight * entries.length) }],
        },
      );
    });
  return (
    <Touchable ref={button} accessibilityLabel="更多" hitSlop={12} onPress={open}>
      <Picture source={image} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  mask: { backgroundColor: 'rgba(0,0,0,0.1)' },
  menu: { position: 'absolute', borderRadius: 6, backgroundColor: 'white', overflow: 'hidden' },
  entry: { paddingHorizontal: 16, justifyContent: 'center' },
  text: { fontSize: 14, color: globalColors.titleColor },
});
