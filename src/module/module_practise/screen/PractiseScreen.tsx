/*
 * Builds the practice home page from one PractiseStore. The load container calls requestData, the
 * dropdown takes its entries from menu and hands what was chosen to choose, and the two views in
 * the scroll area show topData and bottomData. As an observer, the component renders again when
 * observable values it read from the store change.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { PractiseStore } from '../store/PractiseStore';
import { PractiseBottom } from '../view/home/PractiseBottom';
import { PractiseTop } from '../view/home/PractiseTop';

/** Where practice begins. */
export const PractiseScreen = observer(() => {
  const store = usePageStore(() => new PractiseStore());
  return wrapWithSafe(
    <>
      <HeaderView title={'practise'.itn()} />
      <LoadDataContainerView onFetch={() => store.requestData()}>
        <DropdownMenuWrapper data={store.menu} onSelectCallBack={(chosen) => store.choose(chosen)}>
          <ScrollView showsVerticalScrollIndicator={false}>
            <PractiseTop data={store.topData} scope={store.params} />
            <PractiseBottom data={store.bottomData} />
          </ScrollView>
        </DropdownMenuWrapper>
      </LoadDataContainerView>
    </>,
  );
});
