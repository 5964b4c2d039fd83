/*
 * Builds the page of one class around a `ClassesDetailStore`. The load container fetches through
 * `requestData` and hands the result to `setData`, after which the observer redraws from the
 * store's fields. The group context wraps the whole page, so that views at any depth can read the
 * offer and the product it belongs to. The bottom button stands outside the container and
 * therefore has to wait for a loaded class by itself.
 */
import { ShareGoodsTypeEnum } from '@common/distribute/distributeEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { BackView } from '@common/view/bar/BackView';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ShareDistribution } from '@common/view/share/ShareDistribution';
import { GroupContextContext } from '@feature/group/view/GroupContextContext';
import { observer } from 'mobx-react-lite';
import { ClassesDetailStore } from '../store/ClassesDetailStore';
import { ClassesBottomAction } from '../view/ClassesBottomAction';
import { ClassesSections } from '../view/ClassesSections';

/** What of the class is shared: `contentShare` knows classes by this number. */
const CLASSES = 9;

/** A class: its teachers and courses, what it costs, and the button to buy it. */
export const ClassesDetailScreen = observer((screen: ScreenProps<'classesDetail'>) => {
  const params = globalRouter.getParams(screen);
  const isPromotion = globalStore.distributeStore.isPromotion(params);
  // The store reads the route's parameters in its constructor, so it is tied to the class that
  // this page was opened with.
  const store = usePageStore(() => new ClassesDetailStore(screen));
  // Reading `groupInfo` during the render subscribes the observer to it, so the context gets a new
  // value once `setData` has run.
  const { id, groupInfo } = store;

  return wrapWithBottomSafe(
    <GroupContextContext
      value={{
        spellGroupData: groupInfo,
        isShowGroup: store.isShowGroup(),
        product: { id, type: ShopTypeEnum.CLASSES },
      }}
    >
      <HeaderView title={'classesDetail'.itn()} />
      <LoadDataContainerView onFetch={() => store.requestData()} onLoadSuccess={(data) => store.setData(data)}>
        <ClassesSections store={store} />
        <ShareDistribution
          shareContent
          data={store.distribute}
          id={id}
          disType={ShareGoodsTypeEnum.CLASS}
          type={CLASSES}
        />
        {Boolean(params.share_source) && <BackView />}
      </LoadDataContainerView>
      {/* Before it is known, the class would count as sold out. */}
      {store.classesInfo.id > 0 && <ClassesBottomAction store={store} isPromotion={isPromotion} />}
    </GroupContextContext>,
  );
});
