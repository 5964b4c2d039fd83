import { readFileSync } from 'node:fs';
import { type TransformOptions, transform } from 'esbuild';
import { versionIn } from './build';
import type { Outcome } from './tool';

/** What Chromium 85 and iOS 14 can read. One word that they cannot, and all of its file is lost to them. */
const OLDEST: TransformOptions = {
  target: 'es2021',
  supported: { 'class-field': true, 'regexp-lookbehind-assertions': false },
};

const linesOf = async (code: string, options?: TransformOptions) => (await transform(code, options)).code.split('\n');

/** The first line in a newer language than this one: it reads otherwise once that is taken out of it. */
export async function findNewer(code: string, oldest: TransformOptions) {
  const [lines, older] = await Promise.all([linesOf(code), linesOf(code, oldest)]);
  return lines.find((line, index) => line !== older[index]);
}

/** Fails when the web build is written in a newer language. */
export async function checkLanguage(): Promise<Outcome> {
  let output = '';
  for (const file of versionIn('build/web').files.filter((name) => name.endsWith('.js'))) {
    const newer = await findNewer(readFileSync(file, 'utf8'), OLDEST);
    if (newer) output += `${file} is too new for the oldest browsers that the README names:\n${newer.slice(0, 300)}\n`;
  }
  return { ok: !output, output };
}

/** `Intl.Segmenter` stays: without it axe takes whatever a Chinese name says for something else than the text. */
const NEWER = `
  AbortSignal.any AbortSignal.timeout Array.fromAsync Array.prototype.at Array.prototype.findLast
  Array.prototype.findLastIndex Array.prototype.toReversed Array.prototype.toSorted Array.prototype.toSpliced
  Array.prototype.with BroadcastChannel Crypto.prototype.randomUUID
  FinalizationRegistry Intl.DisplayNames Intl.DurationFormat Intl.ListFormat Iterator Map.groupBy
  Navigator.prototype.locks Object.groupBy Object.hasOwn Promise.try Promise.withResolvers RegExp.escape
  Set.prototype.difference Set.prototype.intersection Set.prototype.isDisjointFrom Set.prototype.isSubsetOf
  Set.prototype.isSupersetOf Set.prototype.symmetricDifference Set.prototype.union String.prototype.at
  String.prototype.isWellFormed String.prototype.toWellFormed Temporal URL.canParse URL.parse WeakRef reportError
  requestIdleCallback structuredClone`;

/** A script that takes all of this from the page that runs it. */
export const forget = (names: string) => `
  for (const path of ${JSON.stringify(names.trim().split(/\s+/))}) {
    const names = path.split('.');
    const name = names.pop();
    const place = names.reduce((value, key) => value?.[key], globalThis);
    if (place) delete place[name];
  }`;

/**
 * For a page to run first: takes from it what the oldest browsers lack, so that whatever counts on it fails. The
 * browser's own pages, such as that of a PDF, are not ours.
 */
export const FORGET_NEWER = `if (location.protocol.startsWith('http')) ${forget(NEWER)}`;
