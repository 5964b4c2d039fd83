/*
 * Checks the store without a screen: how groups become one list, and what a message looks like
 * when it is sent.
 */
import { SendOnce } from '@common/helper/send/SendOnce';
import { answerRequests } from '@common/network/answerRequests';
import type { CommunicateBean } from '../bean/communicateRecords';
import { CommunicateStore, recordsOf } from './CommunicateStore';

const message = (id: number, files = {}) => ({ id, content: `${id}`, ...files });

// The order of the reply is kept, as the second row shows: 2 stays before 3, so nothing sorts by
// id.
test.each<[string, CommunicateBean['communicate'], number[]]>([
  ['a list of groups', [[message(4), message(3)], [message(2)]], [4, 3, 2]],
  ['a record of groups', { 昨天: [message(2)], 今天: [message(3)] }, [2, 3]],
  ['nothing', undefined, []],
])('%s is shown as one list', (_, communicate, ids) => {
  expect(recordsOf({ communicate }).map(({ info }) => info.id)).toEqual(ids);
});

test('pictures and files travel as records from address to name', async () => {
  const files = { img_url: [{ 'a.png': '甲' }, { 'b.png': '乙' }], file: [{ 'c.pdf': '讲义' }] };
  const [{ imgList, fileList }] = recordsOf({ communicate: [[message(1, files)]] });
  expect(fileList).toEqual([{ path: 'c.pdf', name: '讲义' }]);

  const sent = answerRequests({ '*': {} });
  const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
  // Set before `submit`, which reads the user at the time of sending.
  globalStore.accountStore.user_id = 5;
  const params = { id: 9, teacher_id: 4 };
  const store = new CommunicateStore({
    route: { key: '', name: 'communicate', params },
    navigation: { setOptions() {} },
  });
  // Starts with no earlier records, so nothing counts as already sent.
  const sending = new SendOnce({ key: '', readRecords: async () => [] });
  // Pictures alone are not enough; the text is required.
  expect(await store.submit({ content: '', images: imgList }, sending)).toBe(false);
  expect(showToast).toHaveBeenCalledWith('请填写沟通内容');
  expect(await store.submit({ content: '你好', images: imgList }, sending)).toBe(true);
  const img_url = JSON.stringify(files.img_url);
  const lesson = { oto_course_id: 9, teacher_id: 4, user_id: 5 };
  // Two calls of `submit` but one request, as the empty message never left. `img_url` equals the
  // text of the original records, so unpacking and packing lose nothing.
  expect(sent.map(({ body }) => body)).toEqual([{ ...lesson, content: '你好', img_url }]);
});
