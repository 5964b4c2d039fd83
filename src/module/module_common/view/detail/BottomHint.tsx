import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

/** Says above the bar at the bottom why a product cannot be bought, or what a page waits for. */
export const BottomHint = ({ isShow, text }: { isShow: boolean; text: string }) =>
  isShow ? (
    <View style={styles.strip}>
      <Picture source={globalImages.module_course_ic_reminder} style={styles.icon} />
      <Text style={styles.text}>{text}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  strip: {
    height: 36,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFF1C6',
  },
  icon: { width: 13, height: 13, marginRight: 6 },
  text: { fontSize: 13, color: globalColors.mainColor },
});
