import { Declined, NoAnswer, Stopped } from './failures';
import type { HttpRequest } from './HttpRequest';

/** A large file may take its time, as long as some of it gets through. */
const PATIENCE = 30_000;

/** Sends a form. Unlike `fetch` it tells how much has left, and phones read the files piece by piece. */
export const upload = ({ input, init, extra }: HttpRequest) =>
  new Promise<Response>((resolve, reject) => {
    const request = new XMLHttpRequest();
    let isWhole = false;
    let timer: ReturnType<typeof setTimeout>;
    const waitOn = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        reject(new NoAnswer('an upload got no answer', 'silence'));
        request.abort();
      }, PATIENCE);
    };
    request.upload.onprogress = ({ loaded, total }) => {
      waitOn();
      extra.onProgress?.(loaded / total);
    };
    // Phones keep the status of a reply that breaks off, and put the reason in place of the words.
    request.onload = () => {
      isWhole = true;
    };
    request.onloadend = () => {
      clearTimeout(timer);
      const { status, responseText } = request;
      // Where the way to the school takes no file of this size, its reply is not the school's.
      if (status === 413) reject(new Declined('文件太大了，请换一个小一点的'));
      else if (extra.signal?.aborted) reject(new Stopped('the upload was given up'));
      else if (!isWhole) reject(new NoAnswer('an upload was cut off', 'no line'));
      else resolve(new Response(responseText, { status, headers: { date: request.getResponseHeader('date') ?? '' } }));
    };
    request.open(init.method ?? 'POST', input);
    for (const [name, value] of Object.entries(init.headers ?? {})) request.setRequestHeader(name, value);
    extra.signal?.addEventListener('abort', () => request.abort());
    waitOn();
    request.send(init.body);
  });
