/*
 * Three stamps for a course that is gone: two grey, one red.
 */
import { grey, red, stamp } from '../draw';
import type { Pictures } from '../render';

export const pictures: Pictures = {
  course_ic_invalid: stamp('已失效', grey.light),
  course_ic_invalid2: stamp('已过期', grey.light),
  course_ic_invalid3: stamp('已下架', red),
};
