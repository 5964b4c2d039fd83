/*
 * Runs `spokenText` on small pieces of markup and compares the one line that comes out, for
 * paragraphs, formulas and described pictures.
 */
import { formula } from '../../../../../demo/school/practice/formula';
import { spokenText } from './spokenText';

// Brackets appear only around parts longer than one character that are no number: `sin3x` becomes
// `(sin3x)`, while `x` and `10` stay bare.
test.each([
  ['<p>春天来了，</p><p>燕子&nbsp;<b>也</b>来了</p>', '春天来了， 燕子\u00a0也来了'],
  [`等于 ${formula('\\frac{1}{2}')}`, '等于 1/2'],
  [formula('\\lim_{x\\to 0}\\frac{\\sin 3x}{x}<nx^{10}'), 'lim_(x→0)(sin3x)/x<nx^10'],
  [formula("(e^x)'=e^x"), '(e^x)′=e^x'],
  [formula('\\int_0^1 x^{n+1}dx'), '∫_0^1x^(n+1)dx'],
  [
    '<math>\n <semantics>\n <mrow><msqrt><mi>a</mi> <mspace width="1em"/><mi>b</mi></msqrt></mrow>\n <annotation encoding="application/x-tex">\\sqrt{ab}</annotation></semantics></math>',
    '√(ab)',
  ],
  ['<img class="kfformula" alt="公式" src="a.png" data-latex="a<b">', 'a<b'],
  ["<p><img src='a.png' alt='一只猫'></p>", '一只猫'],
  ['<p><img src="a.png"></p>', ''],
])('%s', (html, text) => expect(spokenText(html)).toBe(text));
