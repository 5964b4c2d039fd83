import { mkdirSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** A web build; every address that names no file is one of its pages. */
export function builtApp(folder = 'build/web') {
  // The first start comes here before it has built anything, and would be warned of a missing folder.
  mkdirSync(folder, { recursive: true });
  return new Hono()
    .use(
      serveStatic({
        root: folder,
        index: 'none',
        precompressed: true,
        // The names of the bundled files change with their content.
        onFound: (file, c) =>
          c.header('cache-control', /_expo|assets/.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache'),
      }),
    )
    .get('/:bundled{_expo|assets}/*', (c) => c.notFound())
    .get(
      '*',
      serveStatic({
        path: `${folder}/index.html`,
        onFound(_, c) {
          c.header('cache-control', 'no-cache');
          c.header('content-security-policy', "frame-ancestors 'self'");
        },
      }),
    );
}
