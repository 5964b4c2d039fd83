/*
 * Draws the registered rows with sample data, compares what they show, then presses them and
 * checks which page or player opens. Importing AppModules fills the registry from which `draw`
 * takes its views, and `seen` flattens the drawn tree into one string to compare. The router's
 * push and the player are mocked, so a press leaves only a recorded call. Before each test the
 * calls, clock, login state and configuration are set anew.
 */
import '@common/app/AppModules';
import { PlayerHelper } from '@common/view/player/PlayerHelper';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';

const pushed = jest.spyOn(globalRouter, 'push').mockImplementation();
const played = jest.spyOn(PlayerHelper, 'play').mockImplementation();

const draw = (key: string, data: object) => {
  const Row = globalComponentManager.get(key);
  return render(<Row data={data} />);
};

/** Texts and the app's own pictures, in their order. */
const seen = (node: any): string => {
  if (Array.isArray(node)) return node.map(seen).filter(Boolean).join(' ');
  // Null and undefined become empty strings, which the filter above drops, so gaps leave no double
  // spaces.
  if (node === null || typeof node !== 'object') return String(node ?? '').trim();
  const picture = /(\w+)(@3x)?\.png/.exec(JSON.stringify(node.props.source) ?? '')?.[1];
  return picture ? `[${picture}]` : seen(node.children);
};

const NOON = Date.parse('2026-03-08T12:00:00+08:00') / 1000;
/**
 * Begins exactly at the mocked present and lasts 60 seconds, so it is in progress unless a case
 * overrides its times.
 */
const lesson = { title: '公开课', start_play_date: NOON, end_play_date: NOON + 60 };

beforeEach(() => {
  // Clears the recorded calls but keeps the mocked implementations, so push and play stay without
  // effect.
  jest.clearAllMocks();
  jest.spyOn(Date, 'now').mockReturnValue(NOON * 1000);
  runInAction(() => {
    globalStore.accountStore.isLogin = false;
    globalStore.configStore.configs = { project_common_setting: { switch_oto_module: 1 } };
  });
});

const offers = { is_has_coupon: 1, is_discount: 1, is_join_spell: 1, is_has_cert: 1 };
const offerTags = '[ic_tag_coupon] [ic_tag_discount] [ic_tag_assemble] [certificate]';

// Prices are in hundredths: 129900 shows as 1299, and one that is no number counts as free. An old
// price equal to the current one is left out. From 10000 on, counts are shortened, and
// classes_item cuts instead of rounding: 12399 becomes 1.23, not 1.24. Browsing counts add their
// base: 1200 and 34 give 1234.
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
  ['classes_item', { ...offers, name: '暑期班', price: 100, has_buy: 1 }, `${offerTags} 暑期班 ¥ 1 [ic_sign_up]`],
  ['classes_item', { sales_num: 9999 }, '已领9999份 免费'],
  ['classes_item', { sales_num: 10000 }, '已领1.00万份+ 免费'],
  ['classes_item', { sales_num: 12399 }, '已领1.23万份+ 免费'],
  ['course_package_view', { price: 100, sale_money: 100, course_total: 2 }, '包含2门课程 ¥ 1'],
  ['course_package_view', { price: 100, sale_money: 200, has_buy: 1 }, '包含0门课程 ¥ 2 ¥ 1 [ic_sign_up]'],
  ['course_period_package_view', { sale_price: 100, original_price: 100, sales_base: 3 }, '已领3份购买 ¥ 1'],
  ['course_period_package_view', { sale_price: 100, original_price: 200 }, '¥ 2 已领0份购买 ¥ 1'],
  ['goods_item', { name: '词汇书', is_has_coupon: 1, is_join_spell: 1 }, '[icon_coupon] [icon_spell] 词汇书 免费'],
  ['goods_item', { title: '四级', name: '词汇书', price: 100, underlined_price: 200 }, '四级 ¥ 1 ¥ 2'],
  ['news_item', { title: '报名', created_at: String(NOON), click_rate: 35 }, '报名 2026/03/08 12:00 35次浏览'],
  ['news_item', {}, '0次浏览'],
  ['teacher_item', { teacher_name: '李', level_name: '特级' }, '[ic_oto] 李 特级'],
  ['teacher_item', { real_name: '李', introduction: '一\n二\n三' }, '李 一\n二...'],
])('%s of %j', async (key, data, text) => {
  await draw(key, data);
  // Placeholder covers are not part of the expected texts. One is taken off, at the start or the
  // end: '[empty] 免费' becomes '免费'.
  const cover = /^\[(empty|ic_head_default)\] | \[empty\]$/;
  expect(seen(screen.toJSON()).replace(cover, '')).toBe(text);
});

