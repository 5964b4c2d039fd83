/*
 * Draws the bar under a course, with entries to comment, see the details, show a QR code, and hide
 * the course or bring it back. All of them work from the one store, so a change made in the
 * comment form or by hiding shows in the bar at once. Hiding asks first and bringing back does
 * not, but both go through the same Once and the same request.
 */
import { UPDATE_COURSE_STUDY_LIST } from '@common/event/eventNames';
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { SafeAreaBottomView } from '@common/navigation/WrapWithSafe';
import { ifSilent } from '@common/network/failures';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { StudyApi } from '../../api/StudyApi';
import type { StudyDetailStore } from '../../store/StudyDetailStore';
import { showQrcode } from '../StudyQrcodeView';
import { StudyCommentModalView } from './StudyCommentModalView';

/** Hides the course from my courses, or shows it there again. */
async function hideOrShow(store: StudyDetailStore) {
  const showAnew = async () => store.setCourseInfo((await store.loadDetail()).course);
  await StudyApi.handleMyStudy(store.courseId).catch(ifSilent(showAnew));
  // The request names only the course and not the wanted state, so the new state is worked out
  // here from the old: a hidden course gets 1, a shown one 2. The entry's title, picture and press
  // follow from it.
  store.setCourseInfo({ my_study_status: store.courseInfo?.isHidden() ? 1 : 2 });
  // Comes last, so a request whose failure is passed on sends no event.
  UPDATE_COURSE_STUDY_LIST.sendEvent({ refresh: true });
}

/**
 * The form gets the store itself and not a copy of the course, which is how a sent comment reaches
 * the bar without a callback.
 */
const evaluate = (store: StudyDetailStore) =>
  showModal(<StudyCommentModalView store={store} />, {
    maskClosable: true,
    animationType: 'fade',
    style: { alignItems: 'center' },
  });

/** What can be done with the course. */
export const StudyDetailBottomView = observer(({ store }: { store: StudyDetailStore }) => {
  // Kept in state so that it outlives a render: a new one each time would not know of a request
  // still running, and a second request would undo the first. It stands above the early return
  // because hooks must run in the same order in each render.
  const [sending] = useState(() => new Once());
  const { courseInfo: course, courseQrcodeInfo: qrcode } = store;
  if (!course) return null;
  const switchHidden = () => void sending.run(() => hideOrShow(store)).catch(showFailure);
  // The two sides of the dialog are swapped: the cancel side is labelled 确定 and does the hiding,
  // the confirm side is labelled 暂不操作 and has no handler. Texts and handlers must be moved
  // together.
  const hide = () =>
    void showConfirm({
      message: '隐藏后该课程将从我的课程移入隐藏列表！',
      cancelText: '确定',
      onCancel: switchHidden,
      confirmText: '暂不操作',
    });
  // The QR code needs a code_title, and an expired course can be neither hidden nor brought back,
  // so the bar holds two to four entries.
  return (
    <View>
      <View style={styles.bar}>
        <Entry
          title={(course.is_comment === 1 ? 'see_course_mark' : 'course_mark').itn()}
          image={globalImages.module_study_course_mark}
          onPress={() => evaluate(store)}
        />
        <Entry
          title={'course_detail'.itn()}
          image={globalImages.module_study_course_detail}
          onPress={() => globalRouter.push('courseDetail', { id: store.courseId })}
        />
        {qrcode.code_title && (
          <Entry
            title={qrcode.code_title}
            image={globalImages.module_study_course_study}
            onPress={() => showQrcode({ imageUrl: qrcode.code_img ?? '' })}
          />
        )}
        {!course.isExpired() && (
          <Entry
            title={(course.isHidden() ? 'cancle_course' : 'course_hidden').itn()}
            image={course.isHidden() ? globalImages.module_study_course_delete : globalImages.module_study_study_hidden}
            onPress={course.isHidden() ? switchHidden : hide}
          />
        )}
      </View>
      <SafeAreaBottomView isBottomSafe />
    </View>
  );
});

/**
 * Each entry takes an equal share of the width through flex, so the bar needs no change when one
 * is left out.
 */
const Entry = ({ title, image, onPress }: { title: string; image: number; onPress(): void }) => (
  <Touchable style={styles.entry} onPress={onPress}>
    <Picture source={image} style={styles.icon} />
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  entry: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
  title: { marginTop: 2, fontSize: 11, color: globalColors.contentColor },
});
