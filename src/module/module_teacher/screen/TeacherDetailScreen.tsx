/*
 * Shows one teacher in tabs, with booking buttons at the foot. `TeacherDetailStore` loads the two
 * replies and `setBean` turns them into the records drawn here; the main courses are fetched page
 * by page by their own list. What the teacher offers decides the rest: comments appear for someone
 * with a level or with lesson hours, and the footer appears when `bookings` is not empty.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, StyleSheet, Tabs } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ShareButton } from '@common/view/share/ShareButton';
import { CourseItemView } from '@feature/course/view/CourseItemView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { TeacherApi } from '../api/TeacherApi';
import { TeacherDetailStore } from '../store/TeacherDetailStore';
import { TeacherComments } from '../view/TeacherComments';
import { TeacherDetailView } from '../view/TeacherDetailView';
import { TeacherInfoView } from '../view/TeacherInfoView';

const TEACHER = 5;

/** A teacher: who they are, what they teach, and what students say. */
export const TeacherDetailScreen = observer((screen: ScreenProps<'teacherDetail'>) => {
  const store = usePageStore(() => new TeacherDetailStore(globalRouter.getParams(screen).id ?? 0));
  // Read inside the `observer`, so these getters are worked out again once `setBean` has filled
  // the store.
  const { id, hasLevel, isPeriods, bookings } = store;
  // The lesson hours record comes first when there is one. It loses nothing of the level or the
  // tags, because `setBean` copies both into it from `headInfo`.
  const card = store.inviterTeacher ?? store.headInfo;
  const hasComments = hasLevel || isPeriods;
  // Titles and the children of `Tabs` must keep the same order, and the third of each hangs on
  // `hasComments`. A teacher with neither level nor hours gets two titles and two pages.
  const tabs = ['讲师介绍', '主讲课程', ...(hasComments ? ['学员评价'] : [])].map((title) => ({ title }));
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'teacherDetail'.itn()} rightView={<ShareButton id={id} type={TEACHER} />} />
      <LoadDataContainerView
        style={styles.page}
        onFetch={() => store.loadData()}
        onLoadSuccess={(replies) => store.setBean(replies)}
      >
        {card && <TeacherInfoView data={card} isPeriods={isPeriods} />}
        <Tabs tabs={tabs}>
          <TeacherDetailView data={store.listData} />
          <RefreshListView
            onFetch={(page) => TeacherApi.getMainCourse(page, id)}
            renderItem={({ item }) => <CourseItemView data={item} />}
          />
          {hasComments && <TeacherComments store={store} />}
        </Tabs>
      </LoadDataContainerView>
      {bookings.length > 0 && (
        <FooterButton>
          <View style={styles.buttons}>
            {bookings.map(({ title, open }) => (
              <Button key={title} type="primary" style={styles.button} onPress={open}>
                {title}
              </Button>
            ))}
          </View>
        </FooterButton>
      )}
    </>,
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  buttons: { paddingHorizontal: 15, flexDirection: 'row', columnGap: 12 },
  button: { flex: 1, height: 44, borderRadius: 26 },
});
