import { readFileSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono, type Next } from 'hono';
import { compress } from 'hono/compress';
import { getCookie, setCookie } from 'hono/cookie';

/** Every page starts with the frame, and with the phone's host while a phone is chosen. */
async function addScripts(c: Context, next: Next) {
  await next();
  if (!c.res.headers.get('content-type')?.includes('text/html')) return;
  const phone = getCookie(c, 'phone');
  const scripts = ['video', 'downloads', 'keyboard', 'fetch', 'clock', 'host'].map(
    (name) => `<script src="/demo/host/${name}.js" data-phone="${phone}"></script>`,
  );
  const host = phone ? scripts.join('') : '';
  // Inside the page, for it decides whether there is anything to draw.
  const frame = `<script>${readFileSync('demo/host/frame.js', 'utf8')}</script>`;
  const page = await c.res.text();
  c.res = new Response(
    page.replace('<head>', () => `<head>${frame}${host}`),
    c.res,
  );
  c.res.headers.delete('content-length');
}

/** The phone preview, and what else stands in for the world outside the school. */
export const preview = new Hono()
  .get('/phone/:name{ios|android|off}', (c) => {
    const name = c.req.param('name');
    setCookie(c, 'phone', name, { maxAge: name === 'off' ? 0 : undefined });
    return c.redirect('/');
  })
  // WeChat's user agrees at once; QQ knows one user.
  .get('/demo/wechat/connect/oauth2/authorize', (c) => {
    const { redirect_uri, state } = c.req.query();
    return c.redirect(`${redirect_uri}?code=demo&state=${state}`);
  })
  .get('/demo/qq/oauth2.0/me', (c) => c.text('callback( {"openid":"demo-qq","unionid":"UID_demo"} );'))
  // The school's web address offers the script that draws formulas.
  .get('/mml-svg.js', compress(), serveStatic({ path: 'node_modules/mathjax/es5/mml-svg.js' }))
  .get('/demo/chat', serveStatic({ path: 'demo/chat.html' }))
  .get('/demo/:file{.+\\.(js|svg)}', serveStatic({ root: '.' }))
  .use(addScripts);
