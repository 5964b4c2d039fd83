/*
 * Builds the page in which a fragment of HTML is shown, with a style that holds it to the width it
 * is given and a script that talks with the app. The script measures the body once the document is
 * parsed, again as pictures and other parts load or fail, and when the width changes. Formulas go
 * out as markup and come back as drawings, and until then, or until a time limit, no height is
 * told. It calls `post` without defining it, so the page that `sealedPage` makes has to provide
 * that.
 */
import { getWindowHeight, isAndroid } from '@common/style/device';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { sealedPage } from './sealedPage';

/**
 * Tells its height whenever that has changed, and what was pressed. `height` is the one that the app knows. Nothing
 * translates it for old web views: ES2019 is all that it may use.
 */
const script = `
let width = 0;
let formulas = [];
let isWaiting = false;
let timer;
let pause = 25;
const isComing = (picture) => !picture.complete;
// Pictures that wait until somebody is back, and their addresses.
const stopped = new Map();
// On its way to a page that is covered, a picture leaves the line to the page in front.
function stopPictures() {
  for (const picture of [...document.images].filter(isComing)) {
    if (stopped.has(picture)) continue;
    stopped.set(picture, picture.src);
    // What is known of its size stays, and nothing moves.
    const { naturalWidth, naturalHeight } = picture;
    const size = "width='" + naturalWidth + "' height='" + naturalHeight + "'";
    picture.src = "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' " + size + '/%3E';
  }
}
function loadPictures() {
  stopped.forEach((address, picture) => { picture.src = address; });
  stopped.clear();
}
// Whether a finger can move what is in it.
const scrollsAcross = (box) =>
  box.scrollWidth > box.clientWidth + 1 && /auto|scroll/.test(getComputedStyle(box).overflowX);
const scrollsDown = (box) =>
  box.scrollHeight > box.clientHeight + 1 && /auto|scroll/.test(getComputedStyle(box).overflowY);
function measure() {
  const boxes = [document.body, ...document.body.querySelectorAll('*')];
  // Whoever pulls at such a box on Android moves the page around the text: there it shows whole.
  for (const { style } of isAndroid && innerWidth ? boxes.filter(scrollsDown) : [])
    style.cssText += ';height:auto!important;max-height:none!important';
  // With what hangs over its end, and with the bar of a text that is too wide.
  const { scrollHeight, offsetHeight, clientHeight } = document.body;
  const now = innerWidth && scrollHeight + offsetHeight - clientHeight;
  clearTimeout(timer);
  // Browsers are in no hurry to lay out a text in a page that is opening, or below the screen.
  if (now === 0) timer = setTimeout(measure, pause *= 2);
  else if (boxes.some((box) => scrollsAcross(box) || scrollsDown(box))) post('scrolls');
  // A text that was shown before keeps its place until all its pictures are there again.
  const isLoading = document.readyState !== 'complete' || stopped.size || [...document.images].some(isComing);
  if (now === 0 || isWaiting || (isLoading && now < height) || now === height) return;
  width = innerWidth;
  height = now;
  post('setHeight', { height });
}
function stopWaiting() {
  isWaiting = false;
  measure();
}
// The text's own window is as high as the text: a part that wants a share of it would grow with it for ever.
const inScreens = (css) => css.replace(/([\\d.]+)[dls]?vh\\b/gi, (_, share) => share * screenHeight / 100 + 'px');
addEventListener('DOMContentLoaded', () => {
  for (const { style } of document.querySelectorAll('[style*=vh i]')) style.cssText = inScreens(style.cssText);
  for (const sheet of document.querySelectorAll('body style')) sheet.textContent = inScreens(sheet.textContent);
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
// A picture with only a height may be too wide for the text. With a width, it gets lower too.
document.addEventListener('load', ({ target: { naturalWidth, naturalHeight, width, height, style } }) => {
  const whole = height * naturalWidth / naturalHeight;
  if (whole > width + 1) style.width = whole + 'px';
}, true);
// An observer of sizes would tell nothing of texts that are scrolled out of sight.
for (const event of ['load', 'error', 'loadedmetadata', 'toggle']) document.addEventListener(event, measure, true);
addEventListener('load', measure);
addEventListener('message', ({ data }) => {
  const { drawings, isCovered } = JSON.parse(data);
  if (!drawings) return isCovered ? stopPictures() : loadPictures();
  drawings.forEach((drawing, index) => { formulas[index].outerHTML = drawing; });
  stopWaiting();
});
addEventListener('click', (event) => {
  const { href } = event.target.closest('a, area') || {};
  const address = href instanceof SVGAnimatedString ? href.baseVal : href;
  const pictures = [...document.images];
  const index = pictures.indexOf(event.target);
  // Drawings and formulas have links of their own kinds.
  if (event.target.closest('a, area, svg, math')) event.preventDefault();
  if (address) post('link', { href: Object.assign(document.createElement('a'), { href: address }).href });
  else if (index >= 0) post('imgClick', { index: String(index), imgArr: pictures.map(({ src }) => src) });
});
addEventListener('submit', ({ target, submitter }) => {
  target.target = '_blank';
  if (submitter) submitter.removeAttribute('formtarget');
});`;

