/*
 * Shows that a book's card has been redeemed and offers one button that leads on to the course.
 * The course's id and title come in as route parameters, and the way out depends on whether the
 * page runs inside the app.
 */
import { hostingApp } from '@common/host/hostingApp';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import { CampaignPicture } from '../view/CampaignPicture';

/** The card of a book has given its course. */
export function BookPageSuccessScreen(screen: ScreenProps<'bookPageSuccess'>) {
  const { isApp, course_id = 0, title = '' } = globalRouter.getParams(screen);
  // Only the number 1 selects post; a missing isApp falls to open. The chosen function is called
  // without hostingApp in front of it, so neither may rely on `this`.
  const open = isApp === 1 ? hostingApp.post : hostingApp.open;
  return wrapWithBottomSafe(
    <View style={styles.page}>
      <CampaignPicture source={globalImages.module_Project_BookPageSucceeBG} style={styles.picture}>
        <Text accessibilityRole="header" style={styles.title}>
          领取成功
        </Text>
        <Button type="primary" style={styles.button} onPress={() => open('studyDetail', { course_id, title })}>
          立即学习
        </Button>
      </CampaignPicture>
    </View>,
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: 'white' },
  picture: { width: 288, height: 288, marginTop: 15, alignItems: 'center', justifyContent: 'flex-end' },
  title: { fontSize: 18, fontWeight: 'bold', color: globalColors.titleColor },
  button: { width: 120, height: 30, marginTop: 12 },
});
