import { mapRecord } from '@common/helper/load/mapRecord';
import { copyText } from '@common/host/clipboard';
import type { RouteParams } from '@common/navigation/routes';
import { observable, observableRef } from 'mobx';
import { PromotionApi } from '../api/PromotionApi';
import { PromotionNowBean } from '../bean/PromotionNowBean';

const yuan = (fen: number) => String(fen / 100);

/** Where a product has its page, by its `goods_type`. */
const pages: Record<number, string> = { 1: 'course_detail', 2: 'goods_detail' };

/** The text that recommends a product, and what of it the promoter wants. */
export class PromotionNowStore {
  @observableRef accessor data = new PromotionNowBean();
  /** Whether the price, the coupon and the link belong to the text. */
  @observable accessor flagArr = [true, true, true];

  constructor(private readonly params: Partial<RouteParams['promotionNow']>) {}

  getPromotion() {
    const { goods_id = 0, goods_type = 0 } = this.params;
    return PromotionApi.getPromotionNowInfo({ goods_id, goods_type });
  }

  setPromotion(reply: unknown) {
    this.data = mapRecord(PromotionNowBean, reply);
  }

  switchSelect(index: number) {
    this.flagArr = this.flagArr.map((flag, other) => (other === index ? !flag : flag));
  }

  /** Whoever buys through it counts as the promoter's customer. */
  get link() {
    const { h5_domain, goods_type } = this.data;
    const page = pages[goods_type] ?? 'classes_detail';
    return `${h5_domain}/${page}?id=${this.params.goods_id}&promoter_id=${globalStore.accountStore.user_id}`;
  }

  /** What the page shows, line by line, and how the copied text says it. */
  get lines() {
    const { goods_name, goods_price, max_coupon } = this.data;
    const [hasPrice, hasCoupon, hasLink] = this.flagArr;
    const [price, coupon, rest] = [goods_price, max_coupon, Math.max(0, goods_price - max_coupon)].map(yuan);
    return [
      { label: '名称', shown: goods_name, copied: goods_name },
      hasPrice && { label: '现价', shown: `${price}元`, copied: price },
      hasCoupon &&
        max_coupon !== 0 && {
          label: '优惠券',
          shown: `${coupon}（券后价${rest}元 ）`,
          copied: `${coupon}(券后价${rest}元)`,
        },
      hasLink && { label: '下单链接', shown: this.link, copied: this.link },
    ].filter((line) => line !== false);
  }

  async copy() {
    const text = this.lines.map(({ label, copied }) => `${label}：  ${copied}`).join('\n');
    showToast((await copyText(text)) ? '复制成功' : '复制失败，请重试');
  }
}
