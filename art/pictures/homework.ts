/*
 * Stamps tell the state of a piece of homework, and small grey line icons stand beside its
 * results.
 */
import { grey, icon, red, stamp } from '../draw';
import type { Pictures } from '../render';

const line = (name: string) => icon(name, { size: 16, pad: 1, color: grey.middle });

/**
 * `ready` and `icon_ques_user_no_read` show the same stamp; change both together.
 */
export const pictures: Pictures = {
  not_done: stamp('待提交', '#EF811E'),
  ready: stamp('待批改', '#F5A623'),
  done: stamp('已批改', '#13CC59'),
  over_done: stamp('已过期', grey.light),
  close: stamp('已撤回', red),
  icon_ques_user_no_read: stamp('待批改', '#F5A623'),
  result_point: line('pencil'),
  result_time: line('clock'),
  result_time_other: line('calendar'),
  result_time_rancle: line('chart-pie'),
};
