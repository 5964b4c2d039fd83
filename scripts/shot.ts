// A picture of one page of the running server:
// npx tsx scripts/shot.ts /login [--phone ios] [--out file.png] [--width 375] [--height 812] [--wait 2000]
import { parseArgs } from 'node:util';
import { launchChromium } from './chromium';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    phone: { type: 'string', default: 'off' },
    out: { type: 'string', default: 'build/shot.png' },
    width: { type: 'string', default: '375' },
    height: { type: 'string', default: '812' },
    // Phones open a link a moment after their start.
    wait: { type: 'string', default: '2000' },
  },
});

async function shoot() {
  const browser = await launchChromium();
  try {
    const page = await browser.newPage({
      viewport: { width: Number(values.width), height: Number(values.height) },
      baseURL: `http://localhost:${process.env.PORT || 8080}`,
      locale: 'zh-CN',
      timezoneId: 'Asia/Shanghai',
      hasTouch: true,
    });
    page.on('pageerror', (error) => console.error(`Error in the page: ${error.message}`));
    await page.goto(`/phone/${values.phone}`);
    await page.goto(positionals[0] ?? '/', { waitUntil: 'networkidle' });
    await page.waitForTimeout(Number(values.wait));
    await page.screenshot({ path: values.out });
    console.log(values.out);
  } finally {
    await browser.close();
  }
}

shoot();
