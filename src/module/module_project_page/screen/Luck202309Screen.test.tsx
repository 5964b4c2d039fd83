/*
 * Plays through the September grid with prepared answers from the server: a draw that is refused,
 * then the two ways of claiming a prize. The steps build on each other, because the prize list is
 * opened twice and has to be gone before the second time.
 */
import { openPage } from '@common/app/openPage';
import { answerRequests } from '@common/network/answerRequests';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { fireEvent, screen } from '@testing-library/react-native';
import { PrizeKind } from '../api/LuckApi';

const ACTIVITY = 'api/app/activity';
const won = (id: number, price_name: string, price_type: PrizeKind) => ({ id, price_name, price_type, address: '' });
/**
 * Waits until the label appears, so it also works for buttons in a modal that opens with a delay.
 * It fails if two elements carry the label, hence one prize of each kind.
 */
const press = async (name: string) => fireEvent.press(await screen.findByLabelText(name));

test('what was won at the grid is sent to an address, or handed out by the customer service', async () => {
  globalStore.accountStore.isLogin = true;
  const toast = jest.spyOn(globalThis, 'showToast').mockImplementation();
  const chat = jest.spyOn(CustomerServiceHelper, 'openChannel').mockImplementation();
  const sent = answerRequests({
    [`${ACTIVITY}/getActiveStatus`]: { data: { result: 2 } },
    [`${ACTIVITY}/getPriceFromStep/2`]: { data: [{ price_id: 1, price_name: '错题本', price_image: '' }] },
    [`${ACTIVITY}/getList`]: {
      data: { list: [won(7, '错题本', PrizeKind.GOODS), won(8, '规划课', PrizeKind.SERVICE)] },
    },
  });
  await openPage('lucky202309');
  await screen.findByText('错题本');
  await press('开始抽奖');
  expect(toast).toHaveBeenLastCalledWith('您的抽奖次数为0');

  await press('我的奖品');
  await press('联系客服');
  expect(chat).toHaveBeenCalledWith({ 访问入口: '抽奖详情' }, true);

  // The list has faded out.
  await screen.findByLabelText('在线客服');
  // Opens the list anew, which accounts for the second getList request counted below.
  await press('我的奖品');
  await press('领取');
  await fireEvent.changeText(await screen.findByLabelText('收货人'), '林晓雨');
  // Ten digits, one short of a mainland mobile number, so the form must refuse it and send
  // nothing.
  await fireEvent.changeText(screen.getByLabelText('手机号'), '1380000000');
  await press('确认');
  expect(toast).toHaveBeenLastCalledWith('请输入正确手机号');
  expect(sent.filter(({ address }) => address.endsWith('getList?act_id=3'))).toHaveLength(2);
  expect(sent.some(({ path }) => path.endsWith('updateFormByActiveId'))).toBe(false);
});
