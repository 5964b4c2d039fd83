import { usePageStore } from '@common/helper/page/usePageStore';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { VipStore } from '../store/VipStore';
import { VipBottom } from '../view/VipBottom';
import { VipFooterButton } from '../view/VipFooterButton';
import { VipTop } from '../view/VipTop';

/** The user's membership, and those that the school sells. */
export const VipScreen = observer(() => {
  const store = usePageStore(() => new VipStore());
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'vip'.itn()} />
      <LoadDataContainerView onFetch={() => store.requestData()} onLoadSuccess={(replies) => store.setData(replies)}>
        <ScrollView style={globalStyles.flex}>
          <VipTop vipInfo={store.vipInfo} />
          {store.curLevel.id !== 0 && <VipBottom store={store} />}
        </ScrollView>
        <VipFooterButton store={store} />
      </LoadDataContainerView>
    </>,
  );
});
