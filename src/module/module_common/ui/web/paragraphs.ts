const entities: Record<string, string> = {
  nbsp: '\u00a0',
  lt: '<',
  gt: '>',
  amp: '&',
  quot: '"',
  ldquo: '“',
  rdquo: '”',
  lsquo: '‘',
  rsquo: '’',
  hellip: '…',
  mdash: '—',
  middot: '·',
  times: '×',
};

const ENTITY = `(?:#(\\d{1,6})|#x([\\da-f]{1,5})|(${Object.keys(entities).join('|')}));`;
const NEEDS_BROWSER = new RegExp(`<(?!/?p>|br ?/?>)|&(?!${ENTITY})[#\\w]+;`, 'i');

/** Whether a fragment is made of paragraphs and line breaks only. The app draws those itself, at once. */
export const isText = (html: string) => !NEEDS_BROWSER.test(html);

const decode = (text: string) =>
  text.replace(new RegExp(`&${ENTITY}`, 'gi'), (_, decimal, hexadecimal, name) =>
    name ? entities[name.toLowerCase()] : String.fromCodePoint(decimal ?? Number.parseInt(hexadecimal, 16)),
  );

/** What a fragment says, paragraph by paragraph. */
export const paragraphsOf = (html: string) =>
  html
    .replace(/<!--.*?(-->|$)|<(style|script|math)\b.*?(<\/\2>|$)/gis, '')
    .replace(/[ \t\r\n]+/g, ' ')
    .replace(/ ?<br\b[^>]*> ?/gi, '\n')
    .split(/ ?<\/?(?:p|div|section|h\d|ul|ol|li|tr|blockquote)\b[^>]*> ?/i)
    .map((part) => decode(part.replace(/<[^>]*(>|$)/g, '')))
    .filter(Boolean)
    // A break at the end of a paragraph opens no line, but one that stands alone does.
    .map((part) => part.replace(/\n$/, '') || '\u00a0');
