/*
 * Derives a class's buying status from ordered rules and the button's text from that status, so
 * the two cannot disagree.
 */
import { decide, type Rules } from '@common/helper/value/decide';
import type { ClassesDetailInfoBean } from '../bean/ClassesDetailBean';
import { ClassesBuyStatus, ClassesBuyStatusText } from '../enum/ClassesBuyStatus';

/**
 * The first rule that holds decides. With 30 of 30 places taken an owner still gets `GO_STUDY`,
 * and a free class is `SELL_OUT`, not `FREE`. The last rule holds for any class.
 */
const buyRules: Rules<ClassesDetailInfoBean, ClassesBuyStatus> = [
  [(info) => info.isBuy(), ClassesBuyStatus.GO_STUDY],
  [({ compilation_num, sales_num }) => compilation_num <= sales_num, ClassesBuyStatus.SELL_OUT],
  [({ price }) => price === 0, ClassesBuyStatus.FREE],
  [() => true, ClassesBuyStatus.BUY],
];

/** What a class offers to whom. */
export class ClassesHelper {
  static normalBuyStatus(info: ClassesDetailInfoBean) {
    return decide(buyRules, info) as ClassesBuyStatus;
  }

  static normalBuyText(info: ClassesDetailInfoBean) {
    return ClassesBuyStatusText[ClassesHelper.normalBuyStatus(info)];
  }
}
