import { readdirSync, statSync } from 'node:fs';
import type { Measured } from '../bench';
import { bundle } from '../build';
import { Problem } from '../tool';

export default async function phoneBundles(): Promise<Measured[]> {
  const { ok, output } = await bundle('--platform ios --platform android', 'build/phone');
  if (!ok) throw new Problem('The phone builds do not compile: see above.', output);
  return ['android', 'ios'].map((platform) => {
    const folder = `build/phone/_expo/static/js/${platform}`;
    const bytes = readdirSync(folder).reduce((sum, file) => sum + statSync(`${folder}/${file}`).size, 0);
    return { name: `Bundle for ${platform}`, value: bytes / 1024, unit: 'KB' };
  });
}
