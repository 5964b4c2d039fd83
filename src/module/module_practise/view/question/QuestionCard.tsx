/*
 * Draws the answer card: the run's questions as numbered circles in sections, below a head with
 * title and legend and above a row of buttons. The store comes from QuestionContext, and the
 * card's sections are cut down to the questions of the run and into rows before they reach the
 * list. Circles and legend take their colours from the same source, progress while results are
 * hidden and results afterwards. A press on a circle closes the sheet and jumps to that question.
 */
import { schoolTime } from '@common/helper/value/date';
import { timeMeter } from '@common/helper/value/format';
import { Button, StyleSheet, Text } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { View } from 'react-native';
import type { CardEntry } from '../../bean/Card';
import { PracticeType, SheetModalKey } from '../../enum/practise';
import { AnswerStore } from '../../run/AnswerStore';
import { Circle } from './Circle';
import { progressOf, resultLegend, resultOf } from './cardColors';
import { QuestionContext, useQuestionStore } from './QuestionContext';

/**
 * Twelve entries become rows of 5, 5 and 2, begun at the indexes 0, 5 and 10. A row is known by
 * the sort of its first entry.
 */
const IN_ROW = 5;

/** The circles row by row, for the list draws only those in sight: a book may hold thousands. */
const rowsOf = (entries: CardEntry[]) =>
  entries.flatMap(({ sort }, index) =>
    index % IN_ROW === 0 ? [{ id: sort, entries: entries.slice(index, index + IN_ROW) }] : [],
  );

/** All questions of the run, and how each of them stands. */
export const QuestionCard = observer(() => {
  const store = useQuestionStore();
  const { card } = store;
  const close = () => store.setSheet(SheetModalKey.CLOSE);
  // A set, because each entry of the card is looked up in it. Entries are compared as objects, so
  // the steps must hold the very entries of the card.
  const steps = new Set(store.steps);
  // Sections left without a question drop out before their id is made, which needs a first row to
  // exist. The word in front keeps the id of a section apart from that of its first row: "part 6"
  // beside 6.
  const sections = card.sections
    .map(({ name, entries }) => ({ name, data: rowsOf(entries.filter((entry) => steps.has(entry))) }))
    .filter(({ data }) => data.length > 0)
    .map((section) => ({ ...section, id: `part ${section.data[0].id}` }));
  return (
    <>
      <RefreshListView<(typeof sections)[0], ReturnType<typeof rowsOf>[0]>
        data={sections}
        enableRefresh={false}
        enableLoadMore={false}
        showEmptyView={false}
        contentContainerStyle={styles.content}
        ListHeaderComponent={<Head />}
        renderSectionHeader={({ name }) => (name ? <Text style={styles.section}>{name}</Text> : null)}
        renderItem={({ item }) => (
          <View style={styles.entries}>
            {item.entries.map((entry) => (
              <EntryCircle key={entry.sort} entry={entry} />
            ))}
          </View>
        )}
      />
      <View style={styles.footer}>
        <Button type={store instanceof AnswerStore ? 'ghost' : 'primary'} style={globalStyles.flex} onPress={close}>
          {store instanceof AnswerStore ? '继续答题' : '返回'}
        </Button>
        {store instanceof AnswerStore && (
          <Button type="primary" isBusy={store.isBusy} style={globalStyles.flex} onPress={() => store.submitNotice()}>
            交卷并查看结果
          </Button>
        )}
      </View>
    </>
  );
});

/** What the card is of, and what its colours mean. */
const Head = observer(() => {
  const store = useQuestionStore();
  const { card, run, showsResults } = store;
  // Each pair is a text and its colour. The text is also the key below, so no two pairs may share
  // one. Before results show there are two pairs, for questions not yet open and open.
  const legend = showsResults ? resultLegend(run.type, card) : [progressOf(false), progressOf(true)];
  return (
    <>
      {run.type === PracticeType.HOMEWORK ? (
        <Homework />
      ) : (
        <>
          {store instanceof AnswerStore && <Time store={store} />}
          <Text accessibilityRole="header" style={styles.title}>
            {card.title}
          </Text>
        </>
      )}
      <View style={styles.legend}>
        {legend.map(([text, color]) => (
          <View key={text} style={globalStyles.rowItemCenter}>
            <View style={[styles.dot, color ? { backgroundColor: color, borderColor: color } : undefined]} />
            <Text style={styles.legendText}>{text}</Text>
          </View>
        ))}
      </View>
    </>
  );
});

/**
 * The count sets the current question against the whole card, so the third of twenty reads 3/20.
 * Without scores the total is a dash instead of a number.
 */
const Homework = observer(() => {
  const { card, entry } = useQuestionStore();
  return (
    <>
      <View style={globalStyles.rowItemCenter}>
        <Text accessibilityRole="header" style={[styles.title, globalStyles.flex]}>
          {card.title}
        </Text>
        <Text style={styles.homeworkText}>{`${entry.sort}/${card.entries.length}`}</Text>
      </View>
      <View style={styles.homework}>
        <Text style={styles.homeworkText}>{`截止时间：${schoolTime(card.end_time, 'yyyy.MM.dd hh:mm:ss')}`}</Text>
        <Text style={styles.homeworkText}>{`作业总分：${card.hasScores ? `${card.score}分` : '-'}`}</Text>
      </View>
    </>
  );
});

/**
 * Reads the clock in an observer of its own, so a new time redraws this text and not the list.
 * Without a clock it draws nothing.
 */
const Time = observer(({ store }: { store: AnswerStore }) =>
  store.clock ? <Text style={styles.time}>{timeMeter(store.clock.time)}</Text> : null,
);

/**
 * Observes its own entry, so a change to one question redraws one circle. The mark for signed
 * questions shows only while results are hidden, and an entry whose sort is not above 0 can't be
 * pressed.
 */
const EntryCircle = observer(({ entry }: { entry: CardEntry }) => {
  const store = useQuestionStore();
  const { card, run, showsResults } = store;
  const place = useContext(QuestionContext);
  const jump = () => {
    // The pressed circle goes away with the card. This is a plain field that redraws nothing, so
    // it is set before the store changes and the views that follow can read it.
    place.losesFocus = true;
    store.setSheet(SheetModalKey.CLOSE);
    store.jumpQuestion(entry);
  };
  return (
    <Circle
      number={entry.sort}
      result={showsResults ? resultOf(entry, run.type, card) : progressOf(entry.isOpen)}
      isMarked={!showsResults && entry.is_sign === 1}
      onPress={entry.sort > 0 ? jump : undefined}
    />
  );
});

/**
 * A legend dot without a colour of its own keeps the grey border and shows as an empty ring.
 */
const styles = StyleSheet.create({
  content: { padding: 15 },
  time: { marginBottom: 8, fontSize: 15, textAlign: 'center', color: globalColors.contentColor },
  title: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  homework: { marginTop: 12, padding: 12, borderRadius: 6, backgroundColor: globalColors.backgroundColor },
  homeworkText: { fontSize: 13, lineHeight: 22, color: globalColors.contentColor },
  legend: { marginVertical: 14, flexDirection: 'row', flexWrap: 'wrap', columnGap: 18, rowGap: 8 },
  dot: { width: 10, height: 10, marginRight: 6, borderWidth: 1, borderRadius: 5, borderColor: '#ccc' },
  legendText: { fontSize: 12, color: globalColors.contentColor },
  section: { marginTop: 10, marginBottom: 4, fontSize: 14, color: globalColors.titleColor },
  entries: { flexDirection: 'row' },
  footer: {
    padding: 10,
    flexDirection: 'row',
    columnGap: 12,
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
});
