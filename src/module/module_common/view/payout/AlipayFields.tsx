/*
 * Draws a scrolling form with a picture and two text fields, and keeps no text itself: the caller
 * passes both values in and hears of edits through `onChange`.
 */
import { Picture, StyleSheet } from '@common/ui';
import { NamedInput } from '@common/view/form/NamedInput';
import { ScrollView } from 'react-native';

interface AlipayFieldsProps {
  /** The sign of Alipay, which every feature has among its own pictures. */
  picture: number;
  name: string;
  account: string;
  /**
   * Carries only the field that was edited, so the caller must merge it into what it holds; put in
   * place of the whole, it would lose the other field.
   */
  onChange(change: { name?: string; account?: string }): void;
}

/** Asks for the account that earnings are paid out to. */
export const AlipayFields = ({ picture, name, account, onChange }: AlipayFieldsProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
    <Picture source={picture} style={styles.picture} />
    <NamedInput
      meaning="name"
      title="姓名"
      hint="请输入真实姓名"
      value={name}
      onChange={(text) => onChange({ name: text })}
    />
    <NamedInput
      meaning="mobileOrOther"
      title="支付宝"
      hint="请输入手机号、邮箱格式的账号"
      value={account}
      onChange={(text) => onChange({ account: text })}
    />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { paddingHorizontal: 15 },
  picture: { width: 60, height: 60, marginVertical: 30, alignSelf: 'center' },
});
