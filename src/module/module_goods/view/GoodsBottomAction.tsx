/*
 * Draws the hints and buttons at the foot from the state of GoodsDetailStore. With a group offer
 * there are two buttons, for buying alone and in a group; without one there is a single button,
 * beside customer service. The two are enabled separately: sold-out stock stops buying alone,
 * while group.hasGroup() decides about the group. Presses go back to the store, whose buy() checks
 * login and stock itself.
 */
import { BottomBuyAction } from '@common/view/detail/BottomBuyAction';
import { BottomHint } from '@common/view/detail/BottomHint';
import { NormalBottomAction } from '@common/view/detail/NormalBottomAction';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { GroupHelper } from '@feature/group/store/GroupHelper';
import { GroupBuyBottomAction } from '@feature/group/view/GroupBuyBottomAction';
import { GroupBuyHint } from '@feature/group/view/GroupBuyHint';
import { observer } from 'mobx-react-lite';
import type { GoodsDetailStore } from '../store/GoodsDetailStore';

/** The foot of the goods' page: why they cannot be bought, and what can be done instead. */
export const GoodsBottomAction = observer(({ store }: { store: GoodsDetailStore }) => {
  // Read inside the observer, so the foot follows when setData replaces the beans.
  const { data, groupInfo: group } = store;
  const visit = { 访问入口: '课程详情', 课程名称: data.goods, 课程id: String(data.id) };
  return (
    <>
      <BottomHint isShow={data.left === 0} text="商品已售罄" />
      <GroupBuyHint />
      <BottomBuyAction isNeedCustomer={false}>
        {store.isShowGroup() ? (
          <GroupBuyBottomAction
            isGoodsPage
            singleBuyEnable={data.left > 0}
            groupBuyEnable={group.hasGroup()}
            isBusy={store.buying.isRunning}
            singleBuyText={store.buyText('单独购买')}
            groupBuyText={GroupHelper.groupBuyText(group)}
            singleBuyPress={() => store.buy()}
            groupBuyPress={() => void store.buyInGroup()}
          />
        ) : (
          <NormalBottomAction
            buyText={store.buyText('立即购买')}
            slotOus={data.left === 0}
            buyPress={() => store.buy()}
            clickServer={() => CustomerServiceHelper.choose(visit)}
          />
        )}
      </BottomBuyAction>
    </>
  );
});
