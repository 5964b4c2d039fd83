/*
 * Shows who teaches the lesson and when it takes place, beside a button that hands the press to
 * `onWrite`. It keeps no state: the page passes the loaded reply as `bean`, and opens the sheet
 * itself when the button is pressed.
 */
import { Button, ImageExt, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import type { LessonInfo } from '../bean/communicateRecords';

interface CommunicateHeaderProps {
  /**
   * Undefined until the page has stored its first reply; the lesson or single fields of it may be
   * absent too.
   */
  bean?: { base_info?: Partial<LessonInfo> };
  onWrite(): void;
}

/** The lesson above what was written about it, and the way to write more. */
export const CommunicateHeader = ({ bean, onWrite }: CommunicateHeaderProps) => {
  // The fallback `{}` lets the destructuring work without a reply: both labels then stand with
  // nothing behind them, and the picture gets an undefined `uri`.
  const { teacher_avatar, teacher_name = '', course_time = '' } = bean?.base_info ?? {};
  return (
    <View style={styles.head}>
      <ImageExt source={{ uri: teacher_avatar }} style={styles.avatar} />
      <View style={globalStyles.flex}>
        <Text numberOfLines={1} style={styles.name}>
          讲师：{teacher_name}
        </Text>
        <Text style={styles.time}>上课时间：{course_time}</Text>
      </View>
      <Button type="ghost" style={styles.button} fontStyle={styles.buttonText} onPress={onWrite}>
        发起沟通
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  head: { padding: 15, flexDirection: 'row', alignItems: 'center', columnGap: 10, backgroundColor: 'white' },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  name: { marginBottom: 6, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  time: { fontSize: 12, color: '#999' },
  button: { height: 28, paddingHorizontal: 10 },
  buttonText: { fontSize: 13 },
});
