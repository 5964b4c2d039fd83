import { MINUTE, seconds, seed } from '../kit';
import { classOf, type Group, membershipsOf } from './classes';
import { lessonOf } from './outline';

interface Leave {
  user: number;
  class: number;
  lesson: number;
  /** In seconds: whether it is granted is known from then on. */
  answered_at: number;
  isRefused: boolean;
}

/** Some requests are for a teacher to decide on. */
const needsApproval = (lesson: number) => lesson % 2 === 1;
const TO_DECIDE = 10 * MINUTE;

const records = seed(() => {
  const leave = (lesson: number, answeredIn: number, isRefused = false): Leave => {
    return { user: 1, class: 6, lesson, answered_at: seconds() + answeredIn, isRefused };
  };
  return { leaves: [leave(30_002, -20 * 60 * MINUTE), leave(30_003, TO_DECIDE), leave(30_005, -60 * MINUTE, true)] };
});

function statusOf({ answered_at, isRefused }: Leave) {
  if (seconds() < answered_at) return 1;
  return isRefused ? 3 : 2;
}

/** Whether a student may stay away from a lesson of a class, and what became of the request. */
export function leaveFrom(uid: number, { id: class_min_id }: Group, lesson: { id: number; start: number }) {
  const leave = records.leaves.findLast(
    (other) => other.user === uid && other.class === class_min_id && other.lesson === lesson.id,
  );
  const isOpen = lesson.start > seconds() && lesson.id % 1000 < 5;
  return {
    class_min_id,
    // What can be watched at any time needs no leave.
    leave_allow: lesson.start && (isOpen ? 1 : 2),
    leave_status: leave ? statusOf(leave) : 0,
    is_approve: needsApproval(lesson.id) ? 1 : 0,
  };
}

/** The same for a lesson that the student may have with one of several classes. */
export function leaveOf(uid: number, lesson: { id: number; start: number; course_id: number }) {
  const found = membershipsOf(uid)
    .flatMap((member) => classOf(member.class) ?? [])
    .find(({ courses, isOver }) => !isOver && courses.includes(lesson.course_id));
  return found && leaveFrom(uid, found, lesson);
}

/** Asks for leave, or says why not. */
export function askLeave(uid: number, found: Group, id: number): string | undefined {
  const lesson = lessonOf(id)?.lesson;
  const { leave_allow = 0, leave_status = 0 } = lesson ? leaveFrom(uid, found, lesson) : {};
  if (leave_allow !== 1) return '这节课不能请假';
  if ([1, 2].includes(leave_status)) return '您已经请过假了';
  const answered_at = seconds() + (needsApproval(id) ? TO_DECIDE : 0);
  records.leaves.push({ user: uid, class: found.id, lesson: id, answered_at, isRefused: false });
}

/** What teachers have decided on a student's requests. */
export const answeredLeaves = (uid: number) =>
  records.leaves.filter((leave) => leave.user === uid && needsApproval(leave.lesson) && statusOf(leave) > 1);
