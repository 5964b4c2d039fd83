/*
 * Draws the answer card: a legend of coloured dots above a wrapping grid of numbered circles, one
 * for each entry of the `Card`. The result of a circle comes from `resultOf`, which gets the whole
 * card besides the entry, and legend and results draw on the same `cardColors` module.
 */
import { StyleSheet, Text } from '@common/ui';
import type { Card } from '@feature/practise/bean/Card';
import { HWSTATUS, PracticeType } from '@feature/practise/enum/practise';
import { Circle } from '@feature/practise/view/question/Circle';
import { answerColors, resultOf } from '@feature/practise/view/question/cardColors';
import { View } from 'react-native';

/** The questions in their order, and how each was judged. */
export function ReportCard({ card }: { card: Card }) {
  // `hw_status` has one value, so 待批改 and 已批改 never stand here together; with any other status
  // both are left out and three items remain. The last item has no colour, so its dot stays hollow
  // with the grey border from the styles.
  const legend = [
    { text: '答对', color: answerColors.right },
    { text: '答错', color: answerColors.wrong },
    ...(card.hw_status === HWSTATUS.NOREVIEW ? [{ text: '待批改', color: answerColors.waiting }] : []),
    ...(card.hw_status === HWSTATUS.ISREVIEW ? [{ text: '已批改', color: answerColors.reviewed }] : []),
    { text: '未做' },
  ];
  // The numbers come from the position and not from the entry: index 0 is shown as 1. Sorting or
  // filtering `card.entries` would therefore renumber the questions.
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <Text style={styles.title}>答题卡</Text>
        {legend.map(({ text, color }) => (
          <View key={text} style={globalStyles.rowItemCenter}>
            <View style={[styles.dot, color !== undefined && { borderColor: color, backgroundColor: color }]} />
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
      </View>
      <View style={styles.grid}>
        {card.entries.map((entry, index) => (
          <Circle key={index} number={index + 1} result={resultOf(entry, PracticeType.HOMEWORK, card)} />
        ))}
      </View>
    </View>
  );
}

/**
 * The title takes the free width of the head, which pushes the legend to the right edge.
 */
const styles = StyleSheet.create({
  box: { marginVertical: 10, padding: 15, backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  title: { flex: 1, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  dot: { width: 10, height: 10, marginRight: 4, borderWidth: 1, borderRadius: 5, borderColor: '#ccc' },
  text: { fontSize: 12, color: globalColors.supportColor },
  grid: { marginTop: 10, flexDirection: 'row', flexWrap: 'wrap' },
});
