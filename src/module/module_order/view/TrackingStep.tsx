/*
 * Draws one row of a parcel's way: a marker and a line at the left, the status, time and
 * description at the right. It keeps no state; the caller tells by isFirst and isLast where the
 * row stands in the list.
 */
import { Picture, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import type { LogisticsDetailBean } from '../bean/LogisticsDetailBean';

interface TrackingStepProps {
  step: LogisticsDetailBean['data'][number];
  /** The newest one, where the parcel is now. */
  isFirst: boolean;
  /**
   * Leaves out the line, as no step follows to be joined. A list with a single step is first and
   * last at once: a picture and no line.
   */
  isLast: boolean;
}

/** A place on a parcel's way, joined with the next one by a line. */
export const TrackingStep = ({ step: { status, time, context }, isFirst, isLast }: TrackingStepProps) => (
  <View style={styles.row}>
    <View style={styles.way}>
      <View style={styles.marker}>
        {isFirst ? (
          <Picture source={globalImages.module_order_logistic} style={styles.picture} />
        ) : (
          <View style={styles.dot} />
        )}
      </View>
      {!isLast && <View style={styles.line} />}
    </View>
    <View style={styles.text}>
      <View style={styles.head}>
        <Text style={[styles.status, isFirst && styles.now]}>{status}</Text>
        <Text style={[styles.time, isFirst && styles.now]}>{time}</Text>
      </View>
      <Text style={[styles.context, isFirst && styles.now]}>{context}</Text>
    </View>
  </View>
);

/**
 * The line fills the height under the 22 high marker, the text's bottom padding of 24 included. A
 * dot of 8 centred in 22 leaves 7 free on each side, and the margin of -5 lets the line run into
 * that gap. The zIndex keeps it behind the picture, which fills the whole marker.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  way: { width: 22, marginRight: 12, alignItems: 'center' },
  marker: { height: 22, justifyContent: 'center' },
  picture: { width: 22, height: 22 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#CCCCCC' },
  line: { flex: 1, width: 1, marginVertical: -5, backgroundColor: globalColors.splitLineDark, zIndex: -1 },
  text: { flex: 1, paddingBottom: 24 },
  head: { minHeight: 22, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  status: { fontSize: 15, fontWeight: 'bold', color: globalColors.supportColor },
  time: { fontSize: 12, color: globalColors.supportColor },
  context: { marginTop: 4, fontSize: 13, lineHeight: 20, color: globalColors.supportColor },
  now: { color: globalColors.titleColor },
});
