/*
 * Completes the shared address fields with the switch for the default address and the button that
 * saves. The store holds all the state: the switch writes to its `bean`, and the button shows how
 * `saving` stands.
 */
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { Switch } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { AddressEditStore } from '../store/AddressEditStore';
import { AddressFields, Field } from './AddressFields';

/**
 * The switch knows only on and off. `YES` alone shows it as on, and turning it off stores `NO`.
 */
const { YES, NO } = YesOrNoEnum;

export const AddressForm = observer(({ store }: { store: AddressEditStore }) => {
  // The switch is created here and handed down as a child, so it is this observer, not that of
  // `AddressFields`, that must draw again when `is_default` changes. The button says 保存 unless
  // `saving` has a notice.
  return (
    <>
      <AddressFields store={store}>
        <Field label="设为默认地址">
          <View style={globalStyles.flex} />
          <Switch
            accessibilityLabel="设为默认地址"
            checked={store.bean.is_default === YES}
            onChange={(isDefault) => store.setIsDefault(isDefault ? YES : NO)}
          />
        </Field>
      </AddressFields>
      <FooterButton
        title={store.saving.notice ?? '保存'}
        isBusy={store.saving.isRunning}
        onSubmit={() => store.submit()}
      />
    </>
  );
});
