import type { Pictures } from '../render';
import { pictures as course } from './course';

export const pictures: Pictures = { ic_lianbao: course.ic_union_discount };
