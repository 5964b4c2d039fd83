/*
 * Checks the row registered as classes_item by the text that it draws and the page that a press
 * opens.
 */
import { drawRow } from '@common/view/registry/drawRow';
import { fireEvent, screen } from '@testing-library/react-native';

const offers = { is_has_coupon: 1, is_discount: 1, is_join_spell: 1, is_has_cert: 1 };
const offerTags = '[ic_tag_coupon] [ic_tag_discount] [ic_tag_assemble] [certificate]';

// The counts lie around the limit: 9999 is written in full, 10000 is the first in 万, and 12399
// would give 1.24 if it were rounded.
test.each<[object, string]>([
  [{ ...offers, name: '暑期班', price: 100, has_buy: 1 }, `${offerTags} 暑期班 ¥ 1 [ic_sign_up]`],
  [{ sales_num: 9999 }, '已领9999份 免费'],
  [{ sales_num: 10000 }, '已领1.00万份+ 免费'],
  [{ sales_num: 12399 }, '已领1.23万份+ 免费'],
])('a class with %j', async (data, text) => expect(await drawRow('classes_item', data)).toBe(text));

test('a press opens the class', async () => {
  // The empty mock records the call and keeps the router from really moving.
  const push = jest.spyOn(globalRouter, 'push').mockImplementation();
  await drawRow('classes_item', { id: 1 });
  await fireEvent.press(screen.getByRole('button'));
  expect(push).toHaveBeenCalledWith('classesDetail', { id: 1 });
});
