import { existsSync, readFileSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import { Resvg } from '@resvg/resvg-js';
import { type Context, Hono, type Next } from 'hono';

const ICONS = 'node_modules/@tabler/icons/icons';

export const toPng = (svg: string) =>
  new Resvg(svg, { fitTo: { mode: 'zoom', value: 2 }, font: { loadSystemFonts: false } }).render().asPng();

/** Apps on phones draw no SVG, and name themselves by their network library. */
async function drawForPhones(c: Context, next: Next) {
  await next();
  const isSvg = c.res.headers.get('content-type')?.startsWith('image/svg');
  if (!isSvg || !/CFNetwork|okhttp/.test(c.req.header('user-agent') ?? '')) return;
  c.res = new Response(new Uint8Array(toPng(await c.res.text())), { headers: { 'content-type': 'image/png' } });
  c.res.headers.delete('content-length');
}

/** A school stores another picture under another address. */
async function keep(c: Context, next: Next) {
  await next();
  if (c.res.ok) c.header('cache-control', 'public, max-age=31536000');
}

/** The school's pictures: photographs and covers from demo/pictures, icons as /pictures/icons/filled/home-df1b1b.svg. */
export const pictures = new Hono()
  .use('/pictures/*', keep, drawForPhones)
  .get('/pictures/icons/:kind{outline|filled}/:icon{[a-z0-9-]+-[0-9a-f]{6}\\.svg}', (c) => {
    const { kind, icon } = c.req.param();
    const file = `${ICONS}/${kind}/${icon.slice(0, -11)}.svg`;
    if (!existsSync(file)) return c.notFound();
    const picture = readFileSync(file, 'utf8').replaceAll('currentColor', `#${icon.slice(-10, -4)}`);
    return c.body(picture, 200, { 'content-type': 'image/svg+xml' });
  })
  .get('/pictures/*', serveStatic({ root: 'demo' }), (c) => c.notFound());
