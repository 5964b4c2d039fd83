/*
 * Shows a teacher's facts and price above two tabs, the timetable and the students' comments. The
 * teacher has to be loaded first: the reply goes into the store, and the timetable asks for its
 * weeks with the id of that loaded record. The comments bypass the store and go straight from the
 * request to their list.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { Gone, orGone } from '@common/network/failures';
import { Button, StyleSheet, Tabs, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { PeriodAppointmentTeacherItem } from '@feature/teacher/view/PeriodAppointmentTeacherItem';
import { TeacherInfoView } from '@feature/teacher/view/TeacherInfoView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { PeriodAppointmentApi } from '../api/PeriodAppointmentApi';
import { PeriodsTeacherDetailStore } from '../store/PeriodsTeacherDetailStore';
import { LecturerSchedule } from '../view/LecturerSchedule';

/**
 * One text for both cases: the request that orGone wraps, and a reply that arrives but holds no
 * teacher.
 */
const MISSING = '老师不存在';
/**
 * The order must match the children of Tabs below, the timetable first and the comments second.
 */
const tabs = [{ title: '讲师档期' }, { title: '约课评价' }];

/** A teacher whose lessons are paid by lesson hours: when there is time for one, and what students say. */
export const PeriodsTeacherDetailScreen = observer((screen: ScreenProps<'PeriodsTeacherDetail'>) => {
  const store = usePageStore(() => new PeriodsTeacherDetailStore(screen));
  // The id comes from the route and is known before anything is loaded, so the requests for the
  // teacher and the comments use it. inviteTeacher is a blank record until the reply is stored.
  const { id, inviteTeacher } = store;
  // The comments come as one list without further pages, and a reply without inviteComment yields
  // undefined instead of an error. Their rows are drawn by the component from the teacher feature,
  // not by the one of the same name in this module's view folder.
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'periods_teacher_detail'.itn()} />
      <LoadDataContainerView
        style={styles.page}
        onFetch={() => orGone(PeriodAppointmentApi.getTeacherInfo(id), MISSING)}
        onLoadSuccess={(reply) => {
          // Thrown before the store is written, so that no blank record is stored as if it were
          // the teacher.
          if (checkEmpty(reply.inviteTeacher)) throw new Gone(MISSING);
          store.setInviteTeacher(reply);
        }}
      >
        <TeacherInfoView isPeriods divider=" | " data={inviteTeacher}>
          <Button
            type="ghost"
            size="small"
            style={styles.button}
            onPress={() => globalRouter.push('teacherDetail', { id: inviteTeacher.teacher_id })}
          >
            查看详情
          </Button>
        </TeacherInfoView>
        <View style={styles.facts}>
          <Text style={styles.fact}>
            价格：
            <Text style={styles.price}>{inviteTeacher.section_price}课时</Text>
            /课次
          </Text>
          {store.facts.map((fact) => (
            <Text key={fact} style={styles.fact}>
              {fact}
            </Text>
          ))}
        </View>
        <Tabs tabs={tabs}>
          <LecturerSchedule store={store} />
          <RefreshListView
            enableLoadMore={false}
            onFetch={async () => (await PeriodAppointmentApi.getTeacherEvaluate(id))?.inviteComment?.list}
            renderItem={({ item }) => <PeriodAppointmentTeacherItem data={item} />}
            contentContainerStyle={styles.comments}
            placeHolderProps={{ emptyText: '暂无评价' }}
          />
        </Tabs>
      </LoadDataContainerView>
    </>,
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  button: { marginLeft: 'auto' },
  facts: { paddingHorizontal: 15, paddingBottom: 12, rowGap: 8 },
  fact: { fontSize: 13, lineHeight: 18, color: globalColors.contentColor },
  price: { color: globalColors.mainColor },
  comments: { paddingTop: 15 },
});
