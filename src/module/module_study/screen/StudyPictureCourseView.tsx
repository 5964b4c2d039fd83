/*
 * Shows the text of a lesson as rich text. A text that came with the route is shown as it is;
 * otherwise the loader asks the school for the chapter and puts its `course_content` in place.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { RichText, StyleSheet } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { StudyApi } from '../api/StudyApi';

/** A lesson to read. One on site brings its text along. */
export function StudyPictureCourseView(screen: ScreenProps<'studyPictureCourse'>) {
  // An empty `content` counts as none: with `chapter_id` 12 and '' the chapter 12 is asked for,
  // whereas with '<p>A</p>' no request goes out, the loader gets undefined and `text` keeps its
  // first value.
  const { chapter_id = 0, content = '' } = globalRouter.getParams(screen);
  const [text, setText] = useState(content);
  return wrapWithBottomSafe(
    <>
      <HeaderView title="图文详情" />
      <LoadDataContainerView
        onFetch={async () => (content ? undefined : StudyApi.getChapterInfo(chapter_id))}
        onLoadSuccess={(lesson) => lesson && setText(lesson.course_content ?? '')}
      >
        <ScrollView style={styles.page} contentContainerStyle={styles.text}>
          <RichText nodes={text} />
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: 'white' }, text: { padding: 15 } });
