/*
 * Checks that the store refuses a report without a reason, sends a valid one once however often it
 * is submitted, and goes back once after a delay.
 */
import { answerRequests } from '@common/network/answerRequests';
import * as dialogs from '@common/ui/modal/dialogs';
import { TipStore } from './TipStore';

const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
const goBack = jest.spyOn(globalRouter, 'goBack').mockImplementation();

test('a report needs a reason, and leaves once', async () => {
  jest.useFakeTimers();
  const sent = answerRequests({ 'api/app/complaint': { data: null } });
  const store = new TipStore({ route: { key: 'tip', name: 'tip', params: { id: 7, type: 4 } } } as any);
  store.onSubmit();
  expect(toast).toHaveBeenLastCalledWith('请选择举报原因');
  expect(sent).toEqual([]);

  // The second call comes while the first is still sending and must add no request.
  store.setTag(3);
  store.onSubmit();
  store.onSubmit();
  await jest.advanceTimersByTimeAsync(400);
  expect(toast).toHaveBeenLastCalledWith('成功');
  expect(goBack).not.toHaveBeenCalled();
  // At 400 ms the delay of 500 still runs, and a submit in that gap must also send nothing.
  store.onSubmit();
  await jest.advanceTimersByTimeAsync(200);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(sent.map(({ body }) => body)).toEqual([{ type: 4, type_id: 7, tag: 3, reason: '' }]);
});
