/*
 * Draws the cards with a code to scan, all in one red scheme and of one size. The code on each
 * leads to the same address, so the cards differ only in headline and closing word.
 */
import { disc, icon, type Picture, stack, white } from '../draw';
import { type Colors, code } from './kit';

const red: Colors = { ground: '#DF1B1B', shade: '#C41216', accent: '#FFE3A8', ink: '#7A1414' };
/**
 * Passing undefined keeps the usual note. A missing foot likewise gives the usual closing word,
 * while an empty one draws none.
 */
const card = (title: string, foot?: string) => code(red, 300, 300, title, undefined, foot);

/** The codes that campaigns show over their pages. */
export const codes: Record<string, Picture> = {
  '202307_24_QC': card('24 考研备考群'),
  '202307_25_QC': card('25 考研备考群'),
  '2023618_24_QC': card('24 考研福利群'),
  '2023618_25_QC': card('25 考研福利群'),
  '202307_qc': card('联系学长学姐'),
  '202307_zmqc': card('招募学长学姐'),
  '20230803_qc1': card('领取七夕福利'),
  '20230803_qc2': card('说出你的心愿'),
  lucky_qc: card('添加抽奖客服', ''),
  '20230925_qc': card('领取开学礼包', ''),
  '202310_qc': card('领取国庆福利'),
  '2023doubuleT_qc': card('双十一福利群'),
  lucky_close: stack(disc(30, '#000', { opacity: 0.4 }), icon('x', { size: 14, color: white, stroke: 2 })),
};
