import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';

/** What a student may do with a package of papers: the school decides. */
export enum showTypeEnum {
  UpPrice = 1,
  Free = 2,
  Price = 3,
  Deblocking = 4,
  OnlyLook = 5,
  VipPirce = 6,
  VipFree = 7,
  DisAbled = 8,
}

/** A package to this student; prices are in fen. */
export class PaperShow {
  type = showTypeEnum.DisAbled;
  /** The lowest price for members, and the one for all others. */
  price = 0;
  original_price = 0;
}

/** A package in the list; prices are in fen. */
export class PractisePaperItemBean {
  id = 0;
  name = '';
  practiceNum = 0;
  exams_count = 0;
  price = 0;
  show: Partial<PaperShow> = {};
}

export class PractisePaperDetailItemBean {
  id = 0;
  name = '';
  practiceNum = 0;
}

export class PractisePaperDetailBean {
  id = 0;
  name = '';
  description = '';
  exam: PractisePaperDetailItemBean[] = [];
  show = new PaperShow();

  isOpen() {
    return this.show.type === showTypeEnum.Deblocking || this.show.type === showTypeEnum.VipFree;
  }
}

export function readPackage(reply: unknown) {
  const detail = mapRecord(PractisePaperDetailBean, reply);
  detail.exam = mapRecords(PractisePaperDetailItemBean, detail.exam);
  detail.show = mapRecord(PaperShow, detail.show);
  return detail;
}

/** A paper, before it is begun. */
export class PractisePaperInfoBean {
  id = 0;
  name = '';
  introduce = '';
  /** In seconds; 0 for none. */
  limit_time = 0;
  practiceNum = 0;
  ques_num = 0;
  score = '';
  section: { name: string; introduce: string }[] = [];
}
