/*
 * Tests AreaSelect against a small tree of areas served by a mocked CommonApi.getArea. open
 * renders the picker with the given ids and presses its child, turn moves one wheel a step through
 * its accessibility action, and press taps a text. Results are read from the onChange and
 * initFullName mocks, with fake timers moved on after each step.
 */
import { CommonApi } from '@common/api/CommonApi';
import { Refusal } from '@common/network/failures';
import { Provider, Text } from '@common/ui';
import * as dialogs from '@common/ui/modal/dialogs';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AreaSelect } from './AreaSelect';

/**
 * Children by the id of their parent, with 0 for the country. 22 has no entry, which makes it a
 * city without districts.
 */
const areas: Record<number, [number, string][]> = {
  0: [
    [1, '浙江省'],
    [2, '广东省'],
  ],
  1: [[11, '杭州市']],
  11: [[111, '西湖区']],
  2: [
    [21, '广州市'],
    [22, '东莞市'],
  ],
  21: [
    [211, '越秀区'],
    [212, '天河区'],
  ],
};

const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
const getArea = jest.spyOn(CommonApi, 'getArea');
const onChange = jest.fn();
const initFullName = jest.fn();

const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const press = async (name: string) => {
  await fireEvent.press(screen.getByText(name));
  await pass(300);
};
const turn = async (wheel: number) => {
  const action = { nativeEvent: { actionName: 'increment' } };
  await fireEvent(screen.getAllByRole('adjustable')[wheel], 'accessibilityAction', action);
  await pass(200);
};
async function open(ids: { provinceId?: number; cityId?: number; districtId?: number } = {}) {
  await render(
    <Provider>
      <AreaSelect {...ids} onChange={onChange} initFullName={initFullName}>
        <Text>地区</Text>
      </AreaSelect>
    </Provider>,
  );
  await press('地区');
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  getArea.mockImplementation(async (id) => (areas[id] ?? []).map(([id, area_name]) => ({ id, area_name })));
});

// Each row holds the given ids, the ids and name expected on confirm, and the name reported first.
// Province 9 does not exist, so the ids below it are dropped too and the first area of each level
// is taken. Without a province the first name is empty, although the wheels already stand on 浙江省.
test.each([
  ['none given', [0, 0, 0], [1, 11, 111], '浙江省杭州市西湖区', ''],
  ['all known', [2, 21, 212], [2, 21, 212], '广东省广州市天河区', '广东省广州市天河区'],
  ['an unknown province', [9, 21, 212], [1, 11, 111], '浙江省杭州市西湖区', '浙江省杭州市西湖区'],
  ['a city without districts', [2, 22, 0], [2, 22, 0], '广东省东莞市', '广东省东莞市'],
])('%s', async (_, [provinceId, cityId, districtId], chosen, fullName, initial) => {
  await open({ provinceId, cityId, districtId });
  expect(initFullName.mock.calls).toEqual([[initial]]);
  await press('确定');
  const [province, city, district] = chosen;
  expect(onChange.mock.calls).toEqual([[{ provinceId: province, cityId: city, districtId: district, fullName }]]);
});

test('nothing is chosen while the cities load or after that failed; opening it again asks again', async () => {
  await open();
  // Fails one request only, the one for the cities of 广东省 that the turn sets off. The wanted ids
  // are kept, so opening again repeats the request and ends at 2, 21, 211.
  getArea.mockRejectedValueOnce(new Refusal(-1, ''));
  await turn(0);
  await press('确定');
  expect(toast.mock.calls).toEqual([['数据正在请求中，请重新选择']]);
  expect(onChange).not.toHaveBeenCalled();
  await press('地区');
  await press('确定');
  expect(onChange.mock.lastCall).toEqual([
    { provinceId: 2, cityId: 21, districtId: 211, fullName: '广东省广州市越秀区' },
  ]);
});

test('after a cancel the name is that of the areas chosen before', async () => {
  await open({ provinceId: 1, cityId: 11, districtId: 111 });
  // A turn reports the name of the new place before any confirm, so the cancel has to report the
  // accepted one again.
  await turn(0);
  expect(initFullName).toHaveBeenLastCalledWith('广东省广州市越秀区');
  await press('取消');
  expect(initFullName).toHaveBeenLastCalledWith('浙江省杭州市西湖区');
});
