/*
 * Finds a Chromium on this machine, installs one if there is none, and starts it through
 * Playwright; each launch searches anew.
 */
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium, type LaunchOptions } from 'playwright-core';
import { Problem, tool } from './tool';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const INSTALL = 'apt-get update && apt-get install -y chromium || apk add chromium || dnf install -y chromium';

function isProgram(file: string) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/**
 * A CHROMIUM_PATH that is unset or cannot be executed is passed over. Then the name outranks the
 * folder: `chromium` in the last folder of PATH wins over `google-chrome` in the first.
 */
function find() {
  const { CHROMIUM_PATH = '', PATH = '' } = process.env;
  const folders = PATH.split(delimiter);
  const places = NAMES.flatMap((name) => folders.map((folder: string) => join(folder, name)));
  return [CHROMIUM_PATH, ...places].find((file) => file && isProgram(file));
}

/** The browser that journeys, screenshots and measurements run in. Installed when that asks for no password. */
export async function findChromium() {
  const found = find();
  if (found) return found;
  console.log('Installing Chromium …');
  const asRoot = process.getuid?.() === 0 ? 'sh' : 'sudo -n sh';
  await tool(`${asRoot} -c '${INSTALL}' || brew install --cask chromium`);
  // How the commands ended is not looked at: this second search alone decides.
  const installed = find();
  if (!installed) throw new Problem('No browser: install Chromium, or name one in CHROMIUM_PATH.');
  return installed;
}

/**
 * `options` come last, so a caller's `args` replace both flags instead of adding to them.
 */
export const launchChromium = async (options?: LaunchOptions) =>
  chromium.launch({
    executablePath: await findChromium(),
    args: ['--no-sandbox', '--force-color-profile=srgb'],
    ...options,
  });
