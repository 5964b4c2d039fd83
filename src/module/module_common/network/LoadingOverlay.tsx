import { isWeb } from '@common/style/device';
import { StyleSheet } from '@common/ui';
import { LoadingView } from '@common/view/state/LoadingView';
import { observer } from 'mobx-react-lite';
import { LoadingIntercept } from './intercept/LoadingIntercept';

/** Keeps the user of the web build from pressing anything while a request with `showLoading` runs. */
export const LoadingOverlay = observer(() =>
  isWeb() && LoadingIntercept.running.get() > 0 ? <LoadingView style={styles.overlay} /> : null,
);

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 1001, overflow: 'hidden' },
});
