/*
 * Shows three lists of comments in tabs, for a course, a teacher and an article. Each list gets
 * its own fetch function with a fixed id, and the type tells it which kind of comment it holds.
 */
import { Http } from '@common/network/Http';
import { StyleSheet, Tabs } from '@common/ui';
import { CommentTypeEnun } from '@common/view/comment/CommentBean';
import { CommentList } from '@common/view/comment/CommentList';
import { HeaderView } from '@common/view/header/HeaderView';
import { ScrollView, View } from 'react-native';

const ofCourse = (page: number) => Http.post('api/app/courseComment', { id: 1, page });
/**
 * This answer wraps its comments in a field, which is taken out here so that the list receives the
 * content directly.
 */
const ofTeacher = async () =>
  (await Http.post<{ comment: object }>('api/app/teacher/comment', { teacher_id: 1 })).comment;
const ofArticle = (page: number) => Http.get('api/app/goods/comments/3', { page });

/**
 * The first list stands in a ScrollView and is told so by isInPage; the other two fill plain
 * views.
 */
export const CommentDemoScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title="评论" />
      <Tabs tabs={[{ title: '课程' }, { title: '老师' }, { title: '商品' }]}>
        <ScrollView style={styles.page}>
          <CommentList isInPage type={CommentTypeEnun.COURSE} onFetch={ofCourse} />
        </ScrollView>
        <View style={styles.page}>
          <CommentList type={CommentTypeEnun.TEACHER} onFetch={ofTeacher} />
        </View>
        <View style={styles.page}>
          <CommentList type={CommentTypeEnun.GOODS} onFetch={ofArticle} />
        </View>
      </Tabs>
    </>,
  );

const styles = StyleSheet.create({ page: { flex: 1, padding: 15, backgroundColor: 'white' } });
