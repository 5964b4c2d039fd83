/*
 * Draws the redeemed cards as a timeline in the order given, with a dot beside each record and a
 * line down to the next. The last record has no line, so a single card shows a dot alone. Having
 * no key of their own in use, records are keyed by position.
 */
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import type { RedeemedCard } from '../api/StudyCardApi';

/** Redeemed cards along a line. */
export const StudyCardList = ({ list }: { list: RedeemedCard[] }) => (
  <View style={styles.card}>
    <Text accessibilityRole="header" style={styles.title}>
      兑换记录
    </Text>
    {list.map(({ used_at, card_number, title }, index) => (
      <View key={index} style={styles.record}>
        <View style={styles.dot} />
        {index < list.length - 1 && <View style={styles.line} />}
        <Text style={styles.text}>{`兑换时间：${formatTime(used_at, 'yyyy.MM.dd hh:mm')}`}</Text>
        <Text style={styles.text}>{`卡号：${card_number}`}</Text>
        <Text style={styles.text}>{`商品内容：${title}`}</Text>
      </View>
    ))}
  </View>
);

/**
 * The numbers fit together: the dot is 8 wide, so its middle is at 4, where the line from 3.5 to
 * 4.5 is centred. The line starts 4 below the dot, at 18, and runs 2 into the next record, ending
 * 4 above the dot there.
 */
const styles = StyleSheet.create({
  card: { margin: 15, padding: 15, borderRadius: 10, backgroundColor: 'white' },
  title: { marginBottom: 16, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  record: { paddingLeft: 22, paddingBottom: 22, rowGap: 6 },
  dot: {
    position: 'absolute',
    top: 6,
    left: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: globalColors.mainColor,
  },
  line: { position: 'absolute', top: 18, bottom: -2, left: 3.5, width: 1, backgroundColor: globalColors.splitLineDark },
  text: { fontSize: 14, lineHeight: 20, color: globalColors.contentColor },
});
