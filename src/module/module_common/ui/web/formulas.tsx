import { askLater } from '@common/helper/failure/tries';
import { getBaseH5Url } from '@common/host/appInfo';
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useReducer, useRef, useState } from 'react';
import { backstage } from './Backstage';
import { sealedPage, withoutMeta } from './sealedPage';
import { WebPage, type WebPageRef } from './WebPage';

const drawingScript = (address: string) => `
MathJax = { options: { enableMenu: false } };
const library = document.createElement('script');
library.nonce = document.currentScript.nonce;
library.src = ${JSON.stringify(address)};
library.onload = () => post('ready');
library.onerror = () => post('failed');
document.head.append(library);
addEventListener('message', async ({ data }) => {
  document.body.innerHTML = '';
  const places = JSON.parse(data).map((formula) => {
    const place = document.body.appendChild(document.createElement('p'));
    place.innerHTML = formula;
    return place;
  });
  await (MathJax.startup || {}).promise;
  // A formula that makes no sense stays as it is.
  await MathJax.typesetPromise().catch(() => undefined);
  const drawings = places.map(({ innerHTML }) => innerHTML);
  const styles = [...document.querySelectorAll('style')].map(({ outerHTML }) => outerHTML).join('');
  post('drawn', { drawings: [styles + drawings[0], ...drawings.slice(1)] });
});`;

interface Request {
  formulas: string[];
  done(drawings: string[]): void;
}

const requests = observable.array<Request>([], { deep: false });

/**
 * Gives the markup of each formula's drawing. One page draws for all texts: the school's script for formulas is larger
 * than the whole app, and a browser would load it anew for every text. Where the script is missing, the answer comes late.
 */
export const drawFormulas = (formulas: string[]) =>
  new Promise<string[]>((done) => {
    requests.push({ formulas: formulas.map(withoutMeta), done });
    start();
  });

function start() {
  if (requests.length > 0 && !backstage.has('formulas')) backstage.set('formulas', <Press />);
}

const Press = observer(() => {
  const page = useRef<WebPageRef>(null);
  const [html] = useState(() => sealedPage({ script: drawingScript(`${getBaseH5Url()}mml-svg.js`) }));
  /** How often the page was ready: one that the phone has ended starts anew, and knows nothing of the request. */
  const [ready, countReady] = useReducer((count: number) => count + 1, 0);
  const request = requests.at(0);
  useEffect(() => {
    if (ready && request) page.current?.post(JSON.stringify(request.formulas));
  }, [ready, request]);

  const receive = (message: string) => {
    const { type, drawings } = JSON.parse(message);
    if (type === 'ready') countReady();
    if (type === 'drawn') requests.shift()?.done(drawings.map(withoutMeta));
    if (type === 'failed') {
      backstage.delete('formulas');
      askLater(start);
    }
  };
  return <WebPage ref={page} title="公式" html={html} onMessage={receive} />;
});
