import { createHash } from 'node:crypto';
import {
  cpSync,
  existsSync,
  promises as files,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { Problem, tool } from './tool';

const SOURCES = ['src', 'public', 'index.ts', 'app.json', 'babel.config.js', 'metro.config.js', 'package-lock.json'];

function filesIn(entry: string): string[] {
  if (statSync(entry).isFile()) return [entry];
  return readdirSync(entry).flatMap((name) => filesIn(join(entry, name)));
}

/** Changes whenever a new build would come out differently. */
function fingerprint() {
  const hash = createHash('sha256');
  for (const file of SOURCES.flatMap(filesIn).filter((name) => !name.includes('.test.'))) {
    hash.update(file).update(readFileSync(file));
  }
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
}

/** Without questions, neither to whoever started it nor to the internet. */
export const expo = (command: string) =>
  tool(`npx expo ${command}`, { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' });

export const bundle = (platforms: string, folder: string) => expo(`export ${platforms} --output-dir ${folder}`);

/** Compresses once, so that no request waits for it. */
async function compress(folder: string) {
  const pack = async (file: string) => {
    const content = readFileSync(file);
    await files.writeFile(`${file}.br`, await promisify(brotliCompress)(content));
    await files.writeFile(`${file}.gz`, await promisify(gzip)(content, { level: 9 }));
  };
  await Promise.all(
    filesIn(folder)
      .filter((file) => /\.(js|css|json|svg|ttf)$/.test(file))
      .map(pack),
  );
}

const DAY = 24 * 3600 * 1000;

/** Brings build/web up to date with the sources. */
export async function buildWeb() {
  const folder = 'build/web';
  const mark = fingerprint();
  if (existsSync(`${folder}/.sources`) && readFileSync(`${folder}/.sources`, 'utf8') === mark) return;
  console.log('Building the app (about ten seconds) …');
  const fresh = `build/web-${process.pid}`;
  try {
    const { ok, output } = await bundle('--platform web', fresh);
    if (!ok) throw new Problem('The app could not be built: see above.', output);
    // Browsers ask for a picture without its scale.
    for (const file of filesIn(fresh)) renameSync(file, file.replace('@3x.', '.'));
    await compress(fresh);
    // The files of earlier builds stay for a day: pages that are open still load their parts from them.
    cpSync(fresh, folder, { recursive: true });
    for (const file of filesIn(folder)) if (statSync(file).mtimeMs < Date.now() - DAY) rmSync(file);
    writeFileSync(`${folder}/.sources`, mark);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
}
