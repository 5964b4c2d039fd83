import { readdirSync } from 'node:fs';
import { run } from 'node:test';
import { buildWeb } from './build';
import { HALF, Problem } from './tool';

/** Runs the journeys whose file names contain one of the given words; without words, all of them. */
export async function runJourneys(words: string[] = []) {
  await buildWeb();
  const files = readdirSync('journeys').filter(
    (file) => file.endsWith('.journey.ts') && (!words.length || words.some((word) => file.includes(word))),
  );
  if (!files.length) throw new Problem(`No file of journeys/ is named like "${words.join('" or "')}".`);
  // Each file runs in a process of its own, with a school of its own.
  process.env.NODE_OPTIONS = '--require tsx/cjs';
  const result = { passed: 0, failed: 0 };
  const follow = async (part: string[]) => {
    const journeys = run({ files: part.map((file) => `journeys/${file}`), concurrency: HALF });
    journeys.on('test:pass', () => {
      result.passed += 1;
    });
    journeys.on('test:fail', ({ name, details: { error } }) => {
      result.failed += 1;
      console.log(`✗ ${name}\n${(error.cause as Error)?.stack ?? error}`);
    });
    journeys.on('test:stderr', ({ message }) => console.log(message.trim()));
    for await (const _ of journeys);
  };
  // Files are told of in their order: behind the sweep, which takes longest, a failure would be heard of minutes late.
  const isSweep = (file: string) => file.startsWith('sweep');
  await Promise.all([follow(files.filter(isSweep)), follow(files.filter((file) => !isSweep(file)))]);
  return result;
}

export default async function journeys() {
  const { passed, failed } = await runJourneys(process.argv.slice(3));
  console.log(`${passed} passed, ${failed} failed`);
  process.exitCode = failed && 1;
}
