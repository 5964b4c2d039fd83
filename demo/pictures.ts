import { existsSync, readFileSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

const ICONS = 'node_modules/@tabler/icons/icons';

/** The school's pictures: photographs and covers from demo/pictures, icons as /pictures/icons/filled/home-df1b1b.svg. */
export const pictures = new Hono()
  .get('/pictures/icons/:kind{outline|filled}/:icon{[a-z0-9-]+-[0-9a-f]{6}\\.svg}', (c) => {
    const { kind, icon } = c.req.param();
    const file = `${ICONS}/${kind}/${icon.slice(0, -11)}.svg`;
    if (!existsSync(file)) return c.notFound();
    const picture = readFileSync(file, 'utf8').replaceAll('currentColor', `#${icon.slice(-10, -4)}`);
    return c.body(picture, 200, { 'content-type': 'image/svg+xml' });
  })
  .get('/pictures/*', serveStatic({ root: 'demo' }), (c) => c.notFound());
