import { readFileSync } from 'node:fs';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { school } from './school';

const site = new Hono()
  .route('/', school)
  .use(
    '*',
    serveStatic({
      root: 'build/web',
      index: '-',
      precompressed: true,
      // The names of these files change with their content.
      onFound: (_file, c) => c.header('cache-control', 'public, max-age=31536000, immutable'),
    }),
  )
  .get('*', (c) => {
    c.header('cache-control', 'no-cache');
    return c.html(readFileSync('build/web/index.html', 'utf8'));
  });

/** Serves the app and its demo school on one port; resolves once it answers. */
export function serveSchool(port: number) {
  return new Promise((resolve, reject) => {
    const server = serve({ fetch: site.fetch, port }, () => resolve(server));
    server.on('error', reject);
  });
}
