/*
 * Lets the promoter choose the period of the figures. The store opens it by setting modalVisible
 * and the height of the press, from which topOf finds its place. A choice goes to setSelectTime,
 * which closes the menu and loads.
 */
import { getWindowHeight } from '@common/style/device';
import { Modal, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View, type ViewStyle } from 'react-native';
import { type PromotionStore, periodNames } from '../store/PromotionStore';

/** The same on every screen: the menu's place counts with it. */
const ROW_HEIGHT = 44;
/**
 * Four periods of 44 make 176; a further period makes room for itself.
 */
const HEIGHT = periodNames.length * ROW_HEIGHT;

/** Below the press that opened it, or above where there is no room. */
function topOf(y: number) {
  // If adapterSize(12) is 12, a press at 700 in a window of 800 would need 888, so the menu starts
  // at 504 and ends at 680, 20 above the press.
  const below = y + adapterSize(12);
  return below + HEIGHT < getWindowHeight() ? below : y - HEIGHT - 20;
}

export const PeriodMenu = observer(({ store }: { store: PromotionStore }) => (
  <Modal
    visible={store.modalVisible}
    maskClosable
    maskStyle={styles.mask}
    style={StyleSheet.absoluteFill}
    onClose={() => {
      // Closing without a choice keeps the period and loads nothing.
      store.modalVisible = false;
    }}
  >
    <View style={[styles.menu, { top: topOf(store.moreBtnTopY) }]}>
      {periodNames.map((period) => (
        <Touchable
          key={period}
          aria-selected={period === store.selectTime}
          style={row}
          onPress={() => store.setSelectTime(period)}
        >
          <Text style={[styles.text, period === store.selectTime && styles.chosen]}>{period}</Text>
        </Touchable>
      ))}
    </View>
  </Modal>
));

/**
 * Its height has to stay ROW_HEIGHT, from which HEIGHT is reckoned.
 */
const row: ViewStyle = { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' };

const styles = StyleSheet.create({
  mask: { backgroundColor: 'rgba(0,0,0,0.45)' },
  menu: { position: 'absolute', right: 16, width: 120, borderRadius: 6, backgroundColor: 'white' },
  text: { fontSize: 14, color: globalColors.titleColor },
  chosen: { color: globalColors.mainColor },
});