interface FragmentLook {
  htmlBackgroundColor?: string;
  /**
   * Unless this is set, pictures float to the left and the text runs around them.
   */
  imgIsNotFloat?: boolean;
  /**
   * Changes nothing in the style and is only handed on to `sealedPage`. In a browser, WebPage
   * needs the same value, because its frame allows forms and new windows only then, and the script
   * sends each form's answer to a new window.
   */
  sendsForms?: boolean;
}

/**
 * `height` is written into the page's source, so passing each new height would load the page
 * again; Fragment therefore reads it in a memo that does not depend on it. With 300 known, a
 * measured 120 is held back while pictures load and told afterwards, 420 is told at once, and 300
 * is not told at all. With 0, the first height above it goes out, unless formulas are awaited.
 */
export function fragmentPage(html: string, look: FragmentLook, height = 0) {
  const { htmlBackgroundColor, imgIsNotFloat, sendsForms } = look;
  // An empty colour counts as none. Body, `div` and `p` all get this ground, but a background in
  // an element's own `style` attribute still wins.
  const ground = `background:${htmlBackgroundColor || 'transparent'}`;
  // Set on `p` as well as on the body, so a paragraph does not inherit the size or colour of a box
  // around it. The line height is a bare ratio and follows the scaled size: 14 gives 20, as in
  // FragmentText, and 28 would give 40.
  const text = `font-size:${adapterSize(14)}px;color:rgb(26,26,26)`;
  // The three constants stand before the script because it reads them. `overflow` on `html` makes
  // the body itself scroll sideways, so its bar can be measured: 285 of text under a bar of 15
  // gives 285 + 300 - 285 = 300. The rules for `img` work with the script: a picture of 800 by 200
  // with only a height of 100 is cut to a text width of 300, the script writes a width of 400px,
  // the style then matches, and the height becomes 75.
  return sealedPage({
    script: `let height = ${height}; const screenHeight = ${getWindowHeight()}; const isAndroid = ${isAndroid()};${script}`,
    body: html,
    sendsForms,
    style: `
html{overflow:hidden}
body{position:relative;margin:0;overflow-x:auto;overflow-y:hidden;${text};font-family:system-ui,sans-serif;line-height:${20 / 14};word-break:break-word;${ground}}
body *{min-width:0!important;max-width:100%!important;word-break:break-word!important}
[style*=width]{box-sizing:border-box}
pre,[style*="white-space:pre"],[style*="white-space: pre"]{white-space:pre-wrap!important}
nobr,[nowrap],[style*=nowrap]{white-space:normal!important}
div{${ground}}
p{${text};${ground}}
img{${imgIsNotFloat ? 'vertical-align:middle' : 'float:left'}}
img[width],img[style^=width],img[style*=" width"],img[style*=";width"]{height:auto!important}
video{width:100%;height:auto}
iframe,object,embed{display:none}`,
  });
}
