/*
 * Puts a title of fixed width to the left of an underlined input, whose text the caller holds
 * through `value` and `onChange`. The title is also the input's accessibility label. No
 * `inputType` is passed, so no preset applies and `meaning` goes straight to the input.
 */
import { globalColors } from '@common/style/colors';
import { type MeantInputProps, StyleSheet, Text } from '@common/ui';
import { UnderlineInputView } from './UnderlineInputView';

interface NamedInputProps extends Pick<MeantInputProps, 'meaning'> {
  title: string;
  hint: string;
  value: string;
  onChange(text: string): void;
}

/** A line of a form: what is asked, and room for the answer. */
export const NamedInput = ({ title, hint, value, onChange, ...input }: NamedInputProps) => (
  <UnderlineInputView
    containerStyle={styles.line}
    leftView={<Text style={styles.label}>{title}</Text>}
    inputProps={{
      ...input,
      accessibilityLabel: title,
      value,
      placeholder: hint,
      placeholderTextColor: '#ccc',
      onChangeText: onChange,
    }}
  />
);

const styles = StyleSheet.create({
  line: { height: 58 },
  label: { width: 90, fontSize: 15, color: globalColors.titleColor },
});
