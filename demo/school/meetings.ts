import { HOUR, MINUTE, now, seed } from '../kit';
import { type Group, headTeacher } from './classes';

/** Whose meetings these are: the number of the class. */
const CLASS = 1;

/** What it meets for, in how many hours, for how long, and whether it can be watched again. */
const plans: [name: string, inHours: number, hours: number, isRecorded: boolean][] = [
  ['学习交流会', -0.5, 1.5, true],
  ['考前动员班会', 50, 1, true],
  ['开班仪式', -240, 2, true],
  ['错题讲评会', -100, 1, false],
];

const records = seed(() => {
  const start = Math.floor(now() / 1000 / (5 * MINUTE)) * 5 * MINUTE;
  return {
    meetings: plans.map(([meeting_name, inHours, hours, isRecorded], index) => ({
      id: index + 1,
      meeting_name,
      teacher_name: headTeacher.real_name,
      start_time: start + inHours * HOUR,
      end_time: start + (inHours + hours) * HOUR,
      isRecorded,
    })),
  };
});

/** 1 to come, 2 live, 3 over. */
function stateOf({ start_time, end_time }: (typeof records)['meetings'][number]) {
  const time = now() / 1000;
  if (time < start_time) return 1;
  return time < end_time ? 2 : 3;
}

const meetings = () =>
  records.meetings.map(({ isRecorded, ...meeting }) => {
    const live_status = stateOf({ ...meeting, isRecorded });
    return { ...meeting, live_status, qvn_encode_status: live_status === 3 && isRecorded ? 1 : 0 };
  });

export const meetingOf = (id: unknown) => meetings().find((meeting) => meeting.id === Number(id));

export const meetingsOf = ({ id }: Group) => (id === CLASS ? meetings() : []);
