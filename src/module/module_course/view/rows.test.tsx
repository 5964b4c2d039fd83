/*
 * Checks course rows by their registry key: the text and icons they draw for a record, and where a
 * press on them leads. drawRow gives back what was drawn as one string, with pictures as names in
 * brackets, so a whole row is compared at once. Router and player are replaced by mocks that only
 * record calls. Each test starts logged out and with the clock stopped at noon.
 */
import { goAbroad } from '@common/helper/value/goAbroad';
import { PlayerHelper } from '@common/view/player/PlayerHelper';
import { drawRow } from '@common/view/registry/drawRow';
import { fireEvent, screen } from '@testing-library/react-native';

/**
 * The tests of presses compare the full list of calls, so it has to be empty when each of them
 * starts.
 */
const push = jest.spyOn(globalRouter, 'push').mockImplementation();
const play = jest.spyOn(PlayerHelper, 'play').mockImplementation();
/**
 * In seconds, like the times in the records, and therefore multiplied by 1000 for Date.now. The
 * explicit offset makes it the same instant in whatever zone the tests run.
 */
const NOON = Date.parse('2026-03-08T12:00:00+08:00') / 1000;

beforeEach(() => {
  globalStore.accountStore.setLoginStatus(false);
  jest.spyOn(Date, 'now').mockReturnValue(NOON * 1000);
  goAbroad();
});

const offers = { is_has_coupon: 1, is_discount: 1, is_join_spell: 1, is_has_cert: 1 };
const offerTags = '[ic_tag_coupon] [ic_tag_discount] [ic_tag_assemble] [certificate]';

// Prices are in fen, so 129900 reads ¥ 1299, and both 0 and a text such as 'soon' read as free.
// Counts stay whole up to 9999, then 10000 becomes 1万份+ and 12345 becomes 1.2万份+. The base is
// added to the count: 1200 + 34 gives 1234. A title that is an object is not drawn. While logged
// out, has_buy marks a package but not a course.
test.each<[string, object, string]>([
  // Only who gets a course for nothing sees how many others did.
  ['course_item_view', { price: 129900, underlined_price: 199900, sales_num: 5 }, '¥ 1999 ¥ 1299'],
  ['course_item_view', { price: 0, sales_num: 9999 }, '已领9999份 免费'],
  ['course_item_view', { price: 'soon', sales_num: '10000' }, '已领1万份+ 免费'],
  ['course_item_view', { course_type: 4, browse_num: 1200, browse_base: 34 }, '已领1234份次浏览 免费'],
  ['course_item_view', { course_type: 4, sales_num: 12345 }, '已领1.2万份+次浏览 免费'],
  ['course_item_view', { ...offers, title: '高数', price: 100 }, `${offerTags} 高数 ¥ 1`],
  ['course_item_view', { is_show_discount: 1, discount: 7.5, is_vip: 1, price: 100 }, '7.5折优惠 会员免费 ¥ 1'],
  ['course_item_view', { title: { text: 'x' }, price: 100, has_buy: 1 }, '¥ 1'],
  ['course_package_view', { price: 100, sale_money: 100, course_total: 2 }, '包含2门课程 ¥ 1'],
  ['course_package_view', { price: 100, sale_money: 200, has_buy: 1 }, '包含0门课程 ¥ 2 ¥ 1 [ic_sign_up]'],
  ['course_period_package_view', { sale_price: 100, original_price: 100, sales_base: 3 }, '已领3份购买 ¥ 1'],
  ['course_period_package_view', { sale_price: 100, original_price: 200 }, '¥ 2 已领0份购买 ¥ 1'],
])('%s of %j', async (key, data, text) => expect(await drawRow(key, data)).toBe(text));

// Undoes the logged-out state set before each test, since the mark on a course depends on it.
test('who is logged in sees which courses are bought', async () => {
  globalStore.accountStore.setLoginStatus(true);
  expect(await drawRow('course_item_view', { packageCourseStatus: 1 })).toContain('[ic_sign_up]');
});

// The start counts as live: a lesson that begins at NOON + 1 has not begun, one that begins at
// NOON is on. Times are shown to the minute, so an end 60 seconds before noon reads 11:59. Without
// a start, status and time are both left out.
test.each<[string, object, string]>([
  ['not begun', { start_play_date: NOON + 1 }, '[ic_live_un_start] 未开始 03月08日 12:00开始直播'],
  ['at its first second', {}, '[ic_live_inprogress] 直播中 03月08日 12:00正在直播'],
  ['over', { start_play_date: 1, end_play_date: NOON - 60 }, '[ic_live_end] 已结束 03月08日 11:59结束直播'],
  ['without times', { start_play_date: null }, ''],
  ['with a teacher', { start_play_date: null, teachers_list: [{ teacher_name: '李' }] }, '李'],
  ['with no teacher in the list', { start_play_date: null, teachers_list: [] }, ''],
])('an open class %s', async (_, more, text) => {
  // The case's own fields come last and replace the defaults, even with null. The trim below
  // removes the blank that would remain after the title when the expected text is empty.
  const lesson = { title: '公开课', start_play_date: NOON, end_play_date: NOON + 60, ...more };
  expect(await drawRow('open_class_list_view', { list: [lesson] })).toBe(`公开课 ${text}`.trim());
});

// A course opens by course_id, then by course_basis_id if that is 0 or absent, then by id. An id
// given as text arrives as a number. The type '3' leads to the page for classes instead, with
// dis_type 2.
test.each<[string, object, string, object]>([
  ['course_item_view', { id: 1, course_basis_id: 2, course_id: 3 }, 'courseDetail', { id: 3 }],
  ['course_item_view', { id: 1, course_basis_id: 2, course_id: 0 }, 'courseDetail', { id: 2 }],
  ['course_item_view', { id: '1' }, 'courseDetail', { id: 1 }],
  ['course_item_view', { id: 1, course_basis_id: 2, type: '3' }, 'classesDetail', { id: 2, dis_type: 2 }],
  ['course_package_view', { id: 1 }, 'packageCourseDetail', { id: 1 }],
  ['course_period_package_view', { id: 1 }, 'classPackageDetail', { id: 1 }],
])('a press on %s of %j opens %s', async (key, data, ...page) => {
  await drawRow(key, data);
  await fireEvent.press(screen.getByRole('button'));
  expect(push.mock.calls).toEqual([page]);
});

// Here course_type 4 makes the press start the player on the spot, and the router must stay
// untouched.
test.each<[string, object]>([
  ['course_item_view', { id: 1, course_type: 4, title: '公开课' }],
  ['open_class_list_view', { list: [{ id: 1, course_type: 4, title: '公开课' }] }],
])('a press on an open class in %s plays it', async (key, data) => {
  await drawRow(key, data);
  await fireEvent.press(screen.getByRole('button', { name: /公开课/ }));
  expect(play).toHaveBeenCalledWith(expect.objectContaining({ id: 1 }), expect.objectContaining({ course_type: 4 }));
  expect(push).not.toHaveBeenCalled();
});
