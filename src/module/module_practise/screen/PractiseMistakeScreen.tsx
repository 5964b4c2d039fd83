/*
 * Shows the book of wrong questions in groups and lets the student change the grouping and the
 * rule for removal. QuestionBook loads through getMistakeData with the current grouping and hands
 * the reply back through show, which fills book. A new grouping is first rendered and then loaded
 * by an effect, while a new removal rule is first saved on the server and then shown. Practice
 * starts either with the whole book or with one group, and both open the same question screen.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Button, Picture, SheetChoices, StyleSheet, Text, Touchable } from '@common/ui';
import type { LoadDataContainerRef } from '@common/view/load/LoadDataContainerView';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { PractiseApi } from '../api/PractiseApi';
import type { QuestionGroup } from '../bean/practiseRecords';
import { MISTAKESDATATYPE as By } from '../enum/practise';
import { QuestionBook } from '../view/QuestionBook';

/**
 * The shape of the reply, with values that let the screen draw zero questions and no groups before
 * the first load.
 */
class PractiseMistakeBean {
  question_num = 0;
  question_list: QuestionGroup[] = [];
}

const groupings = [
  { id: By.POINTTYPE, label: '按知识点分类' },
  { id: By.PAPERTYPE, label: '按套卷练习' },
  { id: By.SPECIALTYPE, label: '按专项练习' },
];

/** What happens to a question that was answered right at last; the server's numbers begin with 1. */
const removals = ['不移除', '巩固作答正确后，自动移除'];

/** The questions that the student got wrong. */
export function PractiseMistakeScreen() {
  const [book, setBook] = useState(new PractiseMistakeBean());
  const [grouping, setGrouping] = useState(By.POINTTYPE);
  // Holds the server's number, counted from 1, while the sheet counts from 0. Hence the - 1 and +
  // 1 in chooseRemoval.
  const [removal, setRemoval] = useState(1);
  const container = useRef<LoadDataContainerRef>(null);
  useEffect(() => {
    // If the setting can't be read, a warning is left and removal stays 1, the choice 不移除.
    PractiseApi.getRemoveConfig().then(setRemoval, warn('wrong questions stay in the book'));
  }, []);
  // Remembers the grouping that was loaded last. It is a ref because changing it must not cause
  // another render.
  const shown = useRef(grouping);
  useEffect(() => {
    // Effects also run after the first render. The ref still equals the grouping then, so this
    // return keeps the effect from asking for a reload on opening.
    if (shown.current === grouping) return;
    shown.current = grouping;
    // The reload waits for the effect because load closes over grouping. Called straight from the
    // tap, it would still ask with the old one.
    container.current?.loadData(false, true);
  }, [grouping]);

  const chooseGrouping = () =>
    void showModal(
      <View style={styles.choices}>
        {groupings.map(({ id, label }) => (
          <Touchable
            key={id}
            aria-selected={id === grouping}
            style={styles.choice}
            onPress={() => {
              // The modal is closed before the state changes; choosing the current grouping again
              // just closes it, as React sees no new value.
              closeModal();
              setGrouping(id);
            }}
          >
            <Text style={[styles.choiceText, id === grouping && styles.chosen]}>{label}</Text>
          </Touchable>
        ))}
      </View>,
    );
  // The sheet's list is the removals followed by 取消, so the cancel row has the index
  // removals.length, here 2. The current choice is passed as destructive to set it apart from the
  // others: a removal of 2 marks index 1.
  const chooseRemoval = () =>
    void showBottomModal(
      <SheetChoices
        options={[...removals, '取消']}
        destructive={removal - 1}
        onChoose={(index) => {
          closeModal();
          // The second row has index 1 and becomes 2, the number that the question screen compares
          // with before it removes by itself.
          const chosen = index + 1;
          // Cancelling and choosing what is already set both end here, without a request.
          if (index === removals.length || chosen === removal) return;
          // The state follows the server's answer. When saving fails, showFailure is called and
          // the old choice stays marked.
          PractiseApi.setRemoveConfig(chosen).then(() => {
            setRemoval(chosen);
            showToast('设置成功');
          }, showFailure);
        }}
      />,
    );
  // An empty book gives a toast and opens no question screen. is_all makes the question screen ask
  // for the whole book.
  const openAll = () =>
    book.question_num
      ? globalRouter.push('practiseMistakeQuestion', { is_all: 1, data_type: By.ALL })
      : showToast('暂无错题');
  // The id of a group means something only together with the grouping it was listed under, so
  // onEnter sends both. With them the question screen picks point_id, exam_id or practise_id.
  return (
    <QuestionBook
      ref={container}
      title={'practiseMistake'.itn()}
      ring={globalImages.module_practise_circle_wrong}
      count={book.question_num}
      countName="错题数"
      buttons={
        <Button type="primary" style={globalStyles.flex} onPress={openAll}>
          巩固错题
        </Button>
      }
      heading={
        <View style={styles.heading}>
          <Touchable hitSlop={10} style={globalStyles.rowItemCenter} onPress={chooseGrouping}>
            <Text style={styles.grouping}>{groupings.find(({ id }) => id === grouping)?.label}</Text>
            <Picture source={globalImages.module_practise_ic_arrow_down} style={styles.arrow} />
          </Touchable>
          <Touchable accessibilityLabel="移除设置" hitSlop={10} onPress={chooseRemoval}>
            <Picture source={globalImages.module_practise_ic_option} style={styles.option} />
          </Touchable>
        </View>
      }
      groups={book.question_list}
      empty={{ emptyImage: globalImages.module_practise_empty_wrong, emptyText: '暂无错题' }}
      load={() => PractiseApi.getMistakeData(grouping)}
      show={(reply) => setBook(mapRecord(PractiseMistakeBean, reply))}
      onEnter={({ id }) => globalRouter.push('practiseMistakeQuestion', { id, data_type: grouping })}
    />
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 15, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  grouping: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  arrow: { width: 10, height: 6, marginLeft: 6 },
  option: { width: 20, height: 20 },
  choices: { width: 270, alignSelf: 'center', borderRadius: 8, backgroundColor: 'white' },
  choice: { height: 50, justifyContent: 'center', alignItems: 'center' },
  choiceText: { fontSize: 15, color: globalColors.titleColor },
  chosen: { color: globalColors.mainColor },
});
