/*
 * Gives a lesson card its two actions, cancelling and rating, both run through one shared Once,
 * with failures passed to showFailure. Each asks the server first and opens its dialog just when
 * the check from notePage still holds after the answer.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { useState } from 'react';
import { AppointmentRecordApi } from '../api/AppointmentRecordApi';
import type { AppointmentRecordBean } from '../bean/AppointmentRecordBean';
import { AppointmentMarkItem } from './AppointmentMarkItem';

/** Cancels a booked lesson, and rates its teacher. The list loads again after both. */
export function useLessonActions(lesson: AppointmentRecordBean, onRefresh: () => void) {
  const [sending] = useState(() => new Once());
  const run = (action: () => Promise<void>) => sending.run(action).catch(showFailure);
  const thank = () => {
    showToast('评论成功');
    onRefresh();
  };

  const cancel = () => {
    const isHere = notePage();
    const cancelNow = async () => {
      // Also after a failure: without an answer the lesson may be cancelled all the same.
      await AppointmentRecordApi.cancel(lesson.id, 0).finally(onRefresh);
      showToast('取消成功');
    };
    // Two calls: with 1 the server answers with the text to confirm, with 0 the lesson is
    // cancelled after the confirmation.
    return run(async () => {
      const message = await AppointmentRecordApi.cancel(lesson.id, 1);
      if (isHere()) showConfirm({ message, onConfirm: () => run(cancelNow) });
    });
  };

  const rate = () => {
    const isHere = notePage();
    return run(async () => {
      const info = await AppointmentRecordApi.otoCommentInfo(lesson.id);
      // Later spreads win: a field of `info` replaces the same one of `lesson`.
      const data = { teacher_name: lesson.nickname, ...lesson, ...info };
      // 0, "0" and a missing is_comment (NaN) all count as unrated; a 7 is used as the id of the
      // earlier rating to fetch.
      const comment_id = Number(data.is_comment);
      const earlier = comment_id ? await AppointmentRecordApi.otoCommentSend({ comment_id, tag_id: '' }) : undefined;
      if (!isHere()) return;
      showModal(<AppointmentMarkItem data={data} res={earlier} onCallBack={thank} />);
    });
  };

  return { cancel, rate };
}
