/*
 * Checks through the whole app, with prepared answers, that the coupon list is loaded again on
 * return.
 */
import { openPage } from '@common/app/openPage';
import { answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, screen } from '@testing-library/react-native';

test('whoever comes back after spending a coupon finds it no longer', async () => {
  const coupon = { id: 7, type: 1, discounted_price: 1000, full_reduction: 5900, status: 0 };
  // The threshold of 5900 fen is what the card writes as 59.00元.
  const answers = { 'api/app/coupon': { data: [coupon] as object[] } };
  answerRequests(answers);
  await openPage('couponList', undefined, { study: <Text>我的课程</Text> });
  expect(await screen.findByText('满59.00元可用')).toBeOnTheScreen();
  await act(async () => globalRouter.push('study'));
  // Changed while another page is in front, so only a new request can make the coupon vanish.
  answers['api/app/coupon'] = { data: [] };
  await act(async () => globalRouter.goBack());
  expect(screen.queryByText('满59.00元可用')).toBeNull();
});
