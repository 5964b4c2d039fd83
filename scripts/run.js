// Starts the task named on the command line. Plain JavaScript without dependencies, for it also installs them.
const { spawnSync } = require('node:child_process');
const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');

const REASONS = [
  [/ENOSPC|no space left/i, 'The disk is full: free some space, then try again.'],
  [/ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ECONNRESET|ETIMEDOUT|ENETUNREACH/, 'No network: connect, then try again.'],
  [/EADDRINUSE/, 'The port is taken: choose another one with PORT=8081 before the command.'],
];

/** Ends the command with one sentence that says what to do; unexpected errors tell where they come from. */
function end({ message, stack, details }) {
  const reason = REASONS.find(([sign]) => sign.test(message + details))?.[1];
  const explanation = details ?? (reason ? '' : stack);
  if (explanation) console.error(explanation);
  console.error(`\n✗ ${reason ?? message}`);
  process.exit(1);
}

function readPackages(file) {
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {};
}

function install() {
  const installed = readPackages('node_modules/.package-lock.json');
  const missing = Object.entries(readPackages('package-lock.json')).some(
    ([name, { version, optional }]) => name && !optional && installed[name]?.version !== version,
  );
  if (!missing) return;
  console.log('Installing packages (a minute or two) …');
  const { status, stdout, stderr } = spawnSync('npm ci --loglevel=error', { shell: true, encoding: 'utf8' });
  if (status !== 0)
    throw Object.assign(new Error('The packages could not be installed.'), { details: stdout + stderr });
}

async function run(task) {
  install();
  require('tsx/cjs');
  await require(`./${task}.ts`).default();
}

process.chdir(path.join(__dirname, '..'));
run(process.argv[2]).catch(end);
