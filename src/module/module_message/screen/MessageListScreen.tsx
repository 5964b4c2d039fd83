/*
 * Shows one row for each kind of message with its unread count and latest text, and above them a
 * bar with the total while anything is unread. The container fetches the summaries, which are
 * mapped to records and kept in state; total and rows are both derived from them. Clearing asks
 * first, marks everything as read on the server and then loads the list again.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecords } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { Badge, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { MessageApi } from '../api/MessageApi';
import { MessageClassifyEnum as Kind, MessageClassify, MessageSummary } from '../bean/messageRecords';

/**
 * A function, so that `globalImages` is read on render and not while the module loads. The rows
 * appear in this order, whatever order the server uses.
 */
const kinds = () => [
  { kind: Kind.COURSE, icon: globalImages.module_message_ic_course },
  { kind: Kind.SCHEDULE, icon: globalImages.module_message_ic_schedule },
  { kind: Kind.SYSTEM, icon: globalImages.module_message_ic_system },
  { kind: Kind.ORDER, icon: globalImages.module_message_ic_order },
  { kind: Kind.OTO, icon: globalImages.module_message_ic_oto },
];

/** The school's messages to the user, by what they are about. */
export const MessageListScreen = observer(() => {
  const container = useRef<LoadDataContainerRef>(null);
  const [summaries, setSummaries] = useState<MessageSummary[]>([]);
  // Kept in state so that one `Once` lasts through the redraws and `isRunning` tells of the
  // clearing under way.
  const [clearing] = useState(() => new Once());
  // Sums every summary, even one whose kind has no row here: 2, 0 and 3 give 5. Before the first
  // load the list is empty and the sum 0, which hides the bar.
  const notRead = summaries.reduce((sum, { not_read }) => sum + not_read, 0);
  // The ref is null while the container isn't mounted; then this does nothing.
  const reload = () => container.current?.loadData(false);
  const clear = () =>
    showConfirm({
      title: '提示',
      message: '确认要清除所有的未读消息吗？',
      // `finally` reloads after success and failure alike, so the counts shown come from the
      // server and are not set to 0 by hand. A rejection still passes through it to `showFailure`.
      onConfirm: () => clearing.run(() => MessageApi.clearRead().finally(reload)).catch(showFailure),
    });
  return wrapWithSafe(
    <>
      <HeaderView title={'messageCenter'.itn()} />
      <LoadDataContainerView
        enableRefresh
        ref={container}
        onFetch={() => MessageApi.getList()}
        onLoadSuccess={(reply) => setSummaries(mapRecords(MessageSummary, reply))}
      >
        {notRead > 0 && (
          <View style={styles.bar}>
            <Text style={styles.text}>
              您有<Text style={styles.count}>{notRead}</Text>条未读消息
            </Text>
            <Touchable isBusy={clearing.isRunning} hitSlop={10} style={globalStyles.rowItemCenter} onPress={clear}>
              <Picture source={globalImages.module_message_clear_read} style={styles.broom} />
              <Text style={styles.text}>清除未读</Text>
            </Touchable>
          </View>
        )}
        {kinds().map(({ kind, icon }) => {
          // If a kind comes twice, the last one counts. A kind the server leaves out gives
          // undefined: its row stays and can be pressed, with no count and the text for no
          // messages.
          const summary = summaries.findLast(({ message_classify }) => message_classify === kind);
          return (
            <Touchable
              key={kind}
              style={styles.row}
              onPress={() => globalRouter.push('messageDetail', { classify: kind })}
            >
              <Picture source={icon} style={styles.icon} />
              <View style={styles.body}>
                <View style={globalStyles.rowItemBetweenCenter}>
                  <Text style={styles.title}>{MessageClassify[kind]}</Text>
                  <Badge size={16} text={summary?.not_read} />
                </View>
                <Text numberOfLines={1} style={styles.latest}>
                  {summary ? summary.content : '暂无消息'}
                </Text>
              </View>
            </Touchable>
          );
        })}
      </LoadDataContainerView>
    </>,
  );
});

/**
 * The dividing line belongs to `body` and not to `row`, so it starts beside the icon, 15 + 44 + 12
 * = 71 from the left.
 */
const styles = StyleSheet.create({
  bar: { paddingVertical: 12, paddingHorizontal: 15, flexDirection: 'row', justifyContent: 'space-between' },
  text: { fontSize: 13, color: globalColors.contentColor },
  count: { color: globalColors.mainColor },
  broom: { width: 16, height: 16, marginRight: 4 },
  row: { paddingLeft: 15, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  icon: { width: 44, height: 44, marginRight: 12 },
  body: {
    flex: 1,
    paddingVertical: 15,
    paddingRight: 15,
    rowGap: 6,
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  title: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  latest: { fontSize: 13, color: globalColors.supportColor },
});
