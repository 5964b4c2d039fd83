/*
 * Draws a list of options of which one is chosen, as a radio group for screen readers as well. It
 * holds no state: a tap reports the option's key, and the mark moves only when the parent passes
 * that key back as checked.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';

interface RadioBoxProps {
  /**
   * The key is both React's key and the value given to onChange, so it must be unique within the
   * list.
   */
  radioList: { key: number; title: string; remark: string }[];
  /**
   * A value that matches no key leaves every option unmarked.
   */
  checked: number;
  /**
   * Also called when the option already chosen is tapped again.
   */
  onChange(key: number): void;
}

/** One of several, each with a word about it. */
export const RadioBox = ({ radioList, checked, onChange }: RadioBoxProps) => (
  <View role="radiogroup">
    {radioList.map(({ key, title, remark }) => {
      const isChosen = key === checked;
      return (
        <Touchable
          key={key}
          accessibilityRole="radio"
          aria-checked={isChosen}
          style={styles.line}
          onPress={() => onChange(key)}
        >
          <View style={[styles.mark, isChosen && styles.chosen]}>
            {isChosen && <Picture source={globalImages.module_common_ic_checkbox_checked} style={styles.tick} />}
          </View>
          <Text style={styles.title}>{title}</Text>
          <Text numberOfLines={1} style={styles.remark}>
            {remark}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  line: { height: 42, flexDirection: 'row', alignItems: 'center' },
  mark: {
    width: 18,
    height: 18,
    marginRight: 10,
    borderWidth: 1,
    borderRadius: 9,
    borderColor: '#ccc',
    justifyContent: 'center',
    alignItems: 'center',
  },
  chosen: { borderColor: globalColors.mainColor, backgroundColor: globalColors.mainColor },
  tick: { width: 12, height: 12 },
  title: { fontSize: 14, color: globalColors.titleColor },
  remark: { flex: 1, marginLeft: 12, textAlign: 'right', fontSize: 12, color: globalColors.supportColor },
});
