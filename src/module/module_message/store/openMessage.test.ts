/*
 * Checks which page each kind of link and message leads to. A spy replaces `globalRouter.push`,
 * and its whole list of calls is compared, so an extra push fails a case just as a missing one
 * does.
 */
import { MessageBean } from '../bean/messageRecords';
import { hasPage, openMessage, openMessageLink } from './openMessage';

const push = jest.spyOn(globalRouter, 'push').mockImplementation();

// The content arrives as the text '8' and has to reach the page as the number 8; type 9 matches no
// case and opens nothing.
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

test('a message opens what it tells of, unless it is only to be read', () => {
  const order = Object.assign(new MessageBean(), { template_id: 'order_no_pay', order_id: 4 });
  openMessage(order);
  expect(push.mock.calls).toEqual([['orderDetail', { order_id: 4 }]]);
  expect([order, new MessageBean()].map(hasPage)).toEqual([true, false]);
});
