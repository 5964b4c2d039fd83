/*
 * Checks the button texts, the group rule and the small texts of CourseHelper. The courses and
 * groups are built by mapRecord from a few fields, so the beans' own methods take part and the
 * remaining fields keep their defaults.
 */
import '@common/app/AppGlobals';
import { CourseTypeEnum } from '@common/enum/CourseType';
import { mapRecord } from '@common/helper/load/mapRecord';
import { SpellGroupInfoBean } from '@feature/group/bean/SpellGroupInfoBean';
import { CourseDetailInfo } from '../bean/CourseDetailInfo';
import { CourseHelper } from './CourseHelper';

const courseWith = (fields: object) => mapRecord(CourseDetailInfo, fields);
/**
 * Joined and past its end. The days come as a string here and as numbers in other rows, and both
 * have to work.
 */
const over = { is_join_study: 1, valid_end_days: '-1' };
/**
 * A stock of 0 means sold out only together with a store_num; the last row of the table has the
 * stock alone and can be bought.
 */
const soldOut = { store_num: 5, stock: 0 };
const late = { course_type: CourseTypeEnum.FACE_CLASS, enter_end_date: 1 };

// Many rows meet more than one rule, so they pin the order of the rules: the first is free, joined
// and opened for promotion, yet the free text wins. Without flags the course is neither for
// members nor promoted.
test.each<[string, object, string, flags?: [isVipCourse: boolean, isPromotion?: boolean]]>([
  ['a free one, also for its owner', { is_free: '1', is_join_study: 1 }, '免费领取', [true, true]],
  ['one to recommend', over, '立即推广', [true, true]],
  ['one whose time is over', { ...over, ...soldOut }, '立即续报'],
  ['one that ends today', { is_join_study: 1, valid_end_days: 0 }, '立即学习'],
  ['one that is over but was never joined', { is_buy: 1, valid_end_days: -1 }, '立即报名'],
  ['a late one for its student', { ...late, is_join_study: 1 }, '立即学习'],
  ['a sold-out one for members', soldOut, '立即报名', [true]],
  ['a late one for members', late, '立即报名', [true]],
  ['one for members', { is_allow_sold: 1 }, '会员免费', [true]],
  ['one for members that was bought', { is_buy: 1, is_allow_sold: 1 }, '联系客服报名', [true]],
  ['one with unlimited places', { stock: 0 }, '立即报名'],
])('the buy button of %s', (_, course, text, flags = [false]) => {
  expect(CourseHelper.normalBuyText(courseWith(course), ...flags)).toBe(text);
});

// The second and third rows have the same complete group and differ only in the course: one that
// has to be renewed brings the offer back.
test.each<[string, object, object, boolean]>([
  ['without an offer', over, {}, false],
  ['when the time is over', over, { id: 1, is_join_spell: 1, group_status: 1 }, true],
  ['when the own group is complete', {}, { id: 1, is_join_spell: 1, group_status: 1 }, false],
  ['while the own group waits, also after buying', { is_buy: 1 }, { id: 1, is_join_spell: 1, group_status: 2 }, true],
  ['for who has it without a group', { is_buy: 1 }, { id: 1 }, false],
  ['for everybody else', {}, { id: 1, group_status: 1 }, true],
])('groups can buy %s: %j %j', (_, course, group, isShown) => {
  expect(CourseHelper.isShowGroup(courseWith(course), mapRecord(SpellGroupInfoBean, group))).toBe(isShown);
});

test('texts of validity and place', () => {
  const validText = (valid_type: number, valid_time: number) =>
    CourseHelper.courseValidText({ valid_type, valid_time });
  // A valid_time of 0 is read as a timestamp for type 2, hence the date in 1970. The last place
  // shows that padding to two digits does not cut a third.
  expect([validText(1, 0), validText(3, 30), validText(2, 0)]).toEqual(['长期有效', '30天内有效', '1970/01/01截止']);
  expect([0, 9, 99].map(CourseHelper.getShowIndex)).toEqual(['01.', '10.', '100.']);
});
