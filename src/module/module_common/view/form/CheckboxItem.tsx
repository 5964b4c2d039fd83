/*
 * Draws a row that can be pressed, made of a round box and a label, and reports the flipped state
 * to `onChange`. The state shown comes from `useGiven`, fed with `defaultChecked` or else
 * `checked`. While `disabled` is set, `clickEnable` turns the press off and the box looks faded.
 */
import { useGiven } from '@common/helper/keep/useGiven';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';

interface CheckboxItemProps {
  checked?: boolean;
  /** Goes before `checked`. */
  defaultChecked?: boolean;
  disabled?: boolean;
  onChange?(checked: boolean): void;
  style?: StyleProp<ViewStyle>;
  checkBoxStyle?: StyleProp<ViewStyle>;
  checkedImgStyle?: StyleProp<ImageStyle>;
  /** The label. */
  children?: ReactNode;
}

export function CheckboxItem({ checked = false, defaultChecked, disabled = false, ...props }: CheckboxItemProps) {
  // `??` lets a `defaultChecked` of false win over a `checked` of true; null or undefined falls
  // back to `checked`.
  const [isChecked, setChecked] = useGiven(defaultChecked ?? checked);
  const toggle = () => {
    setChecked(!isChecked);
    // `isChecked` still holds this render's value after `setChecked`, so both lines work out the
    // same new state: from false, true is stored and true is reported.
    props.onChange?.(!isChecked);
  };
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      clickEnable={!disabled}
      style={[styles.row, props.style]}
      onPress={toggle}
    >
      <View
        style={[
          styles.box,
          disabled && styles.disabled,
          isChecked && styles.checked,
          isChecked && disabled && styles.pale,
          props.checkBoxStyle,
        ]}
      >
        {isChecked && (
          <Picture
            source={globalImages.module_common_ic_checkbox_checked}
            style={[styles.mark, props.checkedImgStyle]}
          />
        )}
      </View>
      <View style={styles.label}>{props.children}</View>
    </Touchable>
  );
}

/**
 * In the box later styles win, so `checked` covers the greys of `disabled`, and `pale` then halves
 * the opacity.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 15, backgroundColor: 'white' },
  box: {
    width: 22,
    height: 22,
    marginRight: 15,
    borderRadius: 11,
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.2)',
    justifyContent: 'center',
    alignItems: 'center',
  },
  disabled: { borderColor: 'rgba(0, 0, 0, 0.15)', backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  checked: { borderColor: globalColors.mainColor, backgroundColor: globalColors.mainColor },
  pale: { opacity: 0.5 },
  mark: { width: 15, height: 15 },
  label: { flex: 1 },
});
