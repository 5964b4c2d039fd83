/*
 * Shows one kind of goods with its group offer, description and comments above a foot with the
 * buttons. The outer component builds the store, loads the detail and the offer together, and
 * shares the offer with the group views through a context; the inner one draws the body from the
 * store. A PositionStore links the scrolling to the two tabs, which are drawn on the web only. The
 * comments are fetched page by page by their own list, apart from the first load.
 */
import { ShareGoodsTypeEnum } from '@common/distribute/distributeEnums';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { useStatusBarHeight } from '@common/navigation/useStatusBarHeight';
import { isWeb } from '@common/style/device';
import { RichText } from '@common/ui';
import { CommentTypeEnun } from '@common/view/comment/CommentBean';
import { CommentList } from '@common/view/comment/CommentList';
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { HeadPositionTabs } from '@common/view/scroll/HeadPositionTabs';
import { PositionHeader } from '@common/view/scroll/PositionHeader';
import { PositionStore } from '@common/view/scroll/PositionStore';
import { ShareButton } from '@common/view/share/ShareButton';
import { ShareDistribution } from '@common/view/share/ShareDistribution';
import { CourseActivity } from '@feature/course/view/activity/CourseActivity';
import { GroupBuyHeader } from '@feature/group/view/GroupBuyHeader';
import { GroupContextContext } from '@feature/group/view/GroupContextContext';
import { GroupJoinView } from '@feature/group/view/GroupJoinView';
import { GroupTheWay } from '@feature/group/view/GroupTheWay';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { GoodsApi } from '../api/GoodsApi';
import { GoodsDetailStore } from '../store/GoodsDetailStore';
import { GoodsBottomAction } from '../view/GoodsBottomAction';
import { GoodsDetailHead } from '../view/GoodsDetailHead';

const GOODS = 1;
/**
 * A tab's place here is the number given to position.sectionProps below: 0 for the description, 1
 * for the comments. Reordering one without the other would make a tab lead to the wrong section.
 */
const tabs = ['商品介绍', '商品评价'];

/** Something that is sent to the buyer: what it is, what it costs, and the button to buy it. */
export const GoodsDetailScreen = observer((screen: ScreenProps<'goodsDetail'>) => {
  // Building the store already notes the inviter named in the route, before anything is loaded.
  const store = usePageStore(() => new GoodsDetailStore(screen));
  // Read inside the observer, so that the context gets the new offer when setData replaces it.
  const { id, groupInfo } = store;
  // The replies of loadData go to setData untouched, so the two methods have to agree on their
  // order.
  return wrapWithBottomSafe(
    <GroupContextContext value={{ spellGroupData: groupInfo, isShowGroup: store.isShowGroup() }}>
      <HeaderView title={'goods_detail'.itn()} rightView={<ShareButton id={id} type={GOODS} />} />
      <LoadDataContainerView onFetch={() => store.loadData()} onLoadSuccess={(replies) => store.setData(replies)}>
        <Goods store={store} />
      </LoadDataContainerView>
    </GroupContextContext>,
  );
});

/**
 * A component of its own, so that a change of the visible tab redraws the body but not the header
 * and the loader around it.
 */
const Goods = observer(({ store }: { store: GoodsDetailStore }) => {
  const top = useStatusBarHeight();
  // One store serves the wrapper, the scroll view, both sections and the tabs; they only work
  // together while their props come from the same instance.
  const position = usePageStore(() => new PositionStore(top));
  const { id, data, groupInfo } = store;
  return (
    <>
      <View {...position.wrapperRootProps()}>
        <ScrollView {...position.scrollViewProps()}>
          <GoodsDetailHead data={data} />
          <GroupBuyHeader isGoodsPage />
          <GroupJoinView
            data={store.groupJoinBeans}
            joinNumber={groupInfo.join_num}
            isShowGroup={groupInfo.canJoinHere()}
          />
          <GroupTheWay />
          <CourseActivity couponData={data.couponList} />
          <TitleContainer {...position.sectionProps(0)} title="商品详情">
            <RichText nodes={data.details} htmlBackgroundColor="white" imgIsNeedPreview />
          </TitleContainer>
          <TitleContainer {...position.sectionProps(1)} title="商品评价">
            <CommentList isInPage type={CommentTypeEnun.GOODS} onFetch={(page) => GoodsApi.getGoodsComment(id, page)} />
          </TitleContainer>
        </ScrollView>
      </View>
      <GoodsBottomAction store={store} />
      {isWeb() && position.tabVisible && (
        <PositionHeader>
          <HeadPositionTabs tabs={tabs} index={position.tabIndex} onTabPress={position.tabPress} />
        </PositionHeader>
      )}
      <ShareDistribution shareContent data={data.distribute_item} id={id} disType={ShareGoodsTypeEnum.GOODS} />
    </>
  );
});
