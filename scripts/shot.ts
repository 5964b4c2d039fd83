// A picture of one page of the running server, after what a user did there, in the order of the options:
// npx tsx scripts/shot.ts /login [--user 1] [--type 手机号=13800000001] [--press 获取验证码]
//   [--phone ios|android|all] [--out file.png] [--width 375] [--height 812] [--wait 2000]
// The home page opens under an advert: / --press 关闭 --press 我的
// /bind_mobile only shows after a login with another service: /login --phone ios --press 微信登录
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import type { Browser, Page } from 'playwright-core';
import { launchChromium } from './chromium';

const { values, positionals, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    /** `all` puts the browser's page, the iPhone's and the Android phone's side by side. */
    phone: { type: 'string', default: 'off' },
    /** The id of the demo student who is logged in. */
    user: { type: 'string' },
    press: { type: 'string', multiple: true },
    type: { type: 'string', multiple: true },
    out: { type: 'string', default: 'build/shot.png' },
    width: { type: 'string', default: '375' },
    height: { type: 'string', default: '812' },
    // Phones open a link a moment after their start.
    wait: { type: 'string', default: '2000' },
  },
});

/** Presses the first thing of this name that nothing covers. */
async function press(page: Page, name: string) {
  const named = page.getByLabel(name, { exact: true }).or(page.getByText(name, { exact: true }));
  const visible = named.filter({ visible: true });
  await visible.first().waitFor({ timeout: 5000 });
  let problem: unknown;
  for (const end = Date.now() + 10_000; Date.now() < end; ) {
    for (const match of await visible.all()) {
      problem = await match.click({ timeout: 1000 }).catch(String);
      if (!problem) return;
    }
  }
  throw new Error(`${name} cannot be pressed.\n${problem}`);
}

async function type(page: Page, input: string) {
  const [field, ...text] = input.split('=');
  await page.getByRole('textbox', { name: field }).fill(text.join('='), { timeout: 5000 });
}

async function shoot(browser: Browser, phone: string) {
  const page = await browser.newPage({
    viewport: { width: Number(values.width), height: Number(values.height) },
    baseURL: `http://localhost:${process.env.PORT || 8080}`,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    hasTouch: true,
  });
  page.on('pageerror', (error) => console.error(`Error in the page: ${error.message}`));
  const settle = async () => {
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(Number(values.wait));
    // A page that stays in this state is worth a picture too.
    const loading = page.getByLabel('加载中').filter({ visible: true });
    await loading.first().waitFor({ state: 'hidden', timeout: 5000 }).catch(String);
  };
  await page.goto(`/phone/${phone}`);
  if (values.user) {
    await page.waitForFunction(() => (globalThis as any).globalRouter?.getNavigation());
    await page.evaluate(
      (id) => (globalThis as any).globalStore.accountStore.loginSuccess(`demo-${id}`, Number(id), false),
      values.user,
    );
  }
  await page.goto(positionals[0] ?? '/');
  await settle();
  const steps = tokens.filter((token) => token.kind === 'option');
  for (const { name, value = '' } of steps) {
    if (name === 'press') await press(page, value);
    if (name === 'type') await type(page, value);
  }
  if (values.press || values.type) await settle();
  return page.screenshot();
}

/** The pictures in a row, as one. */
async function join(browser: Browser, pictures: Buffer[]) {
  const page = await browser.newPage({ viewport: { width: 1, height: 1 } });
  const images = pictures.map((picture) => `<img src="data:image/png;base64,${picture.toString('base64')}">`);
  await page.setContent(`<body style="margin:0;display:inline-flex;gap:16px;background:#888">${images.join('')}`);
  return page.locator('body').screenshot();
}

async function run() {
  const browser = await launchChromium();
  try {
    const phones = values.phone === 'all' ? ['off', 'ios', 'android'] : [values.phone];
    const pictures = await Promise.all(phones.map((phone) => shoot(browser, phone)));
    mkdirSync(dirname(values.out), { recursive: true });
    writeFileSync(values.out, pictures.length > 1 ? await join(browser, pictures) : pictures[0]);
    console.log(values.out);
  } finally {
    await browser.close();
  }
}

run().catch(({ message }) => {
  console.error(message);
  process.exitCode = 1;
});
