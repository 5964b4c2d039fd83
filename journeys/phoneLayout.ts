import type { Page } from 'playwright-core';
import {
  Align,
  Direction,
  Errata,
  FlexDirection,
  Justify,
  loadYoga,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

// What a view was told of its size and place, by the names that browsers use.
const SIZES = 'width height min-width min-height max-width max-height flex-basis flex-grow flex-shrink'.split(' ');
const WORDS = {
  'flex-direction': FlexDirection,
  'flex-wrap': Wrap,
  'justify-content': Justify,
  'align-content': Align,
  'align-items': Align,
  'align-self': Align,
};
const GAPS = ['column-gap', 'row-gap'];
const EDGES = ['left', 'top', 'right', 'bottom'];
const OF_EDGES = EDGES.flatMap((edge) => [edge, `margin-${edge}`, `padding-${edge}`, `border-${edge}-width`]);
const OTHERS = ['position', 'aspect-ratio', 'overflow-x', 'overflow-y'];
const PROPERTIES = [...SIZES, ...Object.keys(WORDS), ...GAPS, ...OF_EDGES, ...OTHERS];

interface Box {
  /** Its number among the boxes; -1 of the first. */
  parent: number;
  /** What it says or shows; none where only browsers draw it. */
  name: string;
  width: number;
  height: number;
  /** Of a text, and of what only browsers draw: how large it would like to be. */
  content?: { width: number; height: number };
  style: Record<string, string>;
}

/** The boxes that the browser has laid out, each after the one that it stands in. */
function readBoxes(properties: string[]) {
  const views: (HTMLElement | null)[] = [];
  const boxes: Box[] = [];
  for (const view of document.querySelectorAll<HTMLElement>('#root > :first-child, #root > :first-child *')) {
    const parent = views.indexOf(view.parentElement);
    const isInside = parent < 0 ? !boxes.length : !boxes[parent].content;
    const { display } = getComputedStyle(view);
    // Browsers keep the layout of a page that another one covers.
    if (!isInside || display === 'none' || view.style.display === 'none') continue;
    const isOnPhones = view.matches('[class]');
    const isView = isOnPhones && (display === 'flex' || view.localName === 'img');
    const { offsetWidth: width = view.clientWidth, offsetHeight: height = view.clientHeight } = view;
    views.push(view);
    boxes.push({
      parent,
      name: isOnPhones ? view.ariaLabel || view.textContent || view.getAttribute('src') || 'A nameless box' : '',
      width,
      height,
      content: isView ? undefined : { width, height },
      style: {},
    });
  }
  const sheet = document.head.appendChild(document.createElement('style'));
  // On phones a text gives way only where it is told to. A browser tells of a picture's border also where it has none.
  sheet.textContent = ':where([dir=auto]) { flex-shrink: 0 } :where(img) { border-width: 0 }';
  views.forEach((view, index) => {
    const values = (view as any).computedStyleMap();
    for (const property of properties) boxes[index].style[property] = String(values.get(property));
  });
  sheet.textContent =
    '#root [dir] { flex: none !important; width: max-content !important; max-width: none !important }';
  views.forEach((view, index) => {
    const { content } = boxes[index];
    if (content) content.width = view?.offsetWidth ?? content.width;
  });
  sheet.remove();
  return boxes;
}

/** The phones' layout has the same names, but writes "flex-start" as FlexStart. */
const nameOf = (word: string) => word.replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase());

/** What is left to the browser is no number, and left to the phone too. */
const sizeOf = (value: string) => (value.endsWith('%') ? value : Number.parseFloat(value));

/**
 * Lays the preview's page out by the code that phones use, which disagrees with browsers in places, and tells what gets
 * another size. Texts are taken to be as high as in the browser.
 */
export async function findOtherSizes(page: Page) {
  const { Config, Node } = await loadYoga();
  const config = Config.create();
  config.setErrata(Errata.All);
  const boxes = await page.evaluate(readBoxes, PROPERTIES);
  const nodes = boxes.map(({ content, style }) => {
    const node: any = Node.create(config);
    // In browsers `absoluteFill` has a width, for the sake of buttons.
    const { left, right, width, height } = style;
    if ([left, right, width, height].join() === '0px,0px,100%,auto') style.width = 'auto';
    for (const name of SIZES) node[`set${nameOf(name)}`](sizeOf(style[name]));
    for (const [name, words] of Object.entries(WORDS)) {
      const word = (words as any)[nameOf(style[name])];
      if (word !== undefined) node[`set${nameOf(name)}`](word);
    }
    GAPS.forEach((name, gap) => node.setGap(gap, sizeOf(style[name])));
    EDGES.forEach((name, edge) => {
      node.setPosition(edge, sizeOf(style[name]));
      node.setMargin(edge, sizeOf(style[`margin-${name}`]));
      if (content) return;
      node.setPadding(edge, sizeOf(style[`padding-${name}`]));
      node.setBorder(edge, sizeOf(style[`border-${name}-width`]));
    });
    const [across, down] = style['aspect-ratio'].split('/').map(Number);
    node.setAspectRatio(across / down);
    if (style.position === 'absolute') node.setPositionType(PositionType.Absolute);
    if (/auto|scroll/.test(style['overflow-x'] + style['overflow-y'])) node.setOverflow(Overflow.Scroll);
    if (content)
      node.setMeasureFunc((room: number) => ({ ...content, width: Math.min(content.width, room || Infinity) }));
    return node;
  });
  boxes.forEach(({ parent }, index) => nodes[parent]?.insertChild(nodes[index], nodes[parent].getChildCount()));
  nodes[0].calculateLayout(boxes[0].width, boxes[0].height, Direction.LTR);

  const others = new Set<number>();
  const found: string[] = [];
  boxes.forEach(({ parent, name, width, height }, index) => {
    const phone = nodes[index].getComputedLayout();
    if (Math.abs(phone.width - width) <= 2 && Math.abs(phone.height - height) <= 2) return;
    others.add(index);
    // What stands in such a box has another size because of it.
    if (!name || others.has(parent)) return;
    found.push(`"${name.slice(0, 60)}" is ${width} × ${height}, but on a phone ${phone.width} × ${phone.height}`);
  });
  nodes[0].freeRecursive();
  config.free();
  return found;
}
