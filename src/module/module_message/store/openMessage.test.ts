import { MessageBean } from '../bean/messageRecords';
import { openMessage, openMessageLink } from './openMessage';

const push = jest.spyOn(globalRouter, 'push').mockImplementation();
beforeEach(() => push.mockClear());

test.each<[number, string, unknown[][]]>([
  [1, '8', [['courseDetail', { id: 8 }]]],
  [2, '8', [['goodsDetail', { id: 8 }]]],
  [3, '8', [['newsDetail', { id: 8 }]]],
  [5, '', [['library']]],
  [9, '8', []],
])('a link of type %i to "%s"', (message_link_type, message_link_content, pages) => {
  openMessageLink(Object.assign(new MessageBean(), { message_link_type, message_link_content }));
  expect(push.mock.calls).toEqual(pages);
});

test('a message opens what it tells of, and nothing when it is only to be read', () => {
  openMessage(Object.assign(new MessageBean(), { template_id: 'order_no_pay', order_id: 4 }));
  openMessage(Object.assign(new MessageBean(), { template_id: 'system_message' }));
  expect(push.mock.calls).toEqual([['orderDetail', { order_id: 4 }]]);
});
