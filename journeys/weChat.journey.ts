/*
 * Plays WeChat's part in the browser, to check which card the app hands over for forwarding and
 * what becomes of the friend who opens it. `installBridge` runs before the app on each load and
 * puts a bridge and its `cards` on the page. The app must have an address verified there before
 * the bridge accepts a card for it, and `seesCard` waits until both cards fit the page in front.
 * The remaining journeys follow shared addresses through buying, a refused signature and a login.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button, journey, logInAs, press, type } from './journey';
import { pass } from './waiting';

const ANDROID = 'Mozilla/5.0 (Linux; Android 14) MicroMessenger/8.0.50';
const IPHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X) MicroMessenger/8.0.50';

/** As WeChat does, it takes cards only for an address that the school has signed, and only once it has checked that. */
function installBridge(agent: string) {
  // The browser's own value has no setter, so a property on the object itself hides it.
  Object.defineProperty(navigator, 'userAgent', { value: agent });
  // Kept from the moment of loading. If the app moves from `/course_list` to `/course_detail`
  // without a load, an iPhone still goes by the first address, while Android goes by the second
  // and needs a new signature.
  const loadedFrom = location.href;
  const cards: Record<string, unknown> = {};
  let checked = '';

  const WeixinJSBridge = {
    on() {},
    address() {
      return agent.includes('iPhone') ? loadedFrom : location.href;
    },

    async invoke(name: string, values: Record<string, string>, answer: (reply: object) => void) {
      // Taken once, so that a change of page during the check cannot mark an address that was not
      // signed.
      const address = this.address();
      if (name === 'preVerifyJSAPI') {
        const isSigned = (await this.sign(address, values)) === values.verifySignature;
        // Until this delay is over, cards are still denied: an app that does not wait for the
        // answer gets no card. One address is remembered at a time, and a failed check leaves the
        // earlier one in force.
        setTimeout(() => {
          if (isSigned) checked = address;
          answer({ err_msg: `${name}:${isSigned ? 'ok' : 'fail'}` });
        }, 300);
      } else if (checked === address && name.startsWith('update')) {
        cards[name] = [values.title, values.link, values.img_url ?? values.imgUrl];
        answer({ err_msg: `${name}:ok` });
      } else answer({ err_msg: `${name}:permission denied` });
    },

    async sign(url: string, { verifyNonceStr, verifyTimestamp }: Record<string, string>) {
      // The order and spelling of these four parts belong to the signature: the school must hash
      // the very same text to match.
      const text = `jsapi_ticket=demo&noncestr=${verifyNonceStr}&timestamp=${verifyTimestamp}&url=${url}`;
      const hash = await crypto.subtle.digest('SHA-1', new TextEncoder().encode(text));
      // Two digits for each byte: 10 becomes `0a`, not `a`.
      return Array.from(new Uint8Array(hash), (byte) => byte.toString(16).padStart(2, '0')).join('');
    },
  };
  Object.assign(globalThis, { WeixinJSBridge, cards });
}

/** Waits until friends and everybody would be sent the page's title, address and picture. `path`: another address. */
const seesCard = (page: Page, title: string, path = '') =>
  page.waitForFunction(
    ([name, address]) => {
      // Resolved against the page in front, because the bridge is given whole addresses while the
      // journeys name paths.
      const { href } = new URL(address, location.href);
      const { updateAppMessageShareData: toFriend = [], updateTimelineShareData: toAll = [] } = (globalThis as any)
        .cards;
      // Before a card has arrived its parts are undefined and the wait goes on. Of the picture it
      // asks merely that there is one.
      return [toFriend, toAll].every(([text, link, picture]) => text === name && link === href && picture);
    },
    [title, path],
  );

for (const [device, agent] of Object.entries({ 'an iPhone': IPHONE, Android: ANDROID })) {
  journey(`on ${device} WeChat's menu forwards the page in front, with a card`, async ({ page }) => {
    await page.addInitScript(installBridge, agent);
    await page.goto('/course_list');
    await seesCard(page, '课程');
    // The app changes pages here without a load, so the card has to follow the page both onward
    // and back.
    await page.getByRole('button', { name: '考研政治全程直播班' }).click();
    await seesCard(page, '考研政治全程直播班');
    await page.goBack();
    await seesCard(page, '课程');
  });
}

