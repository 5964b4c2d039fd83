/*
 * Tests the goods row as the registry draws it, and its press.
 */
import { drawRow } from '@common/view/registry/drawRow';
import { fireEvent, screen } from '@testing-library/react-native';

// The first case falls back to the name and shows a price of 0 as 免费; in the second the title
// wins, and 100 fen read 1.
test.each<[object, string]>([
  [{ name: '词汇书', is_has_coupon: 1, is_join_spell: 1 }, '[icon_coupon] [icon_spell] 词汇书 免费'],
  [{ title: '四级', name: '词汇书', price: 100, underlined_price: 200 }, '四级 ¥ 1 ¥ 2'],
])('goods with %j', async (data, text) => expect(await drawRow('goods_item', data)).toBe(text));

test('a press opens the goods', async () => {
  const push = jest.spyOn(globalRouter, 'push').mockImplementation();
  await drawRow('goods_item', { id: 1 });
  await fireEvent.press(screen.getByRole('button'));
  expect(push).toHaveBeenCalledWith('goodsDetail', { id: 1 });
});
