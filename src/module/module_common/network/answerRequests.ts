/** By path, where a "*" at the end stands for any rest. */
export type Answers = Record<string, { code?: number; msg?: string; data?: unknown }>;

export interface SentRequest {
  path: string;
  /** With the query, as it was sent. */
  address: string;
  headers: Record<string, string>;
  body?: any;
}

/**
 * For tests: a school that notes what it is asked and gives these answers, which may change at any time. A path without
 * one cannot be reached.
 */
export function answerRequests(answers: Answers) {
  const sent: SentRequest[] = [];
  const fits = (path: string) => (wanted: string) =>
    wanted.endsWith('*') ? path.startsWith(wanted.slice(0, -1)) : path === wanted;
  // The requests' own lines.
  jest.spyOn(console, 'log').mockImplementation();
  globalThis.fetch = async (url, { headers, body }: RequestInit = {}) => {
    const address = String(url).replace(/^\w+:\/\/[^/]+\//, '');
    const path = address.replace(/\?.*/, '');
    sent.push({ path, address, headers: headers as SentRequest['headers'], body: body && JSON.parse(String(body)) });
    const known = Object.keys(answers).find(fits(path));
    if (known === undefined) throw new Error('fetch failed: no line');
    return Response.json({ code: 200, msg: '', ...answers[known] });
  };
  return sent;
}
