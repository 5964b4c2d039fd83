/*
 * Shows one item of the mall with a bar for its exchange at the foot. The page's store holds the
 * item: the container fetches through `loadGoodsDetails` and passes the reply to
 * `setGoodsDetails`. Head, description and bar then all draw from the same `GoodsDetails`.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { RichText } from '@common/ui';
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { ItemTypeEnum } from '../enum/IntegralEnums';
import { GoodsStore } from '../store/GoodsStore';
import { ExchangeBar } from '../view/ExchangeBar';
import { MallItemHead } from '../view/MallItemHead';

/** Something that points can be exchanged for. */
export const IntergralGoodsScreen = observer((screen: ScreenProps<'integralGoods'>) => {
  // The store keeps this id as readonly, so another item needs another store.
  const store = usePageStore(() => new GoodsStore(globalRouter.getParamsByKey(screen, 'id', 0)));
  // Read inside the observer, so a newly set bean redraws the page.
  const { GoodsDetails: item } = store;
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'integralGoods'.itn()} />
      <LoadDataContainerView
        onFetch={() => store.loadGoodsDetails()}
        onLoadSuccess={(reply) => store.setGoodsDetails(reply)}
      >
        <ScrollView style={globalStyles.flex}>
          <MallItemHead item={item} />
          <TitleContainer title={item.goods_type === ItemTypeEnum.COURSE ? '课程' : '商品介绍'}>
            <RichText nodes={item.intro} htmlBackgroundColor="white" />
          </TitleContainer>
        </ScrollView>
        <ExchangeBar store={store} />
      </LoadDataContainerView>
    </>,
  );
});
