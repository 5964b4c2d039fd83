/*
 * Draws grey shapes where the banner, ten entrances and four rows will stand, with the real
 * clock-in banner in between. It takes no props and waits for no request of its own. The banner's
 * height comes from the same ratio as the header's main banner, so the two stay in line when the
 * content replaces the outlines.
 */
import { StyleSheet } from '@common/ui';
import { View } from 'react-native';
import { bannerHeight } from './BannerView';
import { ClockinBanner } from './ClockinBanner';
import { MAIN_BANNER } from './IndexHeader';

/**
 * Yields the indexes from 0: `times(4)` gives [0, 1, 2, 3]. They can serve as keys because the
 * shapes never change order.
 */
const times = (count: number) => Array.from({ length: count }, (_, index) => index);

/** The page in outlines, while its first content is on the way. */
export const IndexPlaceholder = () => (
  <View style={styles.page}>
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="加载中"
      style={[styles.banner, { height: bannerHeight(MAIN_BANNER) }]}
    />
    <ClockinBanner />
    <View style={styles.grid}>
      {times(10).map((index) => (
        <View key={index} style={styles.entrance}>
          <View style={styles.icon} />
          <View style={styles.name} />
        </View>
      ))}
    </View>
    {times(4).map((index) => (
      <View key={index} style={styles.row}>
        <View style={styles.cover} />
        <View style={globalStyles.flex}>
          <View style={styles.line} />
          <View style={[styles.line, styles.half]} />
        </View>
      </View>
    ))}
  </View>
);

/**
 * Spread first in the styles below, so that a later `borderRadius`, such as the icon's 22,
 * replaces the 4.
 */
const grey = { backgroundColor: '#F5F5F7', borderRadius: 4 };

/**
 * At 20% each, the entrances stand five to a row, so ten of them make two rows.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 5, overflow: 'hidden', backgroundColor: 'white' },
  banner: { ...grey, marginHorizontal: 18, marginBottom: 5, borderRadius: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingBottom: 10 },
  entrance: { width: '20%', paddingTop: 14, alignItems: 'center' },
  icon: { ...grey, width: 44, height: 44, borderRadius: 22 },
  name: { ...grey, width: 40, height: 12, marginTop: 10, marginBottom: 4 },
  row: { flexDirection: 'row', paddingTop: 20, paddingHorizontal: 18 },
  cover: { ...grey, width: 109, height: 73, marginRight: 12 },
  line: { ...grey, height: 16, marginTop: 4 },
  half: { width: '50%', marginTop: 12 },
});
