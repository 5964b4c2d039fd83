import { readFileSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';

/** Every page starts with the scripts that stand in for a phone. */
function withPreview(page: string, c: Context) {
  const phone = getCookie(c, 'phone');
  const host = phone ? `<script src="/demo/host/host.js" data-phone="${phone}"></script>` : '';
  return page.replace('<head>', `<head><script src="/demo/host/frame.js"></script>${host}`);
}

/** The built app, whatever address is asked for, with a phone's host when the preview is on. */
export const pages = new Hono()
  .get('/phone/:name{ios|android|off}', (c) => {
    const name = c.req.param('name');
    setCookie(c, 'phone', name, { maxAge: name === 'off' ? 0 : undefined });
    return c.redirect('/');
  })
  .get('/demo/chat', serveStatic({ path: 'demo/chat.html' }))
  .get('/demo/:file{.+\\.(js|svg)}', serveStatic({ root: '.' }))
  .get(
    '*',
    serveStatic({
      root: 'build/web',
      index: '-',
      precompressed: true,
      // The names of the built files change with their content.
      onFound: (file, c) =>
        c.header('cache-control', /_expo|assets/.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache'),
    }),
  )
  .get('/:folder{_expo|assets}/*', (c) => c.notFound())
  .get('*', (c) => {
    c.header('cache-control', 'no-cache');
    return c.html(withPreview(readFileSync('build/web/index.html', 'utf8'), c));
  });
