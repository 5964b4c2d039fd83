import { isWebAddress, openLink } from '@common/helper/link/openLink';
import { Declined, Stopped } from '@common/network/failures';
import { callHostForUser } from './callHost';

const PAID = '支付成功';
const FAILED = '支付失败';
const CANCELLED = '支付取消';

interface AliPayResult {
  resultStatus?: string;
  memo?: string;
}

/** Pays an order text of the server; fails with a text for the user. */
export async function aliPay(order: string): Promise<string> {
  let result: AliPayResult | undefined;
  try {
    result = await callHostForUser<Promise<AliPayResult>>('AliPayModule', 'pay', order, false);
  } catch (error) {
    throw new Declined((error as AliPayResult)?.memo || FAILED);
  }
  if (result?.resultStatus === '9000') return PAID;
  throw new Declined(result?.memo || FAILED);
}

const weChatProblem = (code: unknown) => (Number(code) === -2 ? new Stopped(CANCELLED) : new Declined(FAILED));

/** Pays a payment request of the server, given as JSON text; fails with a text for the user. */
export async function weChatPay(request = ''): Promise<string> {
  const payment = JSON.parse(request);
  let answer: { errCode: number } | undefined;
  try {
    answer = await callHostForUser<Promise<{ errCode: number }>>('WeChat', 'pay', payment);
  } catch (error) {
    throw weChatProblem((error as { code?: unknown })?.code);
  }
  if (answer?.errCode === 0) return PAID;
  throw weChatProblem(answer?.errCode);
}

/**
 * Leads a browser to the page where an order is paid: an address, or a form in HTML. From there a payment leads on to
 * another page, so this one hears only of users who come back without one.
 */
export function openCashier(page: string): Promise<never> {
  const [form] = new DOMParser().parseFromString(page, 'text/html').forms;
  if (!isWebAddress(form?.action ?? page)) return Promise.reject(new Declined(FAILED));
  if (form) document.body.appendChild(form).submit();
  else openLink(page);
  return new Promise((_, reject) =>
    window.addEventListener('pageshow', () => reject(new Stopped(CANCELLED)), { once: true }),
  );
}
