/*
 * Draws a homework as a card with its stamp, deadline, number of questions and course, and opens
 * it on a press. The row from the list goes through `mapRecord` first, and the rest reads the
 * resulting bean. Its status decides three things: the stamp, whether the card can be pressed, and
 * which screen a press leads to.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { schoolTime } from '@common/helper/value/date';
import { TimeManager } from '@common/network/TimeManager';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { HWSTATUS } from '@feature/practise/enum/practise';
import { HomeworkBean, isOpen } from '../bean/homeworkRecords';

/**
 * In seconds, the unit of `end_time` and of the server time it is compared with.
 */
const DAY = 86_400;

/**
 * A function, so `globalImages` is read when a card is drawn and not while the module loads. The
 * `Record` type makes a new `HWSTATUS` without a picture a type error.
 */
const stamps = (): Record<HWSTATUS, number> => ({
  [HWSTATUS.NOSUBMIT]: globalImages.module_homework_not_done,
  [HWSTATUS.NOREVIEW]: globalImages.module_homework_ready,
  [HWSTATUS.ISREVIEW]: globalImages.module_homework_done,
  [HWSTATUS.EXPIRED]: globalImages.module_homework_over_done,
  [HWSTATUS.HASWITHDRAWN]: globalImages.module_homework_close,
});

/**
 * Withdrawn homework does not get here, because its card is not clickable.
 */
const open = ({ id, status }: HomeworkBean) =>
  globalRouter.push(isOpen(status) ? 'homeworkDetail' : 'homeworkReport', { id });

/** A homework in a list. */
export function HomeworkItemView({ data }: { data: HomeworkBean }) {
  const homework = mapRecord(HomeworkBean, data);
  // Counted by the server's clock, so a wrong clock on the device does not shift it. With 3600
  // left the deadline is red; with exactly 86400, or with 0 or less once it has passed, it keeps
  // the normal colour. Nothing here ticks: the colour is settled at each render.
  const left = homework.end_time - TimeManager.getInstance().getServerTimeSec();
  const points = homework.is_set_score === 2 ? `  总分 ${homework.score}` : '';
  return (
    <Touchable
      clickEnable={homework.status !== HWSTATUS.HASWITHDRAWN}
      style={styles.card}
      onPress={() => open(homework)}
    >
      <Picture source={stamps()[homework.status]} style={styles.stamp} />
      <Text numberOfLines={2} style={styles.name}>
        {homework.hw_name}
      </Text>
      <Text style={styles.text}>
        <Text style={left > 0 && left < DAY && styles.soon}>
          {`${schoolTime(homework.end_time, 'yyyy.MM.dd hh:mm:ss')}截止`}
        </Text>
        {`  ${homework.ques_count} 道题${points}`}
      </Text>
      <Text numberOfLines={1} style={styles.text}>{`所属课程：${homework.title}`}</Text>
      <Text numberOfLines={1} style={styles.text}>{`所属课时：${homework.periods_name || '-'}`}</Text>
      <Text style={styles.released}>{`${schoolTime(homework.created_at, 'yyyy.MM.dd hh:mm')}发布`}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 15, padding: 15, borderRadius: 8, backgroundColor: 'white' },
  stamp: { position: 'absolute', top: 8, right: 8, width: 60, height: 60 },
  name: { marginRight: 60, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  text: { marginTop: 8, fontSize: 13, color: globalColors.contentColor },
  soon: { color: '#FF2D28' },
  released: { marginTop: 10, fontSize: 12, color: globalColors.supportColor },
});
