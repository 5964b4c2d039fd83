import { serve } from '@hono/node-server';
import { Hono } from 'hono';
import { pages } from './pages';
import { school } from './school';

const site = new Hono().route('/', school).route('/', pages);

/** Serves the app and its demo school on one port; resolves once it answers. */
export function serveSchool(port: number) {
  return new Promise((resolve, reject) => {
    const server = serve({ fetch: site.fetch, port }, () => resolve(server));
    server.on('error', reject);
  });
}
