import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { itnFormat } from '@common/i18n/translations';
import { showToast } from '@common/ui/modal/dialogs';

/** Their messages have been shown by the time the caller hears of them. */
const SHOWN = [HttpCodeEnum.ERROR_INTERCEPT, HttpCodeEnum.LOGIN_TIME_OUT, HttpCodeEnum.SHOW_ALERT];

/** Says why a request failed, once. Only the server's refusals bring words of their own. */
export function showFailure(failure: unknown) {
  const { code, msg } = (failure ?? {}) as { code?: HttpCodeEnum; msg?: string };
  if (!SHOWN.includes(code as HttpCodeEnum)) showToast(msg || itnFormat('mobileNetError'));
}
