/*
 * Shows a label with a running countdown, or a closing line once a challenge is over. The status
 * worked out at each render picks both the label and the time to count to; `TimeLeft` then
 * supplies the seconds, and their formatted text is split at its colons into boxes. When a
 * countdown ends, the component draws itself again and the status is worked out anew.
 */
import { timeMeter } from '@common/helper/value/format';
import { StyleSheet, Text } from '@common/ui';
import { TimeLeft } from '@common/view/form/TimeLeft';
import { Fragment, useReducer } from 'react';
import { View } from 'react-native';
import type { ClockinBean } from '../bean/ClockinBean';
import { ClockinStatusEnum } from '../enum/ClockinEnums';
import { statusNow } from '../store/countdown';

/** How long it is to the beginning of a challenge, and then to its end. */
export function ClockinCountdown({ item }: { item: ClockinBean }) {
  // The count itself is not read: changing it forces the render that moves from the countdown to
  // the start on to the one to the end.
  const [, goOn] = useReducer((count: number) => count + 1, 0);
  const status = statusNow(item);
  if (status !== ClockinStatusEnum.NotBegin && status !== ClockinStatusEnum.Process) {
    return <Text style={styles.text}>本次打卡活动已结束</Text>;
  }
  const isWaiting = status === ClockinStatusEnum.NotBegin;
  // A text like `01:02:03` becomes three boxes with two colons, as the first part has none before
  // it.
  return (
    <View style={globalStyles.rowItemCenter}>
      <Text style={styles.text}>{isWaiting ? '距开始还有' : '距结束还有'}</Text>
      <TimeLeft end={isWaiting ? item.start_time : item.end_time} onEnd={goOn}>
        {(seconds) =>
          timeMeter(seconds)
            .split(':')
            .map((part, index) => (
              <Fragment key={index}>
                {index > 0 && <Text style={styles.text}>:</Text>}
                <Text style={styles.box}>{part}</Text>
              </Fragment>
            ))
        }
      </TimeLeft>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 11, color: globalColors.supportColor },
  box: {
    minWidth: 18,
    marginHorizontal: 2,
    paddingHorizontal: 2,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 17,
    textAlign: 'center',
    color: 'white',
    backgroundColor: globalColors.mainColor,
    overflow: 'hidden',
  },
});
