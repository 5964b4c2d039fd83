import { isWebAddress } from '@common/helper/link/openLink';
import { RichText } from '@common/ui';
import { useMemo } from 'react';

/** In the app's own origin it could read the login, and browsers show nothing insecure within a secure page. */
function canEmbed(address: string) {
  const { origin, protocol } = new URL(address);
  return origin !== window.location.origin && (protocol === 'https:' || window.location.protocol === 'http:');
}

function linkTo(address: string) {
  const link = Object.assign(document.createElement('a'), { href: address, textContent: '打开嵌入的内容' });
  return isWebAddress(address) ? link : '';
}

const isVisible = (text: HTMLElement) => text.textContent.trim() || text.querySelector('img, video, audio, input, hr');

/** The texts and frames of a page, one after the other. A text cannot hold a frame: it is sealed, and so would that be. */
function partsOf(html: string) {
  const page = new DOMParser().parseFromString(html, 'text/html');
  for (const other of page.querySelectorAll<HTMLEmbedElement | HTMLObjectElement>('embed, object')) {
    other.replaceWith(linkTo('data' in other ? other.data : other.src));
  }
  const looks = Array.from(page.querySelectorAll('style'), (look) => {
    look.remove();
    return look.outerHTML;
  }).join('');
  const parts: (string | HTMLIFrameElement)[] = [];
  const addText = (text: HTMLElement) => isVisible(text) && parts.push(looks + text.innerHTML);
  for (const frame of page.querySelectorAll('iframe')) {
    if (!isWebAddress(frame.src) || !canEmbed(frame.src)) frame.replaceWith(linkTo(frame.src));
    else {
      const before = page.createRange();
      before.setStart(page.body, 0);
      before.setEndBefore(frame);
      const text = page.createElement('div');
      text.append(before.extractContents());
      addText(text);
      frame.remove();
      parts.push(frame);
    }
  }
  addText(page.body);
  return parts;
}

/** In points; nothing where it follows the page. */
function lengthOf(frame: HTMLIFrameElement, side: 'width' | 'height') {
  const [, points] = /^(\d+)(px)?$/.exec(frame.style[side] || frame[side]) ?? [];
  return Number(points) || undefined;
}

/** A film, a map or a form of another site: it has its own origin, and leads nobody away from the app. */
function Embedded({ frame }: { frame: HTMLIFrameElement }) {
  const [width, height] = [lengthOf(frame, 'width'), lengthOf(frame, 'height')];
  return (
    <iframe
      title={frame.title || '嵌入的内容'}
      src={frame.src}
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox"
      allow="fullscreen; encrypted-media; picture-in-picture"
      style={{
        display: 'block',
        margin: '0 auto',
        border: 0,
        width: width ?? '100%',
        maxWidth: '100%',
        ...(height && !width ? { height } : { aspectRatio: width && height ? width / height : 16 / 9 }),
      }}
    />
  );
}

/** A page that the school has written, with what it embeds. */
export function WrittenPage({ html }: { id: number; html: string }) {
  const parts = useMemo(() => partsOf(html), [html]);
  return parts.map((part, index) =>
    typeof part === 'string' ? <RichText key={index} sendsForms nodes={part} /> : <Embedded key={index} frame={part} />,
  );
}
