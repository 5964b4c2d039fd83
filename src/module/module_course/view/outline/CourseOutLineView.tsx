/*
 * Lays out the outline of a course in a titled section: lessons outside any chapter come first,
 * then the chapters. The ids of the open chapters are kept here and handed down as isExpand, while
 * both kinds of lessons are drawn through GrowingRows.
 */
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { type ComponentProps, useState } from 'react';
import type { ChapterBean, PeriodBean } from '../../bean/outlineBeans';
import { Chapter } from './Chapter';
import { GrowingRows } from './GrowingRows';
import { Period } from './Period';

interface CourseOutLineViewProps extends Pick<ComponentProps<typeof TitleContainer>, 'ref' | 'onLayout'> {
  chapters: ChapterBean[];
  /** Where the course has no chapters. */
  periods: PeriodBean[];
}

/**
 * An estimate that reserves space for rows not drawn yet: with 50 lessons and 20 of them drawn, 30
 * * 70 = 2100 stay blank below.
 */
const ROW_HEIGHT = 70;
/**
 * Defined outside the component so that it is the same function on each render, which the memo in
 * GrowingRows relies on.
 */
const drawLesson = (lesson: PeriodBean) => <Period data={lesson} />;
const drawInChapter = (lesson: PeriodBean) => <Period data={lesson} isInChapter />;

/** What a course teaches, lesson by lesson. A chapter that was opened stays so when the page loads again. */
export function CourseOutLineView({ chapters, periods, ...section }: CourseOutLineViewProps) {
  const [open, setOpen] = useState<number[]>([]);
  // With [3, 5] open, a press on 5 leaves [3], and a press on 7 gives [3, 5, 7].
  const toggle = (id: number) => setOpen(open.includes(id) ? open.filter((other) => other !== id) : [...open, id]);
  return (
    <TitleContainer {...section} title="课程目录" contentStyle={null}>
      <GrowingRows rows={periods} rowHeight={ROW_HEIGHT} renderRow={drawLesson} />
      {chapters.map((chapter, place) => (
        <Chapter
          key={chapter.id}
          data={chapter}
          place={place}
          isExpand={open.includes(chapter.id)}
          onPress={() => toggle(chapter.id)}
        >
          <GrowingRows rows={chapter.child} rowHeight={ROW_HEIGHT} renderRow={drawInChapter} />
        </Chapter>
      ))}
    </TitleContainer>
  );
}
