import { HttpCodeEnum } from '@common/enum/CommonEnums';
import type { HttpEnvelope } from './HttpResponse';

/** The school does not do what it was asked, and says why. */
export interface Refusal {
  code: HttpCodeEnum;
  msg: string;
  /** The order of the user's that stands in the way. */
  order_id?: number;
}

/** The school may send both as JSON text in the message. */
export function readRefusal({ code, msg }: HttpEnvelope): Refusal {
  try {
    const refusal = JSON.parse(msg);
    return { code, msg: String(refusal.msg ?? msg), order_id: Number(refusal.data?.order_id) || undefined };
  } catch {
    return { code, msg };
  }
}

export const isRefusal = (reply: unknown): reply is Refusal =>
  (reply as Partial<Refusal> | null | undefined)?.code === HttpCodeEnum.ERROR_NOT_INTERCEPT;

/** A refusal is a failure, but those who know what this one means get it like a reply. */
export const orRefusal = <Reply>(request: Promise<Reply>): Promise<Reply | Refusal> =>
  request.catch((failure) => {
    if (isRefusal(failure)) return failure;
    throw failure;
  });
