import { rmSync } from 'node:fs';
import { expo } from './build';
import { type Outcome, tool } from './tool';

export const PHONES = ['ios', 'android'];

/** What a school's host loads, made as the README says; only phones read bytecode. */
export async function bundleFor(phone: string, form = '') {
  const folder = `build/phones/${phone}`;
  const file = `${folder}/main.jsbundle`;
  // A picture that the build before has left here would not be missed.
  rmSync(folder, { recursive: true, force: true });
  const options = `--platform ${phone} --dev false --minify false ${form} --entry-file index.ts`;
  return { file, ...(await expo(`export:embed ${options} --bundle-output ${file} --assets-dest ${folder}`)) };
}

/** Fails when the app does not come to the rows of its home page. */
export async function checkPhones(): Promise<Outcome> {
  let output = '';
  for (const phone of PHONES) {
    const { file, ...bundled } = await bundleFor(phone);
    const started = bundled.ok ? await tool(`npx tsx demo/phone.ts ${phone} ${file}`) : bundled;
    if (!started.ok) output += `On ${phone}:\n${started.output}`;
  }
  return { ok: !output, output };
}
