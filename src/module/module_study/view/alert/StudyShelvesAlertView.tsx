import { getWindowHeight, getWindowWidth } from '@common/style/device';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';

/** Shown with `showStudyCustomAlertView` to who may not go on with a course that is no longer on offer. */
export function StudyShelvesAlertView({ message }: { message: string }) {
  const width = getWindowWidth();
  return (
    // Nothing beside the card takes a tap.
    <View style={[styles.window, { height: getWindowHeight() }]}>
      <View style={[styles.card, { width: width - 48 }]}>
        <Picture
          source={globalImages.module_study_study_lowershelf}
          style={{ width: width - 68, height: ((width - 68) * 105) / 131 }}
        />
        <Touchable accessibilityLabel="关闭" hitSlop={10} style={styles.close} onPress={() => closeModal()}>
          <Picture source={globalImages.module_study_course_alert_close} />
        </Touchable>
        <Text style={styles.message}>{message}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { width: '100%', justifyContent: 'center', alignItems: 'center' },
  card: { alignItems: 'center', borderRadius: 15, backgroundColor: 'white' },
  close: { position: 'absolute', top: 15, right: 15 },
  message: {
    marginHorizontal: 24,
    marginBottom: 24,
    fontSize: 15,
    color: globalColors.titleColor,
    textAlign: 'center',
  },
});
