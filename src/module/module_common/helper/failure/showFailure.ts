import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { itnFormat } from '@common/i18n/translations';
import { hasCode, isFailure, Stopped, wordsOf } from '@common/network/failures';
import { showToast } from '@common/ui/modal/dialogs';
import { warn } from './warn';

/** Says why something did not happen, once. */
export function showFailure(failure: unknown) {
  // These have been told by the time the caller hears of them.
  if (hasCode(failure, HttpCodeEnum.ERROR_INTERCEPT, HttpCodeEnum.LOGIN_TIME_OUT, HttpCodeEnum.SHOW_ALERT)) return;
  if (failure instanceof Stopped) return;
  if (!isFailure(failure)) warn('an action failed')(failure);
  showToast(wordsOf(failure) ?? itnFormat('mobileNetError'));
}
