/*
 * Draws the June campaign: a cover, three coupons of rising value, bands, a button and a code to
 * scan, all in one pink scheme. Both bands are lower than 250, so band leaves out its sign.
 */
import type { Picture } from '../draw';
import { band, button, type Colors, code, heading } from './kit';
import { cover, coverTitle, ticket } from './topicKit';

/**
 * The button itemBuy has a red of its own instead of one of these.
 */
const pink: Colors = { ground: '#FF5C7F', shade: '#F0446A', accent: '#FFE9A0', ink: '#B01F45' };

/** June. */
export const june: Record<string, Picture> = {
  headerBG: cover(pink, 280, coverTitle(pink, 260, '六月专题', ['盛夏冲刺，赢在暑期'], 'sun')),
  headerBG3: band(pink, 90, '优惠券限时领'),
  activeContent1: ticket(pink, 114, 141, '¥50', '满 500 元可用'),
  activeContent2: ticket(pink, 146, 141, '¥300', '满 3000 元可用'),
  activeContent3: ticket(pink, 114, 141, '¥800', '满 6000 元可用'),
  activeContentBottom: band(pink, 110, '不知道怎么选？', ['点击添加老师，免费定制暑期计划 ›']),
  contentHeader: heading(148, 28, '暑期好课', pink.ink),
  itemBuy: button(74.5, 30, '立即抢购', '#FF486F'),
  qc: code(pink, 300, 300, '添加老师，定制暑期计划'),
};
