/*
 * Renders single changes and compares all their texts, in the order in which they appear.
 */
import { render, screen } from '@testing-library/react-native';
import { IntegralDetailedView } from './IntegralDetailedView';

/**
 * Built in the device's time zone, with month 0 for January, to match `time`.
 */
const created_at = new Date(2027, 0, 1, 8, 5).getTime() / 1000;
const time = '2027/01/01 08:05:00';

test.each([
  ['integral', { change_type: 1, change_price: 5, remark: '签到' }, ['签到', time, '+5积分']],
  ['integral', { change_type: 2, change_price: 5, remark: '兑换' }, ['兑换', time, '-5积分']],
  ['gold', { change_type: 1, change_price: 1234 }, ['【充值】', time, '+ 12.34', '余额 0.00']],
  [
    'gold',
    { change_type: 3, change_price: 5000, remaining_sum: 100, type: 2, shop_name: '高等数学' },
    ['【购买课程】高等数学', time, '- 50.00', '余额 1.00'],
  ],
] as const)('a change of %s with %j', async (type, data, texts) => {
  await render(<IntegralDetailedView type={type} data={{ ...data, created_at }} />);
  // The pattern matches every text that is not empty, so an additional one fails the test too.
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(texts);
});
