import { Hono } from 'hono';
import { ok } from '../kit';

/** The settings by group; a group that is not here is answered empty. */
const groups: Record<string, object> = {};

export const configuration = new Hono()
  .get('/api/app/getSchool', () => ok([]))
  .get('/api/app/config/:names', (c) =>
    ok(
      Object.fromEntries(
        c.req
          .param('names')
          .split(',')
          .map((name) => [name, groups[name] ?? {}]),
      ),
    ),
  )
  .get('/api/app/systemSet/available/:name', () => ok({}));