/**
 * The addresses that must be on the cards. The promoter's loses the `fromPromotion=true` he opened
 * it with. Member 1 opens group 3 and the card gains `invite_uid=1`, whereas someone invited by
 * 109 passes that invitation on unchanged.
 */
const promoted = '/course_detail?id=15&promoter_id=2';
const invitation = '/group_detail?group_id=7&invite_uid=109&join_from=7';
const ownInvitation = '/group_detail?group_id=3&invite_uid=1&join_from=7&share_source=1';
for (const [who, id, address, title, shared, offer] of [
  ['a promoter', 2, `${promoted}&fromPromotion=true`, '初级会计实务考点精讲', promoted, '立即报名'],
  ["a group's member", 1, '/group_detail?group_id=3', '拼团详情', ownInvitation, '立即参团'],
  ['whoever is invited to a group', 1, invitation, '拼团详情', invitation, '立即参团'],
] as const) {
  journey(`what ${who} forwards with WeChat's menu is a page on which friends buy`, async ({ page }) => {
    await page.addInitScript(installBridge, IPHONE);
    await page.goto('/course_list');
    await logInAs(page, id);
    await page.goto(address);
    await seesCard(page, title, shared);
    await page.goto('/');
    // Someone else opens the very address from the card, and has to find the button to buy.
    await logInAs(page, 3);
    await page.goto(shared);
    await button(page, offer).waitFor();
  });
}

journey('a school that does not sign for WeChat is asked once, and nobody is told', async ({ page, school }) => {
  // Android, since there each new address would call for another signature: the second page is
  // where the app would ask again.
  await page.addInitScript(installBridge, ANDROID);
  await school.next({ path: 'api/app/getWechatSign', code: 201, msg: '未配置公众号' });
  const refusal = page.waitForResponse('**/api/app/getWechatSign');
  await page.goto('/course_list');
  await refusal;
  await page.getByRole('button', { name: '考研政治全程直播班' }).click();
  // Time for a second question to go out before the requests are counted.
  await pass(page, 2000);
  assert.equal(await page.getByText('未配置公众号').count(), 0);
  const questions = (await school.requests()).filter(({ path }) => path === '/api/app/getWechatSign');
  assert.equal(questions.length, 1);
});

journey(
  'a friend who logs in with WeChat is back at what was shared, and the one who sent it counts',
  async (actors) => {
    const { page, school } = actors;
    const mobile = '13800000001';
    await page.addInitScript(installBridge, ANDROID);
    // The sender's number, 2, comes in with the address and has to last through the login below.
    await page.goto('/course_detail?id=15&distribute_uid=2');
    await button(page, '立即报名').waitFor();
    await page.goto('/distribute_recruit?distribute_uid=2');
    await press(page, '申请成为分销员');
    await page.getByRole('checkbox').click();
    await press(page, '微信登录');
    await page.waitForURL('/bind_mobile?*');
    await type(page, '请输入手机号', mobile);
    await press(page, '获取验证码');
    // The countdown shows that the code has been asked for, so the message can be read now.
    await page.getByText('秒后可重新获取').waitFor();
    await type(page, '请输入验证码', await school.sms(mobile));
    // Listened for before the press, as the request may leave before the address changes.
    const binding = page.waitForRequest('**/api/distribute/item/bind/2');
    await press(page, '确定');
    await page.waitForURL('/distribute_recruit?distribute_uid=2');
    await binding;
    // The login page that WeChat was asked from is the one before.
    await page.goBack();
    await page.waitForURL('/distribute_recruit?distribute_uid=2');

    // He looks around before he applies.
    await page.goto('/');
    // This time the address names no sender, yet the application must still carry 2, kept across
    // two page loads. It is text, as in the address: the strict comparison would refuse the
    // number.
    await page.goto('/distribute_recruit');
    const application = page.waitForRequest('**/api/app/distribute/apply');
    await press(page, '申请成为分销员');
    assert.deepEqual((await application).postDataJSON(), { parent_uid: '2' });
  },
);
