/*
 * Draws the purchase bar of a class in one of two forms. When the store's isShowGroup() holds,
 * there are two buttons, one for buying alone and one for buying in a group; otherwise there is a
 * single buy button with an entry to customer service. Labels and states come from the store and
 * the helpers, and each purchase press goes back to a store method. Promotion changes only the
 * label of the single purchase, whose press still runs buyAlone().
 */
import { BottomBuyAction } from '@common/view/detail/BottomBuyAction';
import { NormalBottomAction } from '@common/view/detail/NormalBottomAction';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { GroupBuyStatus, GroupBuyStatusText } from '@feature/group/enum/GroupEnums';
import { GroupHelper } from '@feature/group/store/GroupHelper';
import { GroupBuyBottomAction } from '@feature/group/view/GroupBuyBottomAction';
import { observer } from 'mobx-react-lite';
import { ClassesBuyStatus } from '../enum/ClassesBuyStatus';
import type { ClassesDetailStore } from '../store/ClassesDetailStore';
import { ClassesHelper } from '../store/ClassesHelper';

interface ClassesBottomActionProps {
  store: ClassesDetailStore;
  /** The page was opened to recommend the class. */
  isPromotion: boolean;
}

/** The foot of a class's page. */
export const ClassesBottomAction = observer(({ store, isPromotion }: ClassesBottomActionProps) => {
  const { classesInfo: info, groupInfo: group } = store;
  // Only the normal bar hands this to customer service, through clickServer. The group bar has no
  // such handler: there the surrounding BottomBuyAction is told by isNeedCustomer.
  const visit = { 访问入口: '课程班级', 课程名称: info.course_classify_name, 课程id: info.id };
  return (
    <BottomBuyAction isNeedCustomer={store.isShowGroup()}>
      {store.isShowGroup() ? (
        <GroupBuyBottomAction
          hidesSinglePrice
          isGoodsPage={false}
          singleBuyEnable={store.canBuyAlone()}
          groupBuyEnable={group.hasGroup()}
          isBusy={store.buying.isRunning}
          singleBuyText={isPromotion ? '立即推广' : GroupBuyStatusText[GroupBuyStatus.SINGLE_BUY]}
          groupBuyText={GroupHelper.groupBuyText(group)}
          singleBuyPress={() => store.buyAlone()}
          groupBuyPress={() => void store.buyInGroup()}
        />
      ) : (
        <NormalBottomAction
          buyText={ClassesHelper.normalBuyText(info)}
          slotOus={ClassesHelper.normalBuyStatus(info) === ClassesBuyStatus.SELL_OUT}
          buyPress={() => store.onSubmit()}
          clickServer={() => CustomerServiceHelper.choose(visit)}
        />
      )}
    </BottomBuyAction>
  );
});
