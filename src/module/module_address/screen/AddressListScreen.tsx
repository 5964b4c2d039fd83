/*
 * Lists the user's addresses and leads to the form for a new one. The same screen serves for
 * managing and for choosing: the parameters decide whether a press on an address does anything.
 * The list loads again on `AddressListRefresh`, which the edit store sends after a save.
 */
import { AddressListRefresh } from '@common/event/eventNames';
import type { ScreenProps } from '@common/navigation/routes';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { AddressApi } from '../api/AddressApi';
import { chooseAddress } from '../store/chooseAddress';
import { AddressItem } from '../view/AddressItem';

/** The user's own addresses, to be changed or for one to be chosen. */
export function AddressListScreen(screen: ScreenProps<'addressList'>) {
  const { from, needback } = globalRouter.getParams(screen);
  // Either parameter is enough. Without both, `AddressItem` gets no `onPress` and turns off its
  // touch area, so only its edit button works.
  const isChoosing = from === 'study_card' || needback === 1;
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'address'.itn()} />
      <RefreshListView
        onFetch={AddressApi.getList}
        enableLoadMore={false}
        refreshKeys={AddressListRefresh}
        placeHolderProps={{ emptyText: '暂无收货地址' }}
        renderItem={({ item }) => (
          <AddressItem data={item} onPress={isChoosing ? () => chooseAddress(item.id) : undefined} />
        )}
      />
      <FooterButton title="添加新地址" onSubmit={() => globalRouter.push('addressEdit')} />
    </>,
  );
}
