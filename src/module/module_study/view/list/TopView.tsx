/*
 * Shows a sheet with one choice that toggles whether a course is pinned to the top.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { ifSilent } from '@common/network/failures';
import { SheetChoices } from '@common/ui';
import { useState } from 'react';
import { StudyApi } from '../../api/StudyApi';
import type { CourseList } from '../../bean/CourseList';

/**
 * Names the action that a press will take, not the present state: '1' offers to undo the pin,
 * while any other value offers to set it.
 */
export const topChange = ({ is_top }: CourseList) => (is_top === '1' ? '取消置顶' : '设置置顶');

/** Puts a course first among the others, or back to its place. */
export function TopView({ data, changeCallBack }: { data: CourseList; changeCallBack(): void }) {
  // Kept in state so that one `Once` lasts across renders; a new one per render would know nothing
  // of a request still under way.
  const [sending] = useState(() => new Once());
  const change = async () => {
    // Taken before the request, so that `close` belongs to the sheet that was open at the press.
    const close = noteModal();
    const finish = () => {
      close();
      changeCallBack();
    };
    if (await StudyApi.changeTop(data.course_id).catch(ifSilent(finish))) finish();
  };
  return <SheetChoices options={[topChange(data)]} onChoose={() => void sending.run(change).catch(showFailure)} />;
}
