/*
 * Checks the course type predicates, the title tags, the on-site rule and the list of offered
 * types against tables of plain numbers, so that a renumbered enum fails here.
 */
import { getPlayTypeTitle, isClassGroundFace } from './CourseStatus';
import {
  isAudio,
  isCanClickInCourseDetail,
  isFace,
  isLive,
  isMultipleClass,
  isPublic,
  isSmallGroup,
  isVideo,
  OpenCourseType,
} from './CourseType';

test.each([
  [isLive, [1, 2, 3, 4, 15, 16]],
  [isSmallGroup, [1, 3]],
  [isPublic, [4]],
  [isVideo, [5]],
  [isFace, [7]],
  [isAudio, [8]],
  [isMultipleClass, [22]],
  [isCanClickInCourseDetail, [1, 2, 3, 4, 5, 8, 10, 15, 16]],
])('course types of test %#', (isType, types) => {
  // Tries 0 to 22, the highest type, and two strings, which must not match since the comparison is
  // strict.
  expect([...Array(23).keys(), '1', '4'].filter((type) => isType(type as number))).toEqual(types);
});

test.each([
  ['live', 2, ['', '[未开始]', '[直播中]', '[已结束]', '[回放]', '[已结束]', '']],
  ['face-to-face', 7, ['', '[未开始]', '[开课中]', '[已结束]', '[已结束]', '[已结束]', '']],
  ['video', 5, ['', '', '', '', '', '', '']],
])('tags of a %s lesson from state 0 on', (_name, courseType, tags) => {
  // The index in `tags` is the play status; the last one, 6, belongs to no state and must give an
  // empty tag.
  expect(tags.map((_, status) => getPlayTypeTitle(courseType, status))).toEqual(tags);
});

test.each([
  [1, 2, '', true],
  [3, 2, '', false],
  [1, 1, '', false],
  [undefined, 2, '', false],
  [3, 1, '302教室', true],
])('a lesson of type %s, taught as %s in "%s" is on site: %s', (type, teachingType, classroom, onSite) => {
  expect(isClassGroundFace(type, teachingType, classroom)).toBe(onSite);
});

test('the types that the school offers', () => {
  const { configStore } = globalStore;
  // Type 8 is closed and type 9 carries a string instead of the number 1, so neither may appear.
  configStore.configs = {
    common_setting: { course_open: { 5: 1, 2: 1, 8: 0, 9: '1' as never }, course_name: { 2: '直播大课', 5: '录播课' } },
  };
  expect(OpenCourseType()).toEqual([
    { id: 2, text: '直播大课' },
    { id: 5, text: '录播课' },
  ]);
  configStore.configs = {};
  expect(OpenCourseType()).toEqual([]);
});
