/*
 * Chooses the foot of the page: buttons for buying alone or in a group if `isShowGroup` is set,
 * otherwise one buy button beside customer service. Course and group come from contexts and the
 * rest from props; all of it is gathered in one `offer`, which the buy methods of `CourseBuyStore`
 * receive. That store's `buying` in turn supplies the busy state and a `notice` for the buttons.
 */
import { BottomBuyAction } from '@common/view/detail/BottomBuyAction';
import { BottomHint } from '@common/view/detail/BottomHint';
import { NormalBottomAction } from '@common/view/detail/NormalBottomAction';
import { GroupHelper } from '@feature/group/store/GroupHelper';
import { GroupBuyBottomAction } from '@feature/group/view/GroupBuyBottomAction';
import { GroupBuyHint } from '@feature/group/view/GroupBuyHint';
import { GroupContextContext } from '@feature/group/view/GroupContextContext';
import { observer } from 'mobx-react-lite';
import { useContext, useState } from 'react';
import type { CourseDetailInfo } from '../../bean/CourseDetailInfo';
import { CourseBuyStore, canBuyAlone } from '../../store/CourseBuyStore';
import { CourseHelper } from '../../store/CourseHelper';
import { DetailContextContext } from './DetailContextContext';

interface DetailBottomActionProps {
  /** The user's own level. */
  vipName: string;
  fromPromotion: boolean;
  promoter_id: number;
  clickServer(): void;
}

/**
 * Missing stock does not count while a purchase can be continued: with `needContinueBuy()` true
 * this is false, whatever `isNoStock()` says.
 */
const isSoldOut = (course: CourseDetailInfo) => !course.needContinueBuy() && course.isNoStock();

/**
 * Whoever has bought the course gets no dimmed button. For others one reason is enough, and among
 * the values of `is_allow_sold` only 0 leaves the button bright.
 */
const isDimmed = (course: CourseDetailInfo) =>
  !course.isBuy() && (isSoldOut(course) || course.isFaceCourseEnd() || course.is_allow_sold !== 0);

/** The foot of a course's page: why it cannot be bought, and what can be done instead. */
export const DetailBottomAction = observer((props: DetailBottomActionProps) => {
  const { vipName, fromPromotion, promoter_id, clickServer } = props;
  const { courseData: course, isVipUser } = useContext(DetailContextContext);
  const { spellGroupData: group, isShowGroup } = useContext(GroupContextContext);
  // The initializer runs on the first render only, so the store outlives later renders and keeps
  // the `course.id` it began with.
  const [store] = useState(() => new CourseBuyStore(course.id));
  // A `notice` replaces the usual text of the buy button through `??`, so only null or undefined
  // falls back to that text.
  const { isRunning, notice } = store.buying;
  // Made anew on each render, so a press carries the course and group as they were last drawn.
  const offer = { course, group, promoter_id, isPromotion: fromPromotion, vipName };
  return (
    <>
      {isShowGroup ? <GroupBuyHint /> : <CourseHint />}
      <BottomBuyAction isNeedCustomer={isShowGroup}>
        {isShowGroup ? (
          <GroupBuyBottomAction
            isGoodsPage={false}
            hidesSinglePrice={isVipUser}
            singleBuyEnable={canBuyAlone(offer)}
            groupBuyEnable={group.hasGroup()}
            isBusy={isRunning}
            singleBuyText={notice ?? CourseHelper.groupSingleBuy(course, course.isVipFree(), fromPromotion)}
            groupBuyText={GroupHelper.groupBuyText(group)}
            singleBuyPress={() => store.buyAlone(offer)}
            groupBuyPress={() => store.buyInGroup(offer)}
          />
        ) : (
          <NormalBottomAction
            buyText={notice ?? CourseHelper.normalBuyText(course, course.isVipFree(), fromPromotion)}
            slotOus={isDimmed(course)}
            isBusy={isRunning}
            buyPress={() => store.buy(offer)}
            clickServer={clickServer}
          />
        )}
      </BottomBuyAction>
    </>
  );
});

/**
 * Being sold out goes before an ended enrolment where both hold. A course dimmed only by
 * `is_allow_sold` gets no hint here.
 */
function CourseHint() {
  const { courseData: course } = useContext(DetailContextContext);
  return (
    <BottomHint
      isShow={isSoldOut(course) || course.isFaceCourseEnd()}
      text={isSoldOut(course) ? '课程已售罄' : '报名时间已结束'}
    />
  );
}
