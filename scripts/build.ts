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
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { join, relative } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { Problem, tool } from './tool';

const CONFIGS = ['app.json', 'babel.config.js', 'metro.config.js', 'art/bringPictures.js', 'package-lock.json'];
const SOURCES = ['src', 'public', 'index.ts', ...CONFIGS];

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
export const expo = (command: string, { folder = '.', ...settings } = {}) =>
  tool(`cd ${folder} && npx expo ${command}`, { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings });

export const bundle = (platforms: string, folder: string, settings = {}) =>
  expo(`export ${platforms} --output-dir ${folder}`, settings);

/** Leaves out what no page uses: six of a hundred bytes, for a build that takes five times as long. */
const FOR_RELEASE = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

/** What several features share: the page only names it, see app/loadSharedCode.ts. */
function delaySharedCode(file: string) {
  const page = readFileSync(file, 'utf8');
  const delayed = page.replace(
    /<script src="([^"]*__common[^"]*)" defer><\/script>/,
    '<link rel="shared-code" href="$1">',
  );
  writeFileSync(file, delayed);
}

const START = /(__r\(\d+\);\s*)+$/;

/** A browser answers nothing while it takes in a file of code: three small ones hold up nobody. */
const FILES = 3;

function split(code: string) {
  const files = Array.from({ length: FILES }, () => '');
  let length = 0;
  for (const module of code.split(/^(?=__d\()/m)) {
    files[Math.floor((length / code.length) * FILES)] += module;
    length += module.length;
  }
  return files;
}

/**
 * Browsers that know the first line compile the start's code while it arrives, the others piece by piece while it runs.
 * The page itself starts it, in a step of its own: a browser that is asked where it stands would otherwise read all of
 * the code once more.
 */
function startEarly(folder: string) {
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const [script, entry] = /<script src="([^"]+\/index-[^"]+)" defer><\/script>/.exec(page) ?? [];
  if (!script) throw new Error('The page names no code.');
  const code = readFileSync(folder + entry, 'utf8');
  if (code.includes('"paths":{}'))
    throw new Problem('An import() names what several features share, and brings nothing: give it a file of its own.');
  const [start] = START.exec(code) ?? [];
  const scripts = split(code.replace(START, '')).map((part, index) => {
    const file = entry.replace('.js', `-${index}.js`);
    writeFileSync(folder + file, `//# allFunctionsCalledOnLoad\n${part}`);
    return script.replace(entry, file);
  });
  rmSync(folder + entry);
  writeFileSync(
    `${folder}/index.html`,
    page.replace(script, `${scripts.join('')}<script type="module">setTimeout(() => {${start}})</script>`),
  );
}

/** Compresses once, so that no request waits for it. What lies in `config` is the school's, which may change it any time. */
export async function compress(folder: string) {
  const pack = async (file: string) => {
    const content = readFileSync(file);
    await files.writeFile(`${file}.br`, await promisify(brotliCompress)(content));
    await files.writeFile(`${file}.gz`, await promisify(gzip)(content, { level: 9 }));
  };
  await Promise.all(
    filesIn(folder)
      .filter((file) => /\.(js|css|json|svg|ttf)$/.test(file) && !file.startsWith(`${folder}/config/`))
      .map(pack),
  );
}

const DAY = 24 * 3600 * 1000;

/** What was built last: of which sources, and its files. */
export function versionIn(folder: string) {
  const note = `${folder}/.sources`;
  const [sources, ...names] = existsSync(note) ? readFileSync(note, 'utf8').split('\n') : [];
  return { sources, files: names.map((name) => join(folder, name)).filter(existsSync) };
}

/** Pages that are open still load their parts from the version before: it stays for a day after it was replaced. */
function publish(fresh: string, folder: string, sources: string) {
  const now = new Date();
  for (const file of versionIn(folder).files) utimesSync(file, now, now);
  cpSync(fresh, folder, { recursive: true });
  for (const file of filesIn(folder)) if (statSync(file).mtimeMs < now.getTime() - DAY) rmSync(file);
  const names = filesIn(fresh).map((file) => relative(fresh, file));
  writeFileSync(`${folder}/.sources`, [sources, ...names].join('\n'));
}

/** Brings the web build up to date with the sources: quickly, or as small as it can be for those who will use it. */
export async function buildWeb({ forRelease = false, folder = 'build/web' } = {}) {
  const mark = fingerprint();
  const built = versionIn(folder).sources;
  if (built === `${mark} for release` || (built === mark && !forRelease)) return;
  console.log(`Building the app (about ${forRelease ? 'a minute' : 'ten seconds'}) …`);
  const fresh = `${folder}-${process.pid}`;
  try {
    const { ok, output } = await bundle('--platform web', fresh, forRelease ? FOR_RELEASE : {});
    if (!ok) throw new Problem('The app could not be built: see above.', output);
    // Browsers ask for a picture without its scale.
    for (const file of filesIn(fresh)) renameSync(file, file.replace('@3x.', '.'));
    delaySharedCode(`${fresh}/index.html`);
    startEarly(fresh);
    await compress(fresh);
    publish(fresh, folder, forRelease ? `${mark} for release` : mark);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
}

/** The web build that a school puts on its server. */
export default () => buildWeb({ forRelease: true });
