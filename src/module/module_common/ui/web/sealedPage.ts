import { Guid } from '@common/helper/value/Guid';
import { getBaseH5Url } from '@common/host/appInfo';

const POLICY =
  "default-src 'none'; style-src 'unsafe-inline'; img-src * data: blob:; media-src * data: blob:; font-src * data:;";

/**
 * Sends a record to the app: to the page around, or to the phone. Android gives all frames a way to the phone, also those of a
 * page that the phone app shows.
 */
const POST = `
function post(type, fields) {
  const message = JSON.stringify({ type, ...fields });
  if (parent === window) ReactNativeWebView.postMessage(message);
  else parent.postMessage(message, '*');
}`;

/** Without what leads a page elsewhere by itself. Markup that was read and written again can hold it anew. */
export const withoutMeta = (html: string) => html.replace(/<(?=meta\b)/gi, '<x-');

interface Page {
  script: string;
  style?: string;
  /** Whatever it holds, it runs nothing. It may end anywhere, so it comes last. */
  body?: string;
  /** Else nothing leaves it. */
  sendsForms?: boolean;
}

/** A page of its own around what came from outside. Only the given script runs in it. */
export function sealedPage({ script, style = '', body = '', sendsForms }: Page) {
  const nonce = Guid.NewGuid().ToString('N');
  return `<!doctype html><html lang="zh-CN"><head><meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${POLICY} form-action ${sendsForms ? 'http: https:' : "'none'"}; script-src 'nonce-${nonce}'">
<meta name="viewport" content="width=device-width,initial-scale=1,minimum-scale=1,maximum-scale=1,user-scalable=no">
<base href="${getBaseH5Url()}" target="_blank"><style>${style}</style>
<script nonce="${nonce}">${POST}${script}</script></head><body>${withoutMeta(body)}`;
}
