import { NativeAction } from '@common/host/NativeAction';
import { itnFormat } from '@common/i18n/translations';
import { Button } from '@common/ui';

/** Phones have players of their own. Only a link for browsers leads here, and their browser takes it from there. */
export const WebRoom = ({ address }: { address: string }) => (
  <Button type="primary" onPress={() => NativeAction.gotoWeb(address)}>
    {itnFormat('playClass')}
  </Button>
);
