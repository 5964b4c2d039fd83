/*
 * Tells the student that a lesson is booked and offers two ways on. Going back leads to the page
 * of the teacher whose id came with the route, and the link puts the schedule in place of this
 * screen, so the message is not left behind it.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { View } from 'react-native';

export function AppointSuccessScreen(screen: ScreenProps<'appointSuccess'>) {
  // A route without an id gives 0, and the back button then opens the teacher's page with that 0.
  const { teacher_id = 0 } = globalRouter.getParams(screen);
  return wrapWithBottomSafe(
    <>
      <HeaderView
        title={'appoint_success'.itn()}
        onBack={() => globalRouter.navigate('PeriodsTeacherDetail', { teacher_id })}
      />
      <View style={styles.page}>
        <Picture source={globalImages.module_period_appointment_submit_success} style={styles.picture} />
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.text}>预约成功，前往</Text>
          <Touchable accessibilityRole="link" hitSlop={10} onPress={() => globalRouter.replace('schedule')}>
            <Text style={[styles.text, styles.link]}>我的排课</Text>
          </Touchable>
          <Text style={styles.text}>查看</Text>
        </View>
      </View>
    </>,
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 80, alignItems: 'center', backgroundColor: 'white' },
  picture: { width: 90, height: 90, marginBottom: 24 },
  text: { fontSize: 15, color: globalColors.titleColor },
  link: { color: globalColors.mainColor },
});
