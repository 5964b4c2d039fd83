/*
 * Builds a bytecode bundle for each of PHONES, one after another, and gives the size of its file.
 * One failed build ends the measurement with that build's output, and no sizes are given.
 */
import { statSync } from 'node:fs';
import type { Measured } from '../bench';
import { bundleFor, PHONES } from '../phones';
import { Problem } from '../tool';

export default async function phoneBundles() {
  const bundles: Measured[] = [];
  for (const phone of PHONES) {
    const { ok, output, file } = await bundleFor(phone, '--bytecode');
    if (!ok) throw new Problem('The phone builds do not compile: see above.', output);
    bundles.push({ name: `Bundle for ${phone}`, value: statSync(file).size / 1024, unit: 'KB' });
  }
  return bundles;
}
