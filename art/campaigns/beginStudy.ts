/*
 * Draws the pictures of a term's start: full-width bands as headlines and calls to ask for advice,
 * and equal cards for courses. Only BeginH1 is at least 250 high, so it alone among the bands
 * shows its sign.
 */
import type { Picture } from '../draw';
import { band, type Colors, offer } from './kit';

const blue: Colors = { ground: '#2F6FDB', shade: '#2358B5', accent: '#FFE08A', ink: '#17407F' };
/**
 * As 355 is less than twice 212, offer puts the sign above the name.
 */
const card = (name: string, note: string, sign: string) => offer(blue, 355, 212, name, note, sign);

/** The start of a term. */
export const beginStudy: Record<string, Picture> = {
  BeginH1: band(blue, 300, '开学季', ['新学期，从一门好课开始'], 'school'),
  BeginH2: band(blue, 130, '不知道学什么？', ['点击咨询，免费定制学习规划 ›']),
  BeginH3: band(blue, 130, '开学福利', ['报班立减，详情咨询客服 ›']),
  BeginC1: card('数学领学班', '从零基础到满分思维', 'math-function'),
  BeginC2: card('英语领学班', '词汇、长难句、阅读全覆盖', 'abc'),
  BeginC3: card('数学一三题名班', '名师小班，全程督学', 'trophy'),
  BeginC4: card('数学二题名班', '名师小班，全程督学', 'trophy'),
  BeginC5: card('英语一题名班', '长难句到作文，逐句批改', 'trophy'),
  BeginC6: card('英语二题名班', '图表作文与翻译专项', 'trophy'),
  BeginH4: band(blue, 140, '还有疑问？', ['点击联系在线客服 ›']),
};
