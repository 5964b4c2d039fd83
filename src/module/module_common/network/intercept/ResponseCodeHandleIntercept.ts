import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { checkEmpty } from '@common/helper/value/checkEmpty';
import { isLoginCovered } from '@common/login/wayBack';
import { whenStarted } from '@common/navigation/whenStarted';
import { isChoosingSchool, leaveClosedSchool } from '@common/school/changeSchool';
import { showAlert, showToast } from '@common/ui/modal/dialogs';
import { asNoAnswer, NoAnswer, Refusal } from '../failures';
import { dropGaps } from '../gaps';
import type { HttpRequest } from '../HttpRequest';
import { type HttpEnvelope, HttpResponse } from '../HttpResponse';
import type { Interceptor, RealTaskChain } from '../RealTaskChain';

/** Reads the envelope and deals with the school's refusals, so that pages only stop their own loading. */
export class ResponseCodeHandleIntercept implements Interceptor {
  async intercept(chain: RealTaskChain) {
    const { request } = chain;
    const isReadWhole = request.init.isOriginResponse;
    const { accountStore, loginStore } = globalStore;
    const isAtLogin = loginStore.isLoginShow && !isLoginCovered();
    const { token, logins } = accountStore;
    const { response } = await chain.proceed(request);
    const body = await response.json().catch(asNoAnswer);
    const envelope: HttpEnvelope = { code: Number(body?.code), msg: String(body?.msg ?? ''), data: body?.data };
    if (!envelope.code) throw new NoAnswer("the reply is not the school's");
    dropGaps(envelope.data);
    switch (envelope.code) {
      case HttpCodeEnum.SUCCESS:
        return new HttpResponse(envelope);
      case HttpCodeEnum.ERROR_NOT_INTERCEPT:
        if (isReadWhole) return new HttpResponse(envelope);
        throw this.readRefusal(envelope);
      case HttpCodeEnum.SCHOOL_DISABLE:
        // A school that was only asked; a new user whom it has taken is logged in all the same.
        if (request.extra.school && !envelope.data?.remember_token) break;
        if (this.noNeedCrossSchoolTip(request, envelope)) return new HttpResponse(envelope);
        this.showSchoolTip(envelope.msg);
        if (isReadWhole || !checkEmpty(envelope.data)) return new HttpResponse(envelope);
        // Nothing came, and the alert says why.
        throw new Refusal(HttpCodeEnum.SHOW_ALERT, envelope.msg);
      case HttpCodeEnum.ERROR_INTERCEPT:
        if (!request.extra.isQuiet) showToast(envelope.msg);
        request.extra.callback?.(envelope);
        break;
      case HttpCodeEnum.LOGIN_TIME_OUT:
        // Whoever has logged in or out since then is not meant. A school may give the same token again.
        if (token !== accountStore.token || logins !== accountStore.logins) break;
        showToast(envelope.msg);
        accountStore.loginOut(request.extra.clearSchool);
        // Whoever leaves the login page without a login comes to a page that asks again, and would be back there.
        if (!isAtLogin) whenStarted(() => accountStore.goLogin(request.extra.goLoginAction));
        break;
      case HttpCodeEnum.SHOW_ALERT:
        if (!request.extra.isQuiet) showAlert(envelope.msg);
        break;
    }
    throw new Refusal(envelope.code, envelope.msg);
  }

  /** The school may send its words, and the order that stands in the way, as JSON text in the message. */
  private readRefusal({ code, msg }: HttpEnvelope) {
    try {
      const told = JSON.parse(msg);
      return new Refusal(code, String(told.msg ?? msg), Number(told.data?.order_id) || undefined);
    } catch {
      return new Refusal(code, msg);
    }
  }

  /**
   * Whoever is still giving the details that a school collects at the login belongs to no school yet; others have left
   * this one meanwhile, or are about to.
   */
  private noNeedCrossSchoolTip({ input, init }: HttpRequest, { data }: HttpEnvelope): boolean {
    return (
      input.includes('api/app/user/collect') ||
      // Its form also asks for areas, and sends pictures.
      globalRouter.getCurrentRoute()?.name === 'collectUserInfo' ||
      (input.includes('api/app/login') && Boolean(data?.need_collect_data)) ||
      init.headers?.schoolid !== String(globalStore.campusStore.getSchoolId()) ||
      isChoosingSchool()
    );
  }

  private showSchoolTip(msg: string) {
    const { campusStore } = globalStore;
    if (campusStore.isClosedShown) return;
    campusStore.isClosedShown = true;
    const leave = () =>
      leaveClosedSchool().finally(() => {
        campusStore.isClosedShown = false;
      });
    showAlert(msg, 'tip', leave, false);
  }
}
