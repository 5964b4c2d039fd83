/*
 * Sends Android's back event while a panel is open on one page and another page lies above it. The
 * text 重置 stands in the panel and so tells whether it is open.
 */
import { openPage } from '@common/app/openPage';
import { answerRequests } from '@common/network/answerRequests';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

const front = () => globalRouter.getCurrentRoute()?.name;
const goBack = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));

test('the back button closes what is open on the page in front, and nothing below it', async () => {
  answerRequests({});
  await openPage('appointment', {});
  await fireEvent.press(await screen.findByRole('button', { name: '选择老师条件' }));
  await act(async () => globalRouter.push('aboutUs'));
  expect(front()).toBe('aboutUs');
  // The first press leaves the upper page and the panel stays open; the second closes the panel
  // and stays on the page.
  await goBack();
  expect([front(), screen.queryByText('重置')]).toEqual(['appointment', expect.anything()]);
  await goBack();
  expect([front(), screen.queryByText('重置')]).toEqual(['appointment', null]);
});
