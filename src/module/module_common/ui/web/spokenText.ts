import { paragraphsOf } from './paragraphs';

/** Keeps together what belongs together. */
const one = (part = '') => (/^(\d+|.?)$/su.test(part) ? part : `(${part})`);

/** How the parts of a formula stand to each other. All others follow each other. */
const forms: Record<string, (...parts: string[]) => string> = {
  mfrac: (above, below) => `${one(above)}/${one(below)}`,
  msqrt: (...inside) => `√${one(inside.join(''))}`,
  mroot: (inside, degree) => `${one(degree)}√${one(inside)}`,
  msup: (base, above) => one(base) + (/^['′″]/.test(above) ? above : `^${one(above)}`),
  msub: (base, below) => `${base}_${one(below)}`,
  msubsup: (base, below, above) => `${base}_${one(below)}^${one(above)}`,
  // The other is the same formula in another language.
  semantics: (formula) => formula,
};
Object.assign(forms, { mover: forms.msup, munder: forms.msub, munderover: forms.msubsup });

/** A formula in one line, from its innermost parts outwards. Lines mark where parts end meanwhile. */
function inLine(formula: string): string {
  const text = formula.replace(/<(\w+)[^>]*>([^<]*)<\/\1>/g, (_, name, inside: string) => {
    const parts = inside.split('\n').filter((part) => part.trim());
    return `\n${forms[name]?.(...parts) ?? parts.join('')}\n`;
  });
  return text === formula ? text.replaceAll('\n', '') : inLine(text);
}

const describe = (picture: string) =>
  ['data-latex', 'alt'].map((name) => new RegExp(`\\s${name}=(["'])(.*?)\\1`, 'is').exec(picture)?.[2]).find(Boolean) ??
  '';

/** What a fragment says to those who do not see it, its formulas and the descriptions of its pictures included. */
export const spokenText = (html: string) =>
  paragraphsOf(
    html
      .replace(/<math\b.*?<\/math>/gis, (formula) => inLine(formula.replace(/\s+|<[^>]*\/>/g, ' ')))
      .replace(/<img\b[^>]*>/gi, (picture) => describe(picture).replaceAll('<', '&lt;')),
  )
    .join(' ')
    .trim();
