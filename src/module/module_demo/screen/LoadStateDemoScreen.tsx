import { NoAnswer } from '@common/network/failures';
import { StyleSheet, Text, Toast } from '@common/ui';
import { Portal } from '@common/ui/modal/Portal';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useEffect } from 'react';
import { View } from 'react-native';
import { afterDelay } from '../store/afterDelay';

const failLater = () => afterDelay(2000, new NoAnswer('as planned')).then((failure) => Promise.reject(failure));
const Loading = () => <Text style={styles.loading}>is loading</Text>;

/** A page whose data never arrives, under a box that stands above all pages for two seconds. */
export function LoadStateDemoScreen() {
  useEffect(() => {
    const key = Portal.add(<View style={styles.box} />);
    setTimeout(() => Portal.remove(key), 2000);
  }, []);
  return wrapWithSafe(
    <LoadDataContainerView
      onFetch={failLater}
      initView={Loading}
      loadingView={Loading}
      onRetry={() => Toast.info('Toast without mask !!!', 1, undefined, false)}
    />,
  );
}

const styles = StyleSheet.create({
  loading: { textAlign: 'center' },
  box: { width: 100, height: 100, backgroundColor: 'red' },
});
