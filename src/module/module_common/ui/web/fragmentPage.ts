import { adapterSize } from '@common/style/ScaledStyleSheet';
import { sealedPage } from './sealedPage';

/** Tells its height whenever that has changed, and what was pressed. `height` is the one that the app knows. */
const script = `
let width = 0;
let formulas = [];
let isWaiting = false;
let timer;
let pause = 25;
function measure() {
  const now = innerWidth && document.documentElement.offsetHeight;
  clearTimeout(timer);
  // Browsers are in no hurry to lay out a text in a page that is opening, or below the screen.
  if (now === 0) timer = setTimeout(measure, pause *= 2);
  // A text that was shown before keeps its place until all its pictures are there again.
  const isLoading = document.readyState !== 'complete' && now < height;
  if (now === 0 || isWaiting || isLoading || now === height) return;
  width = innerWidth;
  height = now;
  post('setHeight', { height });
}
function stopWaiting() {
  isWaiting = false;
  measure();
}
addEventListener('DOMContentLoaded', () => {
  formulas = [...document.querySelectorAll('math')];
  if (formulas.length) {
    post('formulas', { formulas: formulas.map(({ outerHTML }) => outerHTML) });
    // Mostly they are drawn at once, and nothing jumps. A text that was shown before has its place, and time.
    isWaiting = true;
    setTimeout(stopWaiting, height ? 5000 : 500);
  }
  measure();
});
// Only the width counts: a text as high as its window would otherwise grow with it for ever.
addEventListener('resize', () => innerWidth !== width && measure());
// An observer of sizes would tell nothing of texts that are scrolled out of sight.
for (const event of ['load', 'error', 'loadedmetadata', 'toggle']) addEventListener(event, measure, true);
addEventListener('message', ({ data }) => {
  JSON.parse(data).forEach((drawing, index) => { formulas[index].outerHTML = drawing; });
  stopWaiting();
});
addEventListener('click', (event) => {
  const link = event.target.closest('a[href], area[href]');
  const pictures = [...document.images];
  const index = pictures.indexOf(event.target);
  if (link) {
    event.preventDefault();
    post('link', { href: link.href });
  } else if (index >= 0) post('imgClick', { index: String(index), imgArr: pictures.map(({ src }) => src) });
});`;

interface FragmentLook {
  htmlBackgroundColor?: string;
  imgIsNotFloat?: boolean;
  sendsForms?: boolean;
}

export function fragmentPage(html: string, look: FragmentLook, height = 0) {
  const { htmlBackgroundColor, imgIsNotFloat, sendsForms } = look;
  const ground = `background:${htmlBackgroundColor || 'transparent'}`;
  const text = `font-size:${adapterSize(14)}px;color:rgb(26,26,26)`;
  return sealedPage({
    script: `let height = ${height};${script}`,
    body: html,
    sendsForms,
    style: `
html{overflow:hidden}
body{margin:0;${text};font-family:system-ui,sans-serif;line-height:${20 / 14};word-break:break-all;${ground}}
body *{max-width:100%!important}
div{${ground}}
p{${text};${ground}}
img{${imgIsNotFloat ? 'vertical-align:middle' : 'float:left'}}
img[width],img[style*=width]{height:auto!important}
video{width:100%;height:auto}
iframe,object,embed{display:none}`,
  });
}
