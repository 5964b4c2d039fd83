/*
 * Shows a picture that leads to the clock-in page while the 'take' switch is on; as an observer it
 * follows that setting.
 */
import { getCoverWidth } from '@common/style/device';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';

/** The way to the clock-in challenges, where the school has them. */
export const ClockinBanner = observer(
  () =>
    globalStore.configStore.getSwitch('take') && (
      <Touchable accessibilityLabel="打卡" style={styles.band} onPress={() => globalRouter.push('clockin')}>
        <Picture source={globalImages.module_clockin_banner} style={[styles.picture, { maxWidth: getCoverWidth() }]} />
      </Touchable>
    ),
);

/**
 * The height follows from the width: 375 gives 90, and 300 gives 72.
 */
const styles = StyleSheet.create({
  band: { alignItems: 'center', backgroundColor: 'white' },
  picture: { width: '100%', height: 'auto', aspectRatio: 375 / 90 },
});
