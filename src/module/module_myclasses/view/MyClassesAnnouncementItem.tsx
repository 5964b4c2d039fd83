/*
 * Shows announcements in a window one line high and moves the whole column up behind it, line by
 * line. The effect builds one move per announcement and repeats them in a loop, for which the
 * drawing adds a copy of the first line at the end. A press opens the announcements of the class,
 * whichever line is showing.
 */
import { formatTime } from '@common/helper/value/date';
import { isBrowser } from '@common/style/device';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { isStill } from '@common/ui/motion';
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import type { Announcement } from '../bean/classRecords';

const LINE = 44;
/**
 * In milliseconds. With 300 more for each move, three announcements take 3 × 2300 = 6900 for a
 * round.
 */
const STAY = 2000;

/** The announcements of a class, one after the other. */
export function MyClassesAnnouncementItem({ data, classId }: { data: Announcement[]; classId: number }) {
  // The initializer makes one value for the life of the component, so a redraw does not throw the
  // column back to 0.
  const [position] = useState(() => new Animated.Value(0));
  const count = data.length;
  useEffect(() => {
    // A single line has nowhere to go, and `isStill` keeps the column at rest.
    if (count < 2 || isStill()) return;
    const turns = Array.from({ length: count }, (_, index) =>
      Animated.timing(position, {
        toValue: -(index + 1) * adapterSize(LINE),
        delay: STAY,
        duration: 300,
        useNativeDriver: !isBrowser,
      }),
    );
    const round = Animated.loop(Animated.sequence(turns));
    round.start();
    // Without this, the old loop would go on driving `position` after the count has changed or the
    // component is gone.
    return () => round.stop();
  }, [position, count]);

  // This return has to stay below the hooks, which React needs in the same order on every draw.
  if (count === 0) return <View style={styles.band} />;
  // The first one stands once more behind the last: from there it goes on unseen at the start.
  const lines = count > 1 ? [...data, data[0]] : data;
  return (
    <Touchable style={styles.window} onPress={() => globalRouter.push('myClassAnnoucement', { id: classId })}>
      <Animated.View style={{ transform: [{ translateY: position }] }}>
        {lines.map(({ title, created_at }, index) => (
          <View key={index} aria-hidden={index === count} style={styles.line}>
            <Picture source={globalImages.module_myclasses_notice_ic} style={styles.icon} />
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <Text style={styles.date}>{formatTime(created_at, 'yyyy/MM/dd')}</Text>
          </View>
        ))}
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: { height: 12 },
  window: { height: LINE, overflow: 'hidden' },
  line: { height: LINE, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16 },
  title: { flex: 1, marginHorizontal: 8, fontSize: 13, color: globalColors.titleColor },
  date: { fontSize: 12, color: globalColors.supportColor },
});