// The start is inclusive: a class starting at the present second is already live, one starting a
// second later is not.
test.each<[string, object, string]>([
  ['not begun', { start_play_date: NOON + 1 }, '[ic_live_un_start] 未开始 03月08日 12:00开始直播'],
  ['at its first second', {}, '[ic_live_inprogress] 直播中 03月08日 12:00正在直播'],
  ['over', { start_play_date: 1, end_play_date: NOON - 60 }, '[ic_live_end] 已结束 03月08日 11:59结束直播'],
  ['without times', { start_play_date: null }, ''],
  ['with a teacher', { start_play_date: null, teachers_list: [{ teacher_name: '李' }] }, '李 [ic_head_default]'],
  ['with no teacher in the list', { start_play_date: null, teachers_list: [] }, ''],
])('an open class %s', async (_, more, text) => {
  await draw('open_class_list_view', { list: [{ ...lesson, ...more }] });
  expect(seen(screen.toJSON())).toBe(`公开课 ${text}`.trim());
});

test('who is logged in sees what is bought, who is invited teaches one-to-one without the switch', async () => {
  runInAction(() => {
    globalStore.accountStore.isLogin = true;
    // Takes away the switch that beforeEach has set, so that only the invitation can bring the
    // one-to-one mark.
    globalStore.configStore.configs = {};
  });
  await draw('course_item_view', { packageCourseStatus: 1 });
  expect(seen(screen.toJSON())).toContain('[ic_sign_up]');
  await draw('teacher_item', { level: '特级' });
  expect(seen(screen.toJSON())).not.toContain('[ic_oto]');
  await draw('teacher_item', { is_invite_teacher: 1 });
  expect(seen(screen.toJSON())).toContain('[ic_oto]');
});

// A course opens by course_id, then course_basis_id, then id, and a zero counts as absent:
// course_id 0 with course_basis_id 2 opens 2. Teachers do the same with teacher_id and id. A text
// '1' arrives as the number 1.
test.each<[string, object, string, object]>([
  ['course_item_view', { id: 1, course_basis_id: 2, course_id: 3 }, 'courseDetail', { id: 3 }],
  ['course_item_view', { id: 1, course_basis_id: 2, course_id: 0 }, 'courseDetail', { id: 2 }],
  ['course_item_view', { id: '1' }, 'courseDetail', { id: 1 }],
  ['course_item_view', { id: 1, course_basis_id: 2, type: '3' }, 'classesDetail', { id: 2, dis_type: 2 }],
  ['classes_item', { id: 1 }, 'classesDetail', { id: 1 }],
  ['course_package_view', { id: 1 }, 'packageCourseDetail', { id: 1 }],
  ['course_period_package_view', { id: 1 }, 'classPackageDetail', { id: 1 }],
  ['goods_item', { id: 1 }, 'goodsDetail', { id: 1 }],
  ['news_item', { id: 1 }, 'newsDetail', { id: 1 }],
  ['teacher_item', { id: 1, teacher_id: 7 }, 'teacherDetail', { id: 7 }],
  ['teacher_item', { id: 1, teacher_id: 0 }, 'teacherDetail', { id: 1 }],
])('a press on %s of %j opens %s', async (key, data, ...page) => {
  await draw(key, data);
  await fireEvent.press(screen.getByRole('button'));
  // Compares the complete list of calls, so a press that opened a page twice would fail as well.
  expect(pushed.mock.calls).toEqual([page]);
});

test.each<[string, object]>([
  ['course_item_view', { id: 1, course_type: 4, title: '公开课' }],
  ['open_class_list_view', { list: [{ id: 1, course_type: 4, title: '公开课' }] }],
])('a press on an open class in %s plays it', async (key, data) => {
  await draw(key, data);
  await fireEvent.press(screen.getByRole('button', { name: '公开课' }));
  expect(played).toHaveBeenCalledWith(expect.objectContaining({ id: 1 }), expect.objectContaining({ course_type: 4 }));
  expect(pushed).not.toHaveBeenCalled();
});
