import { type ServerType, serve } from '@hono/node-server';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { preview } from './preview';
import { school } from './school';

/** One address for everything: the school, the phone preview, and the app as it is built or developed. */
export const site = (app: Hono) =>
  new Hono()
    .use('/api/*', compress())
    .use('/pictures/*', compress())
    .route('/', school)
    .route('/', preview)
    .route('/', app);

/** Resolves once the address answers. Others on the network see it only when asked for: it tells what users have typed. */
export const listen = (port: number, fetch: Hono['fetch']) =>
  new Promise<ServerType>((resolve, reject) => {
    const server = serve({ fetch, port, hostname: process.env.HOST || '127.0.0.1' }, () => resolve(server));
    server.on('error', reject);
  });
