/*
 * Follows a commission from the purchase through a shared link to its withdrawal, and then a
 * withdrawal whose answer is late. Both move the school's clock to the 20th before user 2
 * withdraws, and both read the code from the school once the page counts down.
 */
import assert from 'node:assert/strict';
import { button, journey, logIn, logInAs, press, type } from './journey';
import { hold } from './waiting';

/** Commission is paid out from then on. */
const twentieth = () => new Date(new Date().setDate(20));

journey('a friend buys through a shared link, and whoever sent it withdraws what he earned', async (actors) => {
  const { page, school } = actors;
  await page.goto('/course_detail?id=15&distribute_uid=2');
  await press(page, '立即报名');
  await logIn(page);
  await press(page, '立即报名');
  await press(page, '提交订单');
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await press(page, '提交订单');
  await press(page, '确认付款');
  await page.waitForURL('/study');

  await school.clock(twentieth());
  // The buyer is still logged in, and the change to user 2 needs a page that everybody may see.
  await page.goto('/');
  await logInAs(page, 2);
  await page.goto('/distribute');
  await page.getByRole('button', { name: /分销订单$/ }).click();
  await page.getByText('买家：林晓雨').first().waitFor();
  await page.goBack();
  await press(page, '提现');
  await press(page, '立即提现');
  await press(page, '全部提现');
  await press(page, '提现');
  await press(page, '获取验证码');
  await button(page, '获取验证码(59)').waitFor();
  await type(page, '验证码', await school.sms('13800000002'));
  await button(page, '确定').dblclick();
  await page.waitForURL('/distribute_withdraw');
  // Fits one amount such as -12.50. Two entries after the double press would match twice, and the
  // wait would fail.
  await page.getByText(/^-\d+\.\d\d$/).waitFor();
  await page.goBack();
  await page.getByText('余额：¥0').waitFor();
});

journey(
  'a withdrawal that the school answers too late is paid once, and the user is told',
  async ({ page, school }) => {
    await school.clock(twentieth());
    await page.goto('/person');
    await logInAs(page, 2);
    await page.goto('/distribute_withdraw');
    await press(page, '立即提现');
    await type(page, '提现金额', '50');
    await press(page, '提现');
    await press(page, '获取验证码');
    await button(page, '获取验证码(59)').waitFor();
    await type(page, '验证码', await school.sms('13800000002'));
    // Set up before the last press, so that the withdrawal gets no answer until `release` is
    // called.
    const release = await hold(page, '**/api/app/distribute/incarnate');
    // The school's time for it is not over before it has begun.
    await page.clock.setFixedTime(new Date());
    await press(page, '确定');
    await button(page, '没有收到答复，正在核对…').waitFor();
    release();
    await page.waitForURL('/distribute_withdraw');
    await page.getByText('-50.00').waitFor();
    // Counted at the school, and by POST alone, so that a mere reading of the same path is not
    // taken for a second withdrawal.
    const withdrawals = (await school.requests()).filter(
      ({ method, path }) => method === 'POST' && path === '/api/app/distribute/incarnate',
    );
    assert.equal(withdrawals.length, 1);
  },
);
