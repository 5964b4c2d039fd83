/*
 * Offers a column of buttons, each of which asks hostingApp for one fixed page or for the login.
 */
import { hostingApp } from '@common/host/hostingApp';
import { Button, StyleSheet } from '@common/ui';
import { View } from 'react-native';

/** Tries out how a page inside the app's web view opens the app's own pages. */
export function GotoNavScreen() {
  // The course opens only if checkLogin gives a truthy result; otherwise the press ends there.
  const study = () => hostingApp.checkLogin() && hostingApp.open('studyDetail', { course_id: 392, title: '测试课程' });
  // The names are both label and React key, so they must differ. The arrow functions keep the
  // press event from reaching hostingApp as an argument.
  const targets: [name: string, open: () => void][] = [
    ['去课程学习', study],
    ['去登录', () => hostingApp.checkLogin()],
    ['去课程详情', () => hostingApp.open('courseDetail', { id: 443 })],
    ['去商品详情', () => hostingApp.open('goodsDetail', { id: 66 })],
  ];
  return wrapWithBottomSafe(
    <View style={styles.page}>
      {targets.map(([name, open]) => (
        <Button key={name} type="primary" style={styles.button} onPress={open}>
          {name}
        </Button>
      ))}
    </View>,
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: 'white' },
  button: { width: 220, height: 30 },
});
