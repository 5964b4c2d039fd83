/*
 * Checks which page and which params get through from a link. The table sends phone links through
 * `openPhoneLink` and compares what arrives at the mocked `push`; the last test goes the other
 * way, from page params to an address, a shared path and the saved state. In both directions,
 * params that a page does not accept from outside must vanish while the page itself stays
 * reachable.
 */
import '@common/app/AppModules';
import type { NavigationState } from '@react-navigation/native';
import { linking, sharedPath, withoutSecrets } from './linking';
import { openPhoneLink } from './phoneLinks';

const pushed = jest.spyOn(globalRouter, 'push').mockImplementation();
jest.spyOn(globalRouter, 'openHome').mockImplementation();

/**
 * `returnParams` is JSON inside a query, so it is encoded twice: the string 'x' becomes "x" in
 * quotes, which parses but is no object.
 */
const target = (returnName: string, params: object | string) =>
  new URLSearchParams({ returnName, returnParams: JSON.stringify(params) });

// The third column is the expected `push`, and undefined there means that no page opens. Numeric
// params arrive as numbers, so `chapter_id=5` gives 5, and of a repeated one the last counts, here
// 6.
test.each<[string, string, [name: string, params?: object] | undefined]>([
  [
    "a page and a stranger's title for it",
    'Studovia://video?chapter_id=5&course_id=7&title=%E5%AF%BC%E8%AE%BA',
    ['video', { chapter_id: 5, course_id: 7 }],
  ],
  ['the web address of a page', 'http://localhost:8080/s/abc', ['abc', { id: 'abc' }]],
  ['broken parameters', 'studovia://video?chapter_id=x&course_id&chapter_id=&other=1', ['video']],
  ['a parameter that comes twice', 'Studovia://video?chapter_id=5&chapter_id=6', ['video', { chapter_id: 6 }]],
  [
    'an encoded user',
    'Studovia://course_detail?id=5&distribute_uid=Mjc%3D',
    ['courseDetail', { id: 5, distribute_uid: 'Mjc=' }],
  ],
  ['nobody', 'Studovia://course_detail?id=5&distribute_uid=0', ['courseDetail', { id: 5 }]],
  [
    'what only the school understands',
    'Studovia://course_list?nav_id=3&grade=7',
    ['courseList', { nav_id: 3, grade: '7' }],
  ],
  ['secrets', 'Studovia://bind_mobile?type=4&openid=o1&openid=o2', ['bindMobile', { type: 4 }]],
  [
    "a stranger's picture",
    'Studovia://big_image?images=[{"url":"https://other.example/1"}]&index=0',
    ['bigImage', { index: 0 }],
  ],
  ['an unknown page', 'Studovia://no/such', undefined],
  ['a broken address', 'Studovia://%E0%A4%A', undefined],
  ['another site', 'https://other.example/video', undefined],
  ["a payment's answer", 'Studovia://video?from=pay/?result=1', undefined],
  ["WeChat's answer", 'Studovia://video?from=wx0000000000000000', undefined],
  ["QQ's answer", 'Studovia://video?from=tencent100000000://', undefined],
  [
    'a login that leads back',
    `Studovia://login?${target('video', { chapter_id: 5, other: 1 })}`,
    ['login', { returnName: 'video', returnParams: '{"chapter_id":5}' }],
  ],
  [
    'a login that leads to a page without an address',
    `Studovia://login?${target('web', { uri: 'https://other.example' })}`,
    ['login', {}],
  ],
  [
    "a login that leads to a page with a stranger's words",
    `Studovia://login?${target('myAnnoucementDetail', { title: '通知', content: '<a href="https://other.example">' })}`,
    ['login', { returnName: 'myAnnoucementDetail', returnParams: '{}' }],
  ],
  ['a login that leads nowhere', `Studovia://login?${target('video', 'x')}`, ['login', {}]],
])('on phones a link with %s', (_, link, page) => {
  openPhoneLink(link);
  // The whole list of calls is compared, so a second `push`, or one left from an earlier row,
  // fails the row too.
  expect(pushed.mock.calls.map(([name, params]) => [name, params])).toEqual(page ? [[page[0], page[1]]] : []);
});

test('neither the address nor the saved state tells a secret', () => {
  const account = { type: 4, openid: 'o1', unionid: 'u1', access_token: 't1' };
  const pages = [
    { name: 'bindMobile', params: account },
    { name: 'login', params: { returnName: 'bindMobile', returnParams: JSON.stringify(account) } },
  ];
  const addresses = pages.map((page) => linking.getPathFromState?.({ routes: [page] }));
  // Inside `returnParams` the number 4 has become the text '4'.
  expect(addresses).toEqual(['/bind_mobile?type=4', `/login?${target('bindMobile', { type: '4' })}`]);
  expect(pages.map(sharedPath)).toEqual(addresses.map((address) => address?.slice(1)));
  const state = { index: 1, routes: pages.map((page, key) => ({ ...page, key: String(key) })) };
  // Searching the serialised text also finds secrets within `returnParams`, which is itself a JSON
  // string.
  expect(JSON.stringify(withoutSecrets(state as unknown as NavigationState))).not.toMatch(/o1|u1|t1/);
});
