/*
 * Shows the address form for a new address, an own one or that of an order. The store reads the
 * order from the screen's parameters, and the form is wrapped in a loader only if there is
 * something to load. What the loader fetches goes to `setBean`, which fills the form.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { AddressEditStore } from '../store/AddressEditStore';
import { AddressForm } from '../view/AddressForm';

export function AddressEditScreen(screen: ScreenProps<'addressEdit'>) {
  const store = usePageStore(() => new AddressEditStore(screen));
  // A missing `id` becomes 0 and counts as none. With an order the address is loaded even then.
  const { id = 0 } = globalRouter.getParams(screen);
  const form = <AddressForm store={store} />;
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'addressEdit'.itn()} />
      {id || store.orderId ? (
        <LoadDataContainerView onFetch={() => store.load(id)} onLoadSuccess={(address) => store.setBean(address)}>
          {form}
        </LoadDataContainerView>
      ) : (
        form
      )}
    </>,
  );
}
