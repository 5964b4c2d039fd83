/*
 * Tests the address pages from the outside, by what is on screen, which requests go out and which
 * events are heard. The first test saves the form for a new address, an own one and an order's;
 * the second chooses from the list; the third exchanges from the sheet. Requests are answered from
 * a table of paths, where `*` stands for those not named.
 */
import { openPage } from '@common/app/openPage';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { AddressListRefresh, ChooseAddressEvent, ORDER_DETAIL_REFRESH } from '@common/event/eventNames';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { SelectAddress } from '../view/SelectAddress';

const home = {
  id: 7,
  user_name: '林晓雨',
  mobile: '13800000001',
  province_id: 4,
  province_name: '广东省',
  city_id: 401,
  city_name: '广州市',
  district_id: 40103,
  district_name: '天河区',
  address: '体育西路 100 号',
  is_default: 2,
};
/** An order may be sent elsewhere by now. It tells its areas by their names. */
const { province_name, city_name, district_name } = home;
/**
 * The mobile ends in 9 where that of `home` ends in 1, which shows later whose record the form was
 * filled from.
 */
const ordered = { consignee: '林晓雨', consignee_mobile: '13800000009', province_name, city_name, district_name };
/**
 * Each area is the parent of the next. The answers below hand them out one level at a time: 0
 * leads to 4, 4 to 401 and 401 to 40103.
 */
const areas = [
  { id: 4, area_name: province_name },
  { id: 401, area_name: city_name },
  { id: 40103, area_name: district_name },
];
/**
 * Stands in for the real confirmation page, of which only the route matters here.
 */
const confirmation = { payConfirm: <Text>确认订单</Text> };
const front = () => globalRouter.getCurrentRoute()?.name;

/** Opens a page above the confirmation of an order. */
async function openAbove(...page: Parameters<typeof globalRouter.push<'addressList' | 'addressEdit'>>) {
  // There has to be a page below, for saving and choosing both go back.
  await openPage('payConfirm', {}, confirmation);
  await act(async () => globalRouter.push(...page));
}

// The last column holds the events expected besides `AddressListRefresh`, which every save sends.
test.each([
  ['a new address', {}, 'api/app/address', []],
  ['an own address', { id: 7 }, 'api/app/address/7', []],
  ['where an order is sent', { id: 7, orderId: 5 }, 'api/app/myOrder/address/modify/5', [ORDER_DETAIL_REFRESH]],
])('%s is saved, and pages that show it load again', async (_, params, path, refreshed) => {
  // The table is changed while the test runs: the same path first gives the record, then a
  // refusal, then success.
  const answers: Answers = {
    [path]: { data: home },
    'api/app/address/7': { data: home },
    'api/app/myOrder/detail': { data: { address_info: ordered } },
    'api/app/sonArea/0': { data: areas.slice(0, 1) },
    'api/app/sonArea/4': { data: areas.slice(1, 2) },
    'api/app/sonArea/401': { data: areas.slice(2) },
    '*': { data: [] },
  };
  const sent = answerRequests(answers);
  const events: string[] = [];
  for (const name of [AddressListRefresh, ORDER_DETAIL_REFRESH]) {
    EventListenerHelper.addEventListener(name, () => events.push(name));
  }
  await openAbove('addressEdit', params);
  // The spaces around the name are meant: the saved body below is expected without them.
  await fireEvent.changeText(screen.getByLabelText('姓名'), ' 王梓轩 ');
  answers[path] = { code: 203, msg: '请填写详细地址' };
  await fireEvent.press(screen.getByText('保存'));
  // A refused save leaves the form open and tells no other page to load again.
  expect([front(), events]).toEqual(['addressEdit', []]);

  answers[path] = {};
  await fireEvent.changeText(screen.getByLabelText('详细地址'), '华夏路 8 号');
  await fireEvent.press(screen.getByText('保存'));
  // Loading requests carry no body, so the last one with a body is the save.
  const saved = sent.findLast(({ body }) => body);
  expect(saved?.path).toBe(path);
  // Nobody chooses an area in this test. The ids can only come from the loaded record, and for the
  // order they were found by the names of its areas.
  const area = 'id' in params ? { province_id: 4, city_id: 401, district_id: 40103 } : {};
  expect(saved?.body).toMatchObject({ user_name: '王梓轩', address: '华夏路 8 号', is_default: 2, ...area });
  if ('orderId' in params) expect(saved?.body).toMatchObject({ mobile: ordered.consignee_mobile });
  // The order matters here: the pages of the order are refreshed before the address list.
  expect([front(), events]).toEqual(['payConfirm', [...refreshed, AddressListRefresh]]);
});

test.each([
  [{ needback: 1 }, 'payConfirm'],
  [{ from: 'study_card' }, 'payConfirm'],
  [undefined, 'addressList'],
])('in the list opened with %j a press on an address leads to %s', async (params, page) => {
  answerRequests({ '*': { data: [home] } });
  const heard: unknown[] = [];
  // The page in front is noted at the moment of the event, which proves that the list has been
  // left before the choice is announced.
  const listener = EventListenerHelper.addEventListener(ChooseAddressEvent, (id) => heard.push([front(), id]));
  await openAbove('addressList', params);
  await fireEvent.press(await screen.findByText('广东省广州市天河区体育西路 100 号'));
  expect(front()).toBe(page);
  expect(heard).toEqual(params ? [['payConfirm', 7]] : []);
  listener.remove();
});

// `home` is not the default address, so without an id the sheet finds none and the press exchanges
// nothing.
test.each([
  [undefined, []],
  [7, [7]],
])('an exchange for the address %p goes to %j', async (addressId, sentTo) => {
  answerRequests({ 'api/app/address/7': { data: home }, '*': { data: [home] } });
  const onExchange = jest.fn();
  const sheet = (
    <SelectAddress addressId={addressId} sending={{ isRunning: false, notice: undefined }} onExchange={onExchange} />
  );
  await openPage('study', undefined, { study: sheet });
  await fireEvent.press(screen.getByText('立即兑换'));
  expect(onExchange.mock.calls.flat()).toEqual(sentTo);
});
