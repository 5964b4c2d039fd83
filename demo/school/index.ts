/*
 * Builds the school's server by mounting the routers of all subjects on one Hono app. The order of
 * registration decides what happens: controls and pictures come first, then the middleware for
 * /api/, then the subjects, and last a reply for unknown paths. A request under /api/ that reaches
 * a subject has passed the middleware, and its reply goes back through finish, which completes
 * picture addresses and sets the date.
 */
import { type Context, Hono, type Next } from 'hono';
import { cors } from 'hono/cors';
import { controls, watch } from '../controls';
import { fail, now } from '../kit';
import { pictures } from '../pictures';
import { addresses } from './addresses';
import { agreements } from './agreements';
import { appointments } from './appointments';
import { areas } from './areas';
import { arranged } from './arranged';
import { campaigns } from './campaigns';
import { captcha } from './captcha';
import { certificates } from './certificates';
import { classPages } from './classPages';
import { clockin } from './clockin';
import { commenting } from './comments';
import { community } from './community';
import { configuration } from './configuration';
import { coupons } from './coupons';
import { courses } from './courses';
import { distribution } from './distribution';
import { groupPages } from './groupPages';
import { groups } from './groups';
import { home } from './home';
import { hours } from './hours';
import { login } from './login';
import { mall } from './mall';
import { messaging } from './messages';
import { myClasses } from './myClasses';
import { myOrders } from './myOrders';
import { navigation } from './navigation';
import { ordering } from './ordering';
import { payments } from './payments';
import { points } from './points';
import { practising } from './practice';
import { assembly } from './practice/assembly';
import { books } from './practice/books';
import { examining } from './practice/exams';
import { freeAnswers } from './practice/free';
import { homework } from './practice/homework';
import { paperPackages } from './practice/papers';
import { profile } from './profile';
import { promotion } from './promotion';
import { questions } from './questions';
import { reading } from './reading';
import { rooms } from './rooms';
import { schools, tellClosed } from './schools';
import { services } from './services';
import { sharing } from './sharing';
import { shop } from './shop';
import { student } from './student';
import { study } from './study';
import { studyCards } from './studyCards';
import { studyGroups } from './studyGroups';
import { teaching } from './teachers';
import { timetable } from './timetable';
import { uploads } from './uploads';

/**
 * Mounted in this order, all at the root, so where two routers match the same path the earlier one
 * is asked first. A new router must be listed here, or its paths end in the 404 below.
 */
const subjects = [
  schools,
  configuration,
  areas,
  captcha,
  login,
  profile,
  uploads,
  navigation,
  home,
  courses,
  classPages,
  groups,
  groupPages,
  coupons,
  teaching,
  appointments,
  hours,
  shop,
  commenting,
  community,
  reading,
  rooms,
  student,
  points,
  mall,
  messaging,
  study,
  timetable,
  arranged,
  questions,
  myClasses,
  studyCards,
  studyGroups,
  practising,
  freeAnswers,
  paperPackages,
  books,
  assembly,
  examining,
  homework,
  certificates,
  agreements,
  clockin,
  distribution,
  promotion,
  addresses,
  ordering,
  myOrders,
  payments,
  sharing,
  services,
  campaigns,
];

/** Replies carry the school's time, and whole addresses of its pictures, which the records name by their path. */
async function finish(c: Context, next: Next) {
  // The reply exists once the later handlers are done, so everything that changes it comes after
  // this line.
  await next();
  // The opening quote is part of what is sought, so a JSON value that begins with /pictures/ gets
  // the origin of the request, while the same path further inside a text stays as it is.
  const reply = (await c.res.text()).replaceAll('"/pictures/', `"${new URL(c.req.url).origin}/pictures/`);
  // A body can be read once, so the reply needs a new Response; giving the old one as its options
  // keeps status and headers.
  c.res = new Response(reply, c.res);
  // Set after the exchange, so it lands on the new reply. exposeHeaders in the cors call lets
  // pages from another origin read it.
  c.header('date', new Date(now()).toUTCString());
}

/** The school's server, from request to reply; `school.request('/api/…')` asks it without a network. */
export const school = new Hono()
  .route('/', controls)
  .route('/', pictures)
  // Phones and the development server call from another address.
  .use('/api/*', cors({ origin: '*', exposeHeaders: ['date'], maxAge: 600 }), finish, watch, tellClosed);

// Must follow the `.use` above: Hono runs what matches in order of registration, so subjects
// mounted earlier would answer without the middleware.
for (const subject of subjects) school.route('/', subject);

// Must stay last, since it matches every path under /api/ and would answer in place of any subject
// mounted after it. Its reply still passes through finish.
school.all('/api/*', (c) => {
  console.warn(`The demo school does not know ${c.req.method} ${c.req.path}`);
  return fail(404, '演示学校还没有这项服务');
});
