/*
 * Builds the web app, then serves it on the port in `PORT`, or on 8080 when that is unset or
 * empty.
 */
import { builtApp } from '../demo/builtApp';
import { listen, site } from '../demo/server';
import { buildWeb } from './build';

export default async function start() {
  const port = Number(process.env.PORT || 8080);
  await buildWeb();
  await listen(port, site(builtApp()).fetch);
  console.log(`The school's app runs at http://localhost:${port}`);
}
