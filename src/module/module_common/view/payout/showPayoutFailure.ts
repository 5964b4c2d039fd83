import { showFailure } from '@common/helper/showFailure';
import { showToast } from '@common/ui/modal/dialogs';

/** Says why nothing was paid out. A school that fell silent may have paid all the same: `reload` shows what is left. */
export function showPayoutFailure(failure: unknown, reload: () => void) {
  const { code, msg } = (failure ?? {}) as { code?: number; msg?: string };
  if (code || msg) return showFailure(failure);
  showToast('没有收到答复，请核对余额后再试');
  reload();
}
