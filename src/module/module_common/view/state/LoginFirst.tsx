import { Button, StyleSheet } from '@common/ui';
import { View } from 'react-native';
import { EmptyStateView } from './EmptyStateView';

/** What a guest sees of a tab that shows a user's records. */
export const LoginFirst = () => (
  <View style={styles.page}>
    <View>
      <EmptyStateView emptyText="请先登录" emptyStyle={styles.picture} />
      <Button type="primary" style={styles.button} onPress={() => globalStore.accountStore.goLogin()}>
        登录/注册
      </Button>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: 'white' },
  // In browsers the former alone is no height.
  picture: { flex: 0, flexBasis: 'auto' },
  button: { marginTop: 24, width: 130, height: 40 },
});
