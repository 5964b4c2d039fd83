import { serveSchool } from '../demo/server';
import { buildWeb } from './build';

export default async function start() {
  const port = Number(process.env.PORT ?? 8080);
  await buildWeb();
  await serveSchool(port);
  console.log(`The school's app runs at http://localhost:${port}`);
}
