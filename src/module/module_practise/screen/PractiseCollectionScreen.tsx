/*
 * Shows how many questions are collected and their groups by knowledge point, and opens them for
 * answering or clears them all. QuestionBook fetches through `load` and hands the reply to `show`,
 * which fills the state the page draws from. Clearing goes through a confirmation and then makes
 * the same container load again, so the count and groups come from the school and are not reset by
 * hand.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { Button } from '@common/ui';
import type { LoadDataContainerRef } from '@common/view/load/LoadDataContainerView';
import { useRef, useState } from 'react';
import { PractiseApi } from '../api/PractiseApi';
import type { QuestionGroup } from '../bean/practiseRecords';
import { QuestionBook } from '../view/QuestionBook';

/**
 * The initial values stand until the first reply: a count of 0 and no groups.
 */
class PractiseCollectionBean {
  all_ques_num = 0;
  point_list: QuestionGroup[] = [];
}

/** The questions that the student has collected. */
export function PractiseCollectionScreen() {
  const [book, setBook] = useState(new PractiseCollectionBean());
  const [sending] = useState(() => new Once());
  const container = useRef<LoadDataContainerRef>(null);
  // Reloads in `finally`, so the page is brought up to date even when the request fails; the toast
  // comes only after success, as a rejection skips it and reaches `showFailure`.
  const clear = async () => {
    await PractiseApi.clearCollection().finally(() => container.current?.loadData(false));
    showToast('清空收藏');
  };
  const askToClear = () =>
    void showConfirm({
      message: '确定要清空已收藏的题目吗？',
      onConfirm: () => void sending.run(clear).catch(showFailure),
    });
  // A count of 0 opens nothing. `is_all` asks for the whole collection, where a group passes its
  // own `id`.
  const openAll = () =>
    book.all_ques_num ? globalRouter.push('practiseCollectionQuestion', { is_all: 1 }) : showToast('暂无收藏');
  return (
    <QuestionBook
      ref={container}
      title={'practiseCollection'.itn()}
      ring={globalImages.module_practise_circle_collection}
      count={book.all_ques_num}
      countName="题目数"
      buttons={
        <>
          <Button type="ghost" style={globalStyles.flex} onPress={askToClear}>
            清空收藏
          </Button>
          <Button type="primary" style={globalStyles.flex} onPress={openAll}>
            查看收藏
          </Button>
        </>
      }
      heading="按知识点分类"
      groups={book.point_list}
      empty={{ emptyImage: globalImages.module_practise_empty_collection, emptyText: '暂无收藏' }}
      load={PractiseApi.getCollectionData}
      show={(reply) => setBook(mapRecord(PractiseCollectionBean, reply))}
      onEnter={({ id }) => globalRouter.push('practiseCollectionQuestion', { id })}
    />
  );
}
