/*
 * Wraps its children in a centred card with a title bar and a close button. A press on the card
 * that no control inside takes hides the keyboard.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { hideKeyboard } from '@common/ui/modal/keyboard';
import type { ReactNode } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';

/** A card in the middle of the screen, with a red bar that names and closes it. */
export function ApplyCard({ title, height, children }: { title: string; height: number; children: ReactNode }) {
  // Leaves 45 on each side of a narrow window and stops growing at 500: a width of 390 gives 300,
  // one of 800 gives 410.
  const width = Math.min(useWindowDimensions().width, 500) - 90;
  // `tabIndex` keeps the card out of the focus order, since it is pressable only for the
  // keyboard's sake.
  return (
    <Pressable tabIndex={-1} style={[styles.card, { width, height: adapterSize(height) }]} onPress={hideKeyboard}>
      <View style={styles.bar}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Touchable accessibilityLabel="关闭" hitSlop={12} style={styles.close} onPress={() => closeModal()}>
          <Picture source={globalImages.module_main_serverSelectClose} style={styles.cross} />
        </Touchable>
      </View>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', borderRadius: 10, backgroundColor: 'white', overflow: 'hidden' },
  bar: { height: 50, justifyContent: 'center', alignItems: 'center', backgroundColor: globalColors.mainColor },
  title: { fontSize: 18, color: 'white' },
  close: { position: 'absolute', right: 12 },
  cross: { width: 18, height: 18 },
});
