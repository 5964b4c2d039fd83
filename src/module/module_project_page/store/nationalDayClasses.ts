/*
 * Lists the classes on offer under each exam year, with the id, price, title and cover of each.
 * The type of an entry is taken from what `offer` returns, and the record needs a list for every
 * `ExamYear`, so a year added there does not compile until it has its classes here.
 */
import type { ExamYear } from './examYears';

/**
 * Read once, when the module loads. The bundles share one cover, and each costs the sum of its
 * subjects: English and maths are 59900 + 59900 = 119800, or 1198 yuan; with politics at 39900 it
 * is 159700.
 */
const english = globalImages.module_Project_202310_coverEnglish;
const math = globalImages.module_Project_202310_coverMath;
const politics = globalImages.module_Project_202310_coverPolitics;
const bundle = globalImages.module_Project_202310_coverBundle;

/** `price` is in fen. */
const offer = (id: number, price: number, title: string, cover: number) => ({ id, price, title, cover });

/** The classes that are cheaper in the week of the National Day. */
export const nationalDayClasses: Record<ExamYear, ReturnType<typeof offer>[]> = {
  24: [
    offer(410, 59900, '24考研英语刘老师考前突破班', english),
    offer(412, 59900, '24考研数学Tolvery考前突破班', math),
    offer(413, 39900, '24考研政治Tolvery考前突破班', politics),
    offer(417, 119800, '24考研英+数考前突破班', bundle),
    offer(416, 159700, '24考研政+英+数考前突破班', bundle),
    offer(415, 99800, '24考研政+数考前突破班', bundle),
    offer(414, 99800, '24考研政+英考前突破班', bundle),
  ],
  25: [
    offer(262, 168000, '2025考研英语刘老师全程班（英语一）', english),
    offer(263, 168000, '2025考研英语刘老师全程班（英语二）', english),
    offer(301, 138000, '2025考研数学王老师、张老师全程班（数学一）', math),
    offer(302, 138000, '2025考研数学王老师、张老师全程班（数学二）', math),
    offer(303, 138000, '2025考研数学王老师、张老师全程班（数学三）', math),
    offer(297, 108000, '2025考研政治徐老师、罗老师全程班', politics),
    offer(329, 699000, '2025考研英语Tolvery题名班（英语一）', english),
    offer(330, 699000, '2025考研英语Tolvery题名班（英语二）', english),
    offer(331, 699000, '2025考研数学Tolvery题名班（数学一）', math),
    offer(332, 699000, '2025考研数学Tolvery题名班（数学二）', math),
    offer(333, 699000, '2025考研数学Tolvery题名班（数学三）', math),
    offer(296, 399000, '2025考研政治Tolvery班', politics),
  ],
};
