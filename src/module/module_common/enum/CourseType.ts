/**
 * Names the course types by number and builds the yes-or-no checks that other code uses to tell
 * them apart. The checks come from `oneOf`, which keeps a list of types and compares strictly.
 * Names are read from the mutable `CourseType` table at the time of the call, while
 * `OpenCourseType` reads the school's settings and falls back on that table.
 */
export enum CourseTypeEnum {
  ALL = 0,
  OTO_CLASS = 1,
  BIG_CLASS = 2,
  SMALL_CLASS = 3,
  PUBLIC_CLASS = 4,
  VIDEO_CLASS = 5,
  FACE_CLASS = 7,
  AUDIO_CLASS = 8,
  SYSTEM_CLASS = 9,
  PICTURE_CLASS = 10,
  VIP_CLASS = 11,
  GROUP_CLASS = 15,
  DOUBLE_TEACHER_CLASS = 16,
  MULTIPLE_CLASS = 22,
}

/** The school's configuration writes its own names here, so read a name when it is shown and keep no copy. */
export const CourseType: Record<number, string> = {
  [CourseTypeEnum.ALL]: '全部',
  [CourseTypeEnum.OTO_CLASS]: '计费约课',
  [CourseTypeEnum.BIG_CLASS]: '大班课',
  [CourseTypeEnum.SMALL_CLASS]: '小班课',
  [CourseTypeEnum.PUBLIC_CLASS]: '公开课',
  [CourseTypeEnum.VIDEO_CLASS]: '点播课',
  [CourseTypeEnum.FACE_CLASS]: '面授课',
  [CourseTypeEnum.AUDIO_CLASS]: '音频课',
  [CourseTypeEnum.SYSTEM_CLASS]: '系统课',
  [CourseTypeEnum.PICTURE_CLASS]: '图文课',
  [CourseTypeEnum.VIP_CLASS]: '会员课',
  [CourseTypeEnum.GROUP_CLASS]: '分组课',
  [CourseTypeEnum.DOUBLE_TEACHER_CLASS]: '线上双师课',
  [CourseTypeEnum.MULTIPLE_CLASS]: '综合课',
};

export const getCourseTypeNameByType = (type: number) => CourseType[type];

/**
 * Takes the list first and returns the check. There is no conversion, so the string '4' is not a
 * public course though 4 is.
 */
const oneOf =
  (...types: CourseTypeEnum[]) =>
  (type: number) =>
    types.includes(type);

/**
 * Shared by `isLive` and `isCanClickInCourseDetail`: a type added here also gets live tags in
 * `getPlayTypeTitle`.
 */
const liveTypes = [
  CourseTypeEnum.OTO_CLASS,
  CourseTypeEnum.BIG_CLASS,
  CourseTypeEnum.SMALL_CLASS,
  CourseTypeEnum.PUBLIC_CLASS,
  CourseTypeEnum.GROUP_CLASS,
  CourseTypeEnum.DOUBLE_TEACHER_CLASS,
];

export const isLive = oneOf(...liveTypes);
export const isOto = oneOf(CourseTypeEnum.OTO_CLASS);
export const isSmallGroup = oneOf(CourseTypeEnum.OTO_CLASS, CourseTypeEnum.SMALL_CLASS);
export const isPublic = oneOf(CourseTypeEnum.PUBLIC_CLASS);
export const isVideo = oneOf(CourseTypeEnum.VIDEO_CLASS);
export const isFace = oneOf(CourseTypeEnum.FACE_CLASS);
export const isAudio = oneOf(CourseTypeEnum.AUDIO_CLASS);
export const isSystem = oneOf(CourseTypeEnum.SYSTEM_CLASS);
export const isImgTxt = oneOf(CourseTypeEnum.PICTURE_CLASS);
export const isVipCourse = oneOf(CourseTypeEnum.VIP_CLASS);
export const isDoubleTeacher = oneOf(CourseTypeEnum.DOUBLE_TEACHER_CLASS);
export const isMultipleClass = oneOf(CourseTypeEnum.MULTIPLE_CLASS);
export const isMultipleCourse = isMultipleClass;
/**
 * Leaves out face-to-face, system, VIP and multiple courses, as well as ALL.
 */
export const isCanClickInCourseDetail = oneOf(
  ...liveTypes,
  CourseTypeEnum.VIDEO_CLASS,
  CourseTypeEnum.AUDIO_CLASS,
  CourseTypeEnum.PICTURE_CLASS,
);

export const getOtoCourseType = () => CourseTypeEnum.OTO_CLASS;
export const getCourseTypePublic = () => CourseTypeEnum.PUBLIC_CLASS;

/** The course types that the school offers, by their numbers. */
export function OpenCourseType(): { id: number; text: string }[] {
  // Without common settings both parts are undefined, and the result is an empty list.
  const { course_open, course_name } = globalStore.configStore.configs.common_setting ?? {};
  // Number-like keys come out in ascending order, whatever order the settings have: { 5: 1, 2: 1 }
  // gives 2, then 5. Open means exactly the number 1; the string '1' is dropped.
  return Object.entries(course_open ?? {})
    .filter(([, isOpen]) => isOpen === 1)
    .map(([id]) => ({ id: Number(id), text: course_name?.[id] ?? CourseType[Number(id)] }));
}
