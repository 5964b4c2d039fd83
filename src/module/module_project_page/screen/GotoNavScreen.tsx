import { usePageStore } from '@common/helper/usePageStore';
import { Button, StyleSheet } from '@common/ui';
import { View } from 'react-native';
import { HostingApp } from '../store/HostingApp';

/** Tries out how a page inside the app's web view opens the app's own pages. */
export function GotoNavScreen() {
  const app = usePageStore(() => new HostingApp());
  const study = () => app.checkLogin() && app.open('studyDetail', { course_id: 392, title: '测试课程' });
  const targets: [name: string, open: () => void][] = [
    ['去课程学习', study],
    ['去登录', () => app.checkLogin()],
    ['去课程详情', () => app.open('courseDetail', { id: 443 })],
    ['去商品详情', () => app.open('goodsDetail', { id: 66 })],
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
