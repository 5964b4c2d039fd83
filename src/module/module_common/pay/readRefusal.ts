import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { checkEmpty } from '@common/helper/checkEmpty';
import type { HttpEnvelope } from '@common/network/HttpResponse';

/**
 * Why the school takes no such order, with the order of the user's that stands in its way, if any. It sends both as JSON
 * text in the message. Nothing for a reply that is no refusal.
 */
export function readRefusal(reply: unknown): { msg: string; order_id?: number } | undefined {
  const { code, msg = '' } = (reply ?? {}) as { code?: number; msg?: string };
  if (code !== HttpCodeEnum.ERROR_NOT_INTERCEPT) return undefined;
  try {
    const refusal = JSON.parse(msg);
    return { msg: String(refusal.msg ?? msg), order_id: Number(refusal.data?.order_id) || undefined };
  } catch {
    return { msg };
  }
}

/** The reply, which fails if the school has refused. */
export function accepted<Reply>(reply: Reply | HttpEnvelope): Reply {
  const refusal = readRefusal(reply);
  if (refusal) throw { code: HttpCodeEnum.ERROR_NOT_INTERCEPT, ...refusal };
  // A school that has just closed answers nothing, and its alert has told the user.
  if (globalStore.campusStore.isClosed && checkEmpty(reply)) {
    throw { code: HttpCodeEnum.SHOW_ALERT, msg: '校区已关闭' };
  }
  return reply as Reply;
}
