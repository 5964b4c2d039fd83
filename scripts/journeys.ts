import { readdirSync } from 'node:fs';
import { run } from 'node:test';
import { buildWeb } from './build';
import { Problem } from './tool';

/** Runs the journeys whose file names contain one of the given words; without words, all of them. */
export async function runJourneys(words: string[] = []) {
  await buildWeb();
  const files = readdirSync('journeys').filter(
    (file) => file.endsWith('.journey.ts') && (!words.length || words.some((word) => file.includes(word))),
  );
  if (!files.length) throw new Problem(`No file of journeys/ is named like "${words.join('" or "')}".`);
  // The longest first, or everything waits for it in the end.
  files.sort((a, b) => Number(b.startsWith('sweep')) - Number(a.startsWith('sweep')));
  // Each file runs in a process of its own, with a school of its own.
  process.env.NODE_OPTIONS = '--require tsx/cjs';
  const result = { passed: 0, failed: 0, output: '' };
  const journeys = run({ files: files.map((file) => `journeys/${file}`), concurrency: 4 });
  journeys.on('test:pass', () => {
    result.passed += 1;
  });
  journeys.on('test:fail', ({ name, details: { error } }) => {
    result.failed += 1;
    result.output += `✗ ${name}\n${(error.cause as Error)?.stack ?? error}\n`;
  });
  journeys.on('test:stderr', ({ message }) => console.log(message.trim()));
  for await (const _ of journeys);
  return result;
}

export default async function journeys() {
  const { passed, failed, output } = await runJourneys(process.argv.slice(3));
  console.log(`${output}${passed} passed, ${failed} failed`);
  process.exitCode = failed && 1;
}
