/*
 * Lays an adviser picture and a service button over the page and keeps them off the entrances. The
 * page's lower end is measured in the window and compared with the store's entranceBand, so both
 * must use window coordinates. If the two would overlap, the button moves above the band, and the
 * adviser is left out as long as the button is there.
 */
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { CustomerServiceButton } from '@common/view/service/CustomerServiceButton';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import type { HomePageStore } from '../store/HomePageStore';

/** The ways to the customer service, over the lower right corner of the page. On short screens they leave its entrances free. */
export const FloatingService = observer(({ store }: { store: HomePageStore }) => {
  const { configStore, indexStore } = globalStore;
  const page = useRef<View>(null);
  /** Where the page ends in the window. */
  const [end, setEnd] = useState(0);
  const { top = 0, bottom = 0 } = store.entranceBand ?? {};
  // Waits for the measured end, and for the band too if there are entrances, so that nothing
  // appears in one place and then jumps.
  const isPlaced = end > 0 && (store.entranceBand !== undefined || store.entrances.length === 0);
  // With an end of 700 and a band from 560 to 640, the adviser would reach from 545 to 620 and
  // overlap. The button, from 630 to 682, does too, and moves to a bottom of 700 - 560 = 140.
  const covers = ({ height, bottom: above }: { height: number; bottom: number }) =>
    end - above - height < bottom && end - above > top;
  // Without the button the adviser stays even over the entrances, so that one way to the service
  // remains.
  const hasButton = configStore.isShowCustomService();
  // The flag is in the shared store, so a closed adviser stays closed when this view mounts again.
  const close = () => {
    indexStore.isShowServer = false;
  };
  // With box-none the layer itself takes no presses, and the page below stays usable.
  return (
    <View
      ref={page}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
      onLayout={() => page.current?.measureInWindow((_x, y, _width, height) => setEnd(y + height))}
    >
      {isPlaced && indexStore.isShowServer && !(hasButton && covers(styles.adviser)) && (
        <View style={styles.adviser}>
          <Touchable accessibilityLabel="在线客服" onPress={() => CustomerServiceHelper.choose({ 访问入口: '首页' })}>
            <Picture source={globalImages.module_main_serverH} style={styles.picture} />
          </Touchable>
          <Touchable accessibilityLabel="关闭在线客服" style={styles.close} onPress={close}>
            <Picture source={globalImages.module_main_serverClose} style={styles.closeIcon} />
          </Touchable>
        </View>
      )}
      {isPlaced && hasButton && (
        <CustomerServiceButton style={[styles.service, covers(styles.service) && { bottom: end - top }]} />
      )}
    </View>
  );
});

/**
 * `covers` reads height and bottom from adviser and service, so both must stay plain numbers
 * there.
 */
const styles = StyleSheet.create({
  adviser: { position: 'absolute', right: 20, bottom: 80, height: 75 },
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
