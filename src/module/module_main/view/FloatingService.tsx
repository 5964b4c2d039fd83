import { Picture, StyleSheet, Touchable } from '@common/ui';
import { CustomerServiceButton } from '@common/view/service/CustomerServiceButton';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/** The ways to the customer service, over the lower right corner of the page. */
export const FloatingService = observer(() => {
  const { configStore, indexStore } = globalStore;
  const close = () => {
    indexStore.isShowServer = false;
  };
  return (
    <>
      {indexStore.isShowServer && (
        <View style={styles.adviser}>
          <Touchable accessibilityLabel="在线客服" onPress={() => CustomerServiceHelper.choose({ 访问入口: '首页' })}>
            <Picture source={globalImages.module_main_serverH} style={styles.picture} />
          </Touchable>
          <Touchable accessibilityLabel="关闭在线客服" style={styles.close} onPress={close}>
            <Picture source={globalImages.module_main_serverClose} style={styles.closeIcon} />
          </Touchable>
        </View>
      )}
      {configStore.isShowCustomService() && <CustomerServiceButton style={styles.service} />}
    </>
  );
});

const styles = StyleSheet.create({
  adviser: { position: 'absolute', right: 20, bottom: 80 },
  picture: { width: 65, height: 75 },
  // A finger is wider than the mark.
  close: { position: 'absolute', top: -8, right: -8, padding: 8 },
  closeIcon: { width: 14, height: 14 },
  service: {
    position: 'absolute',
    right: 27,
    bottom: 18,
    width: 52,
    height: 52,
    borderRadius: 26,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
});
