import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { fail, now } from '../kit';
import { configuration } from './configuration';
import { navigation } from './navigation';

/** The school's server, from request to reply. */
export const school = new Hono()
  // Phones and the development server call from another address.
  .use('/api/*', cors({ origin: '*', exposeHeaders: ['date'], maxAge: 600 }))
  .use('/api/*', async (c, next) => {
    await next();
    c.header('date', new Date(now()).toUTCString());
  })
  .route('/', configuration)
  .route('/', navigation)
  .all('/api/*', (c) => {
    console.warn(`The demo school does not know ${c.req.method} ${c.req.path}`);
    return fail(404, '演示学校还没有这项服务');
  });
