/**
 * Turns a formula in a small part of TeX into a MathML string by recursive descent. The text is
 * split into tokens, which the inner functions consume through one shared position, at. row
 * repeats scripted until its end token, scripted reads an atom with its scripts, and atom calls
 * row again for a group in braces.
 */
const signs: Record<string, string> = { to: '→', sim: '∼', int: '∫', ',': '\u2009' };
const names = ['sin', 'cos', 'ln', 'lim'];

/** MathML, as the school's editor writes it, of a formula in a little of TeX. */
export function formula(text: string) {
  const tokens = text.match(/\\[a-z]+|\\,|\d+|[^\s]/gi) ?? [];
  let at = 0;
  const atom = (): string => {
    const token = tokens[at++] ?? '';
    if (token === '{') {
      const inside = row('}');
      // row stops in front of the closing brace, so it is skipped here.
      at += 1;
      return inside;
    }
    if (token === '\\frac') return `<mfrac>${atom()}${atom()}</mfrac>`;
    if (token.startsWith('\\')) {
      const name = token.slice(1);
      return names.includes(name) ? `<mi>${name}</mi>` : `<mo>${signs[name] ?? name}</mo>`;
    }
    if (/\d/.test(token)) return `<mn>${token}</mn>`;
    return /[a-z]/i.test(token) ? `<mi>${token}</mi>` : `<mo>${token.replace('<', '&lt;').replace('>', '&gt;')}</mo>`;
  };
  const scripted = () => {
    const base = atom();
    const scripts: Record<string, string> = {};
    // Takes scripts in either order: x_1^2 and x^2_1 give the same result.
    while (tokens[at] === '^' || tokens[at] === '_') scripts[tokens[at++]] = atom();
    if (tokens[at] === "'") {
      at += 1;
      scripts['^'] = '<mo>′</mo>';
    }
    const { '^': over, _: under } = scripts;
    if (over && under) return `<msubsup>${base}${under}${over}</msubsup>`;
    if (over) return `<msup>${base}${over}</msup>`;
    // A lower script alone goes beneath its base, as in \lim_{x}.
    return under ? `<munder>${base}${under}</munder>` : base;
  };
  const row = (end?: string) => {
    let inside = '';
    while (at < tokens.length && tokens[at] !== end) inside += scripted();
    return `<mrow>${inside}</mrow>`;
  };
  return `<math xmlns="http://www.w3.org/1998/Math/MathML">${row()}</math>`;
}
