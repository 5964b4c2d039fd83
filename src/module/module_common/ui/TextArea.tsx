import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { type TextInputProps, View } from 'react-native';
import { Text, TextInput } from './Text';

interface TextAreaProps extends TextInputProps {
  /** Its name for screen readers. */
  label: string;
  value: string;
  maxLength: number;
  /** Only counts: the user may write more, and the school decides. */
  isOpenEnded?: boolean;
}

/** Room for several lines, and how much of it is used. */
export const TextArea = ({ label, value, maxLength, isOpenEnded, style, ...props }: TextAreaProps) => (
  <View>
    <TextInput
      multiline
      accessibilityLabel={label}
      placeholderTextColor="#ccc"
      {...props}
      value={value}
      maxLength={isOpenEnded ? undefined : maxLength}
      style={[styles.input, style]}
    />
    <Text style={styles.count}>{`${value.length}/${maxLength}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  input: {
    height: 160,
    padding: 10,
    borderRadius: 5,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
  count: { marginTop: 8, textAlign: 'right', fontSize: 12, color: globalColors.supportColor },
});
