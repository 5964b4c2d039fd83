import type { ExamYear } from './examYears';

type Cover = 'examEnglish' | 'math' | 'postgraduate' | 'examBundle';

/** `price` is in fen. */
const offer = (id: number, price: number, title: string, cover: Cover) => ({ id, price, title, cover });

/** The classes that are cheaper in the week of the National Day. */
export const nationalDayClasses: Record<ExamYear, ReturnType<typeof offer>[]> = {
  24: [
    offer(410, 59900, '24考研英语刘老师考前突破班', 'examEnglish'),
    offer(412, 59900, '24考研数学Tolvery考前突破班', 'math'),
    offer(413, 39900, '24考研政治Tolvery考前突破班', 'postgraduate'),
    offer(417, 119800, '24考研英+数考前突破班', 'examBundle'),
    offer(416, 159700, '24考研政+英+数考前突破班', 'examBundle'),
    offer(415, 99800, '24考研政+数考前突破班', 'examBundle'),
    offer(414, 99800, '24考研政+英考前突破班', 'examBundle'),
  ],
  25: [
    offer(262, 168000, '2025考研英语刘老师全程班（英语一）', 'examEnglish'),
    offer(263, 168000, '2025考研英语刘老师全程班（英语二）', 'examEnglish'),
    offer(301, 138000, '2025考研数学王老师、张老师全程班（数学一）', 'math'),
    offer(302, 138000, '2025考研数学王老师、张老师全程班（数学二）', 'math'),
    offer(303, 138000, '2025考研数学王老师、张老师全程班（数学三）', 'math'),
    offer(297, 108000, '2025考研政治徐老师、罗老师全程班', 'postgraduate'),
    offer(329, 699000, '2025考研英语Tolvery题名班（英语一）', 'examEnglish'),
    offer(330, 699000, '2025考研英语Tolvery题名班（英语二）', 'examEnglish'),
    offer(331, 699000, '2025考研数学Tolvery题名班（数学一）', 'math'),
    offer(332, 699000, '2025考研数学Tolvery题名班（数学二）', 'math'),
    offer(333, 699000, '2025考研数学Tolvery题名班（数学三）', 'math'),
    offer(296, 399000, '2025考研政治Tolvery班', 'postgraduate'),
  ],
};
