import { now } from '../kit';

const HOUR = 3600;
const seconds = () => Math.floor(now() / 1000);

/** What the classes meet for: 1 to come, 2 live, 3 over. */
export const meetings = () =>
  [
    ['学习交流会', 2, 0, -0.5, 1],
    ['考前动员班会', 1, 0, 50, 51],
    ['开班仪式', 3, 1, -240, -238],
    ['错题讲评会', 3, 0, -100, -70],
  ].map(([meeting_name, live_status, qvn_encode_status, from, to], index) => ({
    id: index + 1,
    meeting_name,
    live_status: Number(live_status),
    qvn_encode_status,
    start_time: seconds() + Number(from) * HOUR,
    end_time: seconds() + Number(to) * HOUR,
    teacher_name: '李明远',
  }));
