import type { Picture } from '@common/res/globalImages';

/** A teacher whom a campaign presents. */
export interface DoubleTImageBean {
  img: Picture;
  name: string;
  /** A video of his teaching, if there is one. */
  vid?: number;
}

export const teacherCard = (img: Picture, name: string, vid?: number): DoubleTImageBean => ({ img, name, vid });

/** A class on a campaign's page; its name is part of the picture. */
export interface DoubleTClassBean {
  img: Picture;
  classid: number;
  classTitle: string;
}

export const classCard = (img: Picture, classTitle: string, classid: number): DoubleTClassBean => ({
  img,
  classTitle,
  classid,
});
