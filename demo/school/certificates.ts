/*
 * Keeps which student has earned the certificate of which course, and answers what they hold, what
 * they can still get and on what conditions. Entries are added by earn and stay in the list: a
 * withdrawal only stamps a time on one, and the status is derived from that. Showing a certificate
 * as a congratulation marks its entry too, which is how a second congratulation is held back.
 */
import {
  CertificateCourseTypeEnum as Kind,
  CertificateStatus as Status,
} from '@feature/certificate/bean/CertificateBean';
import { Hono } from 'hono';
import { DAY, ok, page, people, seconds, seed, user, visitor } from '../kit';
import { courseOf } from './catalogue';
import { enrolmentsOf } from './enrolments';
import { pictures } from './pictures';
import { exams } from './practice/examList';

const PICTURE = pictures.certificates.completion;

interface Earned {
  user: number;
  course: number;
  created_at: number;
  withdraw_time?: number;
  /** The student was congratulated. */
  isShown?: boolean;
}

const records = seed(() => ({
  earned: [
    { user: 1, course: 16, created_at: seconds() - 40 * DAY },
    { user: 1, course: 23, created_at: seconds() - 90 * DAY, withdraw_time: seconds() - DAY },
  ] as Earned[],
}));

const earnedBy = (uid: number | undefined, course: number) =>
  records.earned.find((earned) => earned.user === uid && earned.course === course);

/** Gives the certificate of a course, once. */
export function earn(uid: number, course: number) {
  // An entry that was withdrawn stops a second one as well, so a student has at most one for each
  // course, and passing again changes nothing.
  if (!hasCertificate(course) || earnedBy(uid, course)) return;
  records.earned.push({ user: uid, course, created_at: seconds() });
}

/** A student's valid certificate of a course, as it is shown to congratulate on it. */
export function certificatesFor(uid: number, course: number) {
  const earned = earnedBy(uid, course);
  if (!earned || earned.withdraw_time) return [];
  // Reading has this side effect on the shared entry, so newCertificatesFor must look at the flag
  // before it calls this function.
  earned.isShown = true;
  return [{ cert_name: nameOf(course), cert_url: PICTURE }];
}

/** The same, unless the student was congratulated before. */
export const newCertificatesFor = (uid: number, course: number) =>
  earnedBy(uid, course)?.isShown ? [] : certificatesFor(uid, course);

const hasCertificate = (id: number) => courseOf(id)?.is_has_cert === 1;
const nameOf = (id: number) => `${courseOf(id)?.title}结业证书`;

/** Passing one of the course's exams brings it; without any, the whole course must be studied. */
function conditionsOf(id: number) {
  const tests = exams.filter(({ course }) => course === id);
  // With one exam or none the condition is compulsory; from two on they are elective, as exam_num
  // asks for just one of them.
  const type = tests.length > 1 ? Kind.ELECTIVE : Kind.COMPULSORY;
  const course = { type, course_id: id, course_name: courseOf(id)?.title, progress: '80.00' };
  return {
    course_info: tests.length ? [] : [course],
    exam_info: tests.map(({ name }) => ({ type, name, gain_style: 1 })),
    option_num: 0,
    exam_num: 1,
  };
}

function record(uid: number | undefined, id: number) {
  const earned = earnedBy(uid, id);
  // For course 16 the number becomes XY20270016. A guest has no uid, matches no entry and so gets
  // NOT_OBTAINED with an empty created_at.
  return {
    id,
    name: nameOf(id),
    status: !earned ? Status.NOT_OBTAINED : earned.withdraw_time ? Status.WITHDRAWN : Status.OBTAINED,
    number: `XY2027${String(id).padStart(4, '0')}`,
    created_at: String(earned?.created_at ?? ''),
    url: PICTURE,
    ...conditionsOf(id),
    ...(earned?.withdraw_time && { withdraw: { reason: '信息有误，将重新颁发', withdraw_time: earned.withdraw_time } }),
  };
}

export const certificates = new Hono()
  .get('/api/app/user/cert/:kind', (c) => {
    const who = user(c);
    const isObtained = c.req.param('kind') === '1';
    // Withdrawn certificates count here too, so they are listed with the obtained ones and not
    // among those still waiting.
    const earned = records.earned.filter((known) => known.user === who.id).map(({ course }) => course);
    const waiting = enrolmentsOf(who.id)
      .map(({ course }) => course)
      .filter((id) => hasCertificate(id) && !earned.includes(id));
    const ids = isObtained ? earned : waiting;
    return page(
      ids.map((id) => record(who.id, id)),
      c,
    );
  })
  .get('/api/app/cert/course/:id', (c) => {
    const id = Number(c.req.param('id'));
    return ok(hasCertificate(id) ? [record(visitor(c)?.id, id)] : []);
  })
  /** Takes the certificate of a course back: `{ "mobile": "13800000001", "course": 16 }`. */
  .post('/demo/certificates/withdraw', async (c) => {
    const { mobile, course } = await c.req.json();
    const who = people.users.find((known) => known.mobile === mobile);
    // An unknown mobile leaves who undefined, which matches no entry and ends in the same 404.
    const earned = earnedBy(who?.id, course);
    if (!earned) return c.text('The student has no such certificate.\n', 404);
    earned.withdraw_time = seconds();
    return c.body(null, 204);
  });
