import { randomInt, randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { fail, ok, seed } from '../kit';

const captchas = seed(() => ({ texts: {} as Record<string, string> }));

function draw(text: string) {
  const digits = [...text].map((digit, index) => {
    const [x, y, turn] = [18 + index * 27, 27 + randomInt(-3, 4), randomInt(-20, 21)];
    return `<text x="${x}" y="${y}" transform="rotate(${turn} ${x} ${y})">${digit}</text>`;
  });
  const line = `<path d="M4 ${randomInt(8, 30)}Q60 ${randomInt(0, 36)} 122 ${randomInt(8, 30)}" stroke="#7a9" fill="none"/>`;
  const style = 'font-family="sans-serif" font-size="25" font-weight="bold" fill="#356"';
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="126" height="36" ${style}><rect width="126" height="36" fill="#eef4f2"/>${line}${digits.join('')}</svg>`;
  return `data:image/svg+xml;base64,${btoa(picture)}`;
}

/** Uses a captcha up, or refuses the request. */
export function takeCaptcha({ key = '', captcha = '' }) {
  const text = captchas.texts[key];
  delete captchas.texts[key];
  if (!text || text !== captcha) throw new HTTPException(200, { res: fail(201, '图形验证码错误，请重新输入') });
}

export const captcha = new Hono()
  .get('/api/app/captcha', () => {
    const key = randomUUID();
    captchas.texts[key] = String(randomInt(1000, 10_000));
    return ok({ img: draw(captchas.texts[key]), key });
  })
  // What a test would have to read from the picture.
  .get('/demo/captcha', (c) => c.json({ text: captchas.texts[c.req.query('key') ?? ''] }));
