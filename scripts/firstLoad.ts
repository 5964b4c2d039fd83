import { readFileSync, statSync, writeFileSync } from 'node:fs';
import { bundle } from './build';
import { type Outcome, Problem } from './tool';

/** Kilobytes of packed code that a new visitor waits for: a phone on a bad line takes almost two seconds for so many. */
export const FIRST_LOAD_LIMIT = 330;

const NOTED = 'scripts/firstLoad.json';

/** Without the code that several features share: it comes later. */
const scriptsOf = (build: string) =>
  Array.from(
    readFileSync(`${build}/index.html`, 'utf8').matchAll(/<script src="(\/_expo(?!\S*__common)[^"]+)"/g),
    ([, file]) => build + file,
  );

export const firstLoadOf = (build: string) =>
  scriptsOf(build).reduce((sum, file) => sum + statSync(`${file}.gz`).size, 0) / 1024;

/** Our folders and the libraries, with the kilobytes that each has in the first load before it is packed. */
async function parts() {
  const build = 'build/parts';
  const { ok, output } = await bundle('--platform web --source-maps', build);
  if (!ok) throw new Problem('The app could not be built: see above.', output);
  const sizes: Record<string, number> = {};
  for (const file of scriptsOf(build)) {
    const modules = readFileSync(file, 'utf8').split(/^(?=__d\()/m);
    // In the same order.
    const names: string[] = JSON.parse(readFileSync(`${file}.map`, 'utf8')).sources;
    for (const [index, code] of modules.slice(-names.length).entries()) {
      const [part] = /(?<=node_modules\/)(@[^/]+\/)?[^/]+(?!.*node_modules)|module_\w+\/\w+/.exec(names[index]) ?? [
        'others',
      ];
      sizes[part] = (sizes[part] ?? 0) + code.length / 1024;
    }
  }
  return sizes;
}

/** Keeps the parts of today's first load, so that later it can be told which of them grew. */
export async function noteFirstLoad() {
  const sizes = Object.entries(await parts()).map(([name, size]) => [name, Math.round(size)] as const);
  writeFileSync(NOTED, `${JSON.stringify(Object.fromEntries(sizes.filter(([, size]) => size).sort()), null, 2)}\n`);
}

async function whatGrew() {
  const noted: Record<string, number> = JSON.parse(readFileSync(NOTED, 'utf8'));
  const growth = Object.entries(await parts()).map(([name, size]) => ({ name, more: size - (noted[name] ?? 0) }));
  return growth
    .filter(({ more }) => more > 1)
    .sort((a, b) => b.more - a.more)
    .map(({ name, more }) => `  ${name}: ${Math.round(more)} KB more before packing\n`);
}

/** Fails when the first load has become too large, and names what grew. */
export async function checkFirstLoad(): Promise<Outcome> {
  const size = Math.round(firstLoadOf('build/web'));
  if (size <= FIRST_LOAD_LIMIT) return { ok: true, output: '' };
  const lines = (await whatGrew()).join('');
  return { ok: false, output: `The first load has ${size} KB instead of ${FIRST_LOAD_LIMIT}. What grew:\n${lines}` };
}
