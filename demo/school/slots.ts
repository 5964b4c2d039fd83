import { DAY, HOUR, seconds, seed } from '../kit';
import { pictures } from './pictures';
import { teachers } from './teachers';

export const LENGTH = HOUR;

/** Days since 1970, as they begin in China. */
export const dayAt = (time: number) => Math.floor((time + 8 * HOUR) / DAY);
export const startOfDay = (day: number) => day * DAY - 8 * HOUR;
/** From 0 for a Monday. */
export const weekdayOf = (day: number) => (day + 3) % 7;

/** "1月31日 周日 19:00" */
export const inWords = (time: number) => {
  const [date, clock] = new Date((time + 8 * HOUR) * 1000).toISOString().split('T');
  const [, month, day] = date.split('-').map(Number);
  return `${month}月${day}日 周${'一二三四五六日'[weekdayOf(dayAt(time))]} ${clock.slice(0, 5)}`;
};

/** Whoever has a level teaches one student at a time. */
export const oneToOneTeachers = teachers.filter(({ level }) => level);

/** The hours at which a teacher may have time. The first one is for getting to know each other, and free. */
const HOURS = [8, 9, 10, 11, 14, 15, 16, 17, 19, 20, 21];
const TRIAL = 8;

export const teacherOf = (id: number) => oneToOneTeachers.find((other) => other.id === id);

/** A lesson on offer. Its number tells day, hour and teacher; the first student has booked others, too. */
export function slotOf(id: number) {
  const booked = records.lessons.find((other) => other.id === id);
  const [day, hour] = [Math.floor(id / 10_000), Math.floor(id / 100) % 100];
  const teacher = teacherOf(booked?.teacher ?? id % 100);
  if (!teacher || !(booked || HOURS.includes(hour))) return undefined;
  const price = hour === TRIAL ? 0 : teacher.section_price;
  return { id, teacher, start: booked?.start ?? startOfDay(day) + hour * HOUR, price };
}

type Slot = NonNullable<ReturnType<typeof slotOf>>;

/** Weekdays begin after school, except for Wednesdays. */
export const slotsOf = (teacherId: number, day: number): Slot[] =>
  HOURS.filter((hour) => hour === TRIAL || weekdayOf(day) % 2 === 0 || weekdayOf(day) > 4 || hour > 14)
    .filter((hour) => (hour + day + teacherId) % 7 > 0)
    .flatMap((hour) => slotOf(day * 10_000 + hour * 100 + teacherId) ?? []);

interface Message {
  id: number;
  belong: 0 | 1;
  created_at: number;
  content: string;
  img_url: Record<string, string>[];
  file: Record<string, string>[];
}

export interface Lesson {
  /** That of its slot. */
  id: number;
  user: number;
  teacher: number;
  start: number;
  booked_at: number;
  cancelled_at: number;
  handout?: string;
  /** What the teacher says of the student. */
  praise?: string;
  rating?: { grade: number; content: string; tag_id: string };
  messages: Message[];
}

const lesson = (id: number, teacher: number, start: number, more: Partial<Lesson> = {}): Lesson => ({
  id,
  user: 1,
  teacher,
  start,
  booked_at: start - 2 * DAY,
  cancelled_at: 0,
  messages: [],
  ...more,
});

const records = seed(() => {
  const today = startOfDay(dayAt(seconds()));
  const message = (id: number, belong: 0 | 1, hoursAgo: number, content: string, more = {}): Message => {
    return { id, belong, created_at: seconds() - hoursAgo * HOUR, content, img_url: [], file: [], ...more };
  };
  return {
    lastMessage: 10,
    /** One runs, one is tomorrow; of those that are over one is rated. */
    lessons: [
      lesson(9001, 4, Math.floor(seconds() / 300) * 300 - 600, {
        handout: '合并报表的抵销分录.pdf',
        messages: [
          message(1, 0, 30, '老师好，这节课想讲合并报表，我的抵销分录总是对不平。', {
            img_url: [{ [pictures.courses.accounting]: '我的分录' }],
          }),
          message(2, 1, 28, '收到，请先看讲义里的三个例子，上课时我们各做一遍。', {
            file: [{ '/demo/handout.pdf': '合并报表的抵销分录.pdf' }],
          }),
        ],
      }),
      lesson(9002, 1, today + DAY + 19 * HOUR),
      lesson(9003, 1, today - 3 * DAY + 20 * HOUR, {
        handout: '极限的三种求法.pdf',
        praise: '思路清楚，计算再慢一点会更稳。',
      }),
      lesson(9004, 4, today - 9 * DAY + 15 * HOUR, {
        rating: { grade: 5, content: '分录终于不靠背了。', tag_id: '1,3' },
      }),
      lesson(9005, 2, today - 5 * DAY + 16 * HOUR, { cancelled_at: today - 6 * DAY + 12 * HOUR }),
    ],
  };
});

export const isOver = ({ start }: Lesson) => start + LENGTH <= seconds();

export const lessonsBy = (user: number | undefined) => records.lessons.filter((other) => other.user === user);

export const waitingLessons = (user: number | undefined) =>
  lessonsBy(user).filter((other) => !other.cancelled_at && !isOver(other));

/** Who has booked a slot. Some are taken by students whom nobody knows. */
export const bookerOf = ({ id }: Slot): number => {
  const booked = records.lessons.find((other) => other.id === id && !other.cancelled_at);
  return booked?.user ?? ((id % 97) % 4 === 0 ? -1 : 0);
};

export function book(user: number, id: number) {
  const slot = slotOf(id);
  if (!slot) return;
  records.lessons = records.lessons.filter((other) => other.id !== id || other.user !== user);
  records.lessons.unshift(lesson(id, slot.teacher.id, slot.start, { user, booked_at: seconds() }));
}

export function cancel(user: number, id: number) {
  const own = lessonsBy(user).find((other) => other.id === id);
  if (own) own.cancelled_at ||= seconds();
}

export function say(to: Lesson, content: string, img_url: Message['img_url']) {
  records.lastMessage += 1;
  to.messages.push({ id: records.lastMessage, belong: 0, created_at: seconds(), content, img_url, file: [] });
}
