/*
 * Checks that long lists keep their place: for the focus while Tab goes through the rows, and for
 * the scroll position after a way back or a new order. `walk` waits for each neighbouring button
 * before it presses, and the other journeys note a position first and compare it with `seeAt` at
 * the end.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button, journey, logInAs, press } from './journey';
import { scrollTo, seeAt, until } from './waiting';

/** The button that Tab, or with Shift the other way, leads to from the one with the focus. */
const isNext = ([name, step]: [string, number]) => {
  // Runs in the page and goes by the order of the document. When the focus is on no button,
  // `indexOf` gives -1, so a step of 1 looks at the first button and a step of -1 finds nothing.
  const buttons = [...document.querySelectorAll('[role=button]')];
  return buttons[buttons.indexOf(document.activeElement as Element) + step]?.textContent?.includes(name);
};

async function walk(page: Page, key: 'Tab' | 'Shift+Tab', names: string[]) {
  for (const name of names) {
    // A row that isn't drawn yet can't take the focus, so the press waits until the neighbour is
    // there.
    await page.waitForFunction(isNext, [name, key === 'Tab' ? 1 : -1] as [string, number]);
    await page.keyboard.press(key);
    const focus = await page.evaluate(() => document.activeElement?.textContent);
    assert(focus?.includes(name), `${name}: ${focus}`);
  }
}

journey('Tab leads through a long list from row to row, and back', async ({ page }) => {
  await page.goto('/course_list');
  const { data } = await (await page.request.get('/api/app/courseBasis?limit=99')).json();
  const titles: string[] = data.list.map(({ title }: { title: string }) => title);
  assert(titles.length > 40);
  await button(page, '筛选').focus();
  await walk(page, 'Tab', titles);
  // `reverse` turns the array itself round, and `slice(1)` drops the title that already has the
  // focus: A, B, C becomes B, A.
  await walk(page, 'Shift+Tab', titles.reverse().slice(1));
});

journey('whoever comes back finds the same rows, though others have come above them', async ({ page }) => {
  await page.goto('/');
  await logInAs(page, 1);
  let orders: object[] = [];
  await page.route('**/api/app/myOrder', async (route) => {
    const { page: current_page, ...query } = route.request().postDataJSON();
    // Only the first request reaches the school and fetches up to 99 orders. Later ones are cut
    // from this copy, ten to a page: page 2 gets indexes 10 to 19. So the journey can change the
    // list between two visits.
    if (!orders.length) orders = (await (await route.fetch({ postData: { ...query, limit: 99 } })).json()).data.list;
    const list = orders.slice(10 * (current_page - 1), 10 * current_page);
    await route.fulfill({ json: { code: 200, data: { list, current_page, limit: 10, total: orders.length } } });
  });
  await page.goto('/order_list');
  const order = page.getByText('四级词汇 30 天').first();
  const spot = await scrollTo(page, order);
  await order.click();
  await page.waitForURL('**/order_detail?*');

  // The new number marks records of the second answer: once it shows, the list has been drawn from
  // fresh data. The two copies put on top afterwards have ids of their own and push the old rows
  // down.
  orders = orders.map((record) => ({ ...record, order_number: '1' }));
  orders.unshift({ ...orders[0], id: 98 }, { ...orders[0], id: 99 });
  await page.goBack();
  await page.getByText('订单编号：1', { exact: true }).first().waitFor();
  await seeAt(order, spot);
});

journey('posts in another order begin with the first, right below the bar that was pressed', async ({ page }) => {
  await page.goto('/community');
  const bar = page.getByText('帖子排序');
  await scrollTo(page, page.getByText('三分钟看懂循环为什么停不下来'));
  const spot = await bar.boundingBox();
  await press(page, '最新');
  const first = page.getByText('考研数学第七周学习安排');
  await until(async () => {
    // A post without a box yet makes this NaN, both comparisons fail, and the wait goes on.
    const below = Number((await first.boundingBox())?.y) - Number(spot?.y);
    return below > 0 && below < 150;
  });
  await seeAt(bar, spot);
});
