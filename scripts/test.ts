/*
 * Runs the project's checks side by side, prints a line for each and sets the exit code from their
 * failures. One release build is shared: the first load, older browsers and journeys need it to
 * succeed, while the component tests only wait for it to end, well or badly. The phones wait for
 * the component tests in turn. Each check is brought into the form of a `Result`, and one that
 * rejects becomes a failure, so the others still finish and are counted.
 */
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { buildWeb } from './build';
import { findChromium } from './chromium';
import { checkFirstLoad } from './firstLoad';
import { runJourneys } from './journeys';
import { checkLanguage } from './oldestBrowsers';
import { checkPhones } from './phones';
import { HALF, tool } from './tool';

interface Result {
  passed: number;
  failed: number;
  /** What it has not said yet. */
  output?: string;
}

/**
 * A tool with a single verdict counts as one test: `ok` true gives 1 passed and 0 failed, false
 * the reverse.
 */
const once = ({ ok, output }: { ok: boolean; output: string }): Result => ({
  passed: Number(ok),
  failed: Number(!ok),
  output,
});

interface TestFile {
  name: string;
  message: string;
  assertionResults: { status: string; fullName: string }[];
}

const messageOf = ({ name, message }: TestFile) => message && `${name}\n${message}`;

const failedOf = ({ assertionResults }: TestFile) =>
  assertionResults.filter(({ status }) => status === 'failed').map(({ fullName }) => `✗ ${fullName}\n`);

async function runComponentTests(): Promise<Result> {
  const report = 'build/jest.json';
  // Were an old report left here, it would be read as this run's when Jest ends before it writes
  // one.
  rmSync(report, { force: true });
  const { output } = await tool(`npx jest --maxWorkers=${HALF} --json --outputFile=${report}`);
  if (!existsSync(report)) return { passed: 0, failed: 1, output };
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites, testResults } = JSON.parse(
    readFileSync(report, 'utf8'),
  );
  // A suite that breaks before its tests can run adds nothing to `numFailedTests`, so such suites
  // are added: 2 failed tests and 1 broken suite make 3.
  return {
    passed: numPassedTests,
    failed: numFailedTests + numRuntimeErrorTestSuites,
    // The names stand last, for a failure may print a whole page.
    output: [...testResults.map(messageOf), ...testResults.flatMap(failedOf)].join(''),
  };
}

/** A check that could not even run, such as journeys through an app that cannot be built, has failed. */
const failure = (error: Error & { details?: string }): Result => ({
  passed: 0,
  failed: 1,
  output: `${error.details ?? error.stack}\n${error.message}`,
});

async function check(name: string, work: Promise<Result>) {
  const { passed, failed, output } = await work.catch(failure);
  // The output of a check that passes is dropped.
  if (failed && output) console.log(output);
  console.log(`${failed ? '✗' : '✓'} ${name}: ${passed} passed, ${failed} failed`);
  return { passed, failed };
}

export default async function test() {
  await findChromium();
  console.log('Checking types, style, components, journeys and phones …');
  const build = buildWeb({ forRelease: true });
  // The bundler takes all the processors that there are.
  const components = check('components', build.catch(() => undefined).then(runComponentTests));
  const results = await Promise.all([
    check('types', tool('npx tsc --noEmit').then(once)),
    check('lint', tool('npx biome check --error-on-warnings').then(once)),
    components,
    check('first load', build.then(checkFirstLoad).then(once)),
    check('older browsers', build.then(checkLanguage).then(once)),
    check(
      'journeys',
      build.then(() => runJourneys()),
    ),
    // While the last journeys run, which take longest.
    check('phones', components.then(checkPhones).then(once)),
  ]);
  const sum = (key: 'passed' | 'failed') => results.reduce((total, result) => total + result[key], 0);
  console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
  // The sum itself is not used as the code: 0 stays 0, and 3 failures give 1.
  process.exitCode = sum('failed') && 1;
}
