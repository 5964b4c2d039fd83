/*
 * Makes four-digit captchas, sends each as a picture with a random key, and keeps the text under
 * that key until takeCaptcha checks it. Callers must hand back the key together with what was
 * typed.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { fail, ok, seed } from '../kit';
import { toPng } from '../pictures';

const captchas = seed(() => ({ texts: {} as Record<string, string> }));

/** The strokes of each digit, 10 wide and 18 high: the machine may have no fonts. */
const DIGITS = [
  'M0 0h10v18h-10z',
  'M1 4l4-4v18',
  'M0 0h10v9h-10v9h10',
  'M0 0h10v18h-10M2 9h8',
  'M8 18v-18l-8 12h11',
  'M10 0h-10v9h10v9h-10',
  'M10 0h-10v18h10v-9h-10',
  'M0 0h10l-6 18',
  'M0 0h10v18h-10zM0 9h10',
  'M0 18h10v-18h-10v9h10',
];

/**
 * Digits stand 27 apart from x = 18, so the fourth begins at 99 of 126. randomInt leaves out its
 * upper bound: y is 6 to 12, and a digit turns by up to 20 degrees about its middle.
 */
function draw(text: string) {
  const digits = [...text].map((digit, index) => {
    const [x, y, turn] = [18 + index * 27, 9 + randomInt(-3, 4), randomInt(-20, 21)];
    return `<path d="${DIGITS[Number(digit)]}" transform="translate(${x} ${y}) rotate(${turn} 5 9)"/>`;
  });
  const line = `<path d="M4 ${randomInt(8, 30)}Q60 ${randomInt(0, 36)} 122 ${randomInt(8, 30)}" stroke="#7a9" stroke-width="1"/>`;
  const style = 'fill="none" stroke="#356" stroke-width="3" stroke-linejoin="round" stroke-linecap="round"';
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="126" height="36" ${style}><rect width="126" height="36" fill="#eef4f2" stroke="none"/>${line}${digits.join('')}</svg>`;
  return `data:image/png;base64,${toPng(picture).toString('base64')}`;
}

/** Uses a captcha up, or refuses the request. */
export function takeCaptcha({ key = '', captcha = '' }) {
  const text = captchas.texts[key];
  // Deleting before the comparison makes a wrong answer use the captcha up too, so another try
  // needs a new picture.
  delete captchas.texts[key];
  if (!text || text !== captcha) throw new HTTPException(200, { res: fail(201, '图形验证码错误，请重新输入') });
}

export const captcha = new Hono()
  .get('/api/app/captcha', () => {
    const key = randomUUID();
    // The upper bound is left out, so this gives 1000 to 9999, four digits in every case.
    captchas.texts[key] = String(randomInt(1000, 10_000));
    return ok({ img: draw(captchas.texts[key]), key });
  })
  // What a test would have to read from the picture.
  .get('/demo/captcha', (c) => c.json({ text: captchas.texts[c.req.query('key') ?? ''] }));
