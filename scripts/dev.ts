import { spawn } from 'node:child_process';
import { readdirSync, statSync, watch } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { join } from 'node:path';
import type { Duplex } from 'node:stream';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';
import { listen } from '../demo/server';

async function findFreePort() {
  const probe = await listen(0, () => new Response());
  const { port } = probe.address() as AddressInfo;
  await new Promise((resolve) => probe.close(resolve));
  return port;
}

/** Starts the bundler, which only this machine can reach; it ends with this process. */
function startBundler(port: number) {
  const command = ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(port)];
  const bundler = spawn(process.execPath, command, {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Its own address serves the app without a school.
  bundler.stdout.on('data', (text) => process.stdout.write(String(text).replace(/^Waiting on .*\n/m, '')));
  process.on('exit', () => bundler.kill());
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
  bundler.on('exit', () => {
    console.error('✗ The bundler has stopped: see above.');
    process.exit(1);
  });
  return new Promise((resolve) => {
    bundler.stdout.on('data', (text) => String(text).includes('Waiting on') && resolve(port));
  });
}

/** The demo school as its files now say; it starts anew whenever one of them is saved. */
function reloadingSite(app: Hono): Hono['fetch'] {
  const load = () => require('../demo/server').site(app) as Hono;
  let site = load();
  const reload = () => {
    // Also what the school takes from the app, such as the kinds of questions.
    for (const file of Object.keys(require.cache)) if (!/[\\/]node_modules[\\/]/.test(file)) delete require.cache[file];
    try {
      site = load();
    } catch (error) {
      console.error(error);
    }
  };
  // Watched as one tree, Node 20 loses sight of each file that Git or an editor replaces.
  for (const name of ['', ...readdirSync('demo', { recursive: true, encoding: 'utf8' })]) {
    const path = join('demo', name);
    if (statSync(path).isDirectory()) watch(path, reload);
  }
  return (...request) => site.fetch(...request);
}

export default async function dev() {
  const port = Number(process.env.PORT || 8080);
  const bundler = await findFreePort();
  const app = new Hono().all('*', (c) => {
    const address = new URL(c.req.url);
    address.host = `localhost:${bundler}`;
    return proxy(address, { ...c.req, headers: { ...c.req.header(), origin: undefined } });
  });
  const server = await listen(port, reloadingSite(app));
  // Changed code arrives over web sockets.
  server.on('upgrade', ({ url, rawHeaders }: IncomingMessage, socket: Duplex, head: Buffer) => {
    const target = connect(bundler, 'localhost', () => {
      const headers = rawHeaders.map((text, index) => (index % 2 ? `${text}\r\n` : `${text}: `)).join('');
      target.write(`GET ${url} HTTP/1.1\r\n${headers}\r\n`);
      target.write(head);
      socket.pipe(target).pipe(socket);
    });
    target.on('error', () => socket.destroy());
    socket.on('error', () => target.destroy());
  });
  await startBundler(bundler);
  console.log(`The school's app runs at http://localhost:${port} and follows your changes`);
}
