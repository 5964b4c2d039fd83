/*
 * Checks the share sheet, the helper that opens it for a page, and the commission pill. The sheet
 * is rendered and pressed for real, while modals, navigation and saving to the album are replaced
 * by spies. Calls to the host are recorded in `calls`, from which `shared` picks what was sent to
 * other apps. `offer` sets which apps the school has enabled and has to run before a sheet is
 * rendered.
 */
import { CommissionInfoBean } from '@common/distribute/distributeBeans';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { SHARE_SHOT_IMGAE } from '@common/event/eventNames';
import { NativeAction } from '@common/host/NativeAction';
import { recordHostCalls } from '@common/host/recordHostCalls';
import { navigationRef } from '@common/navigation/navigationRef';
import { answerRequests } from '@common/network/answerRequests';
import { Provider } from '@common/ui';
import * as dialogs from '@common/ui/modal/dialogs';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ShareDistribution } from './ShareDistribution';
import { ShareHelper } from './ShareHelper';
import { ShareView } from './ShareView';

const card = {
  id: 5,
  title: '高等数学',
  content: '从极限开始',
  url: 'https://school.example/5',
  cover_img: 'cover.png',
};
/**
 * The card's texts under the names that the host receives: `content` becomes `desc`.
 */
const link = { title: '高等数学', desc: '从极限开始', url: card.url };
/**
 * Holds both names of the poster target, so a test also notices when the wrong one is drawn.
 */
const TARGETS = ['微信好友', '朋友圈', 'QQ好友', 'QQ空间', '生成海报', '保存图片'];

const openModal = jest.spyOn(dialogs, 'showBottomModal').mockImplementation();
const push = jest.spyOn(globalRouter, 'push').mockImplementation();
const save = jest.spyOn(NativeAction, 'saveToCameraRoll').mockImplementation();
const clickCallBack = jest.fn();

let calls: unknown[][];
/**
 * Both apps count as installed throughout, so only the school's settings decide what is offered.
 * Each call starts a new record of host calls.
 */
function offer(weChat: number, qq: number) {
  calls = recordHostCalls({ appCompareStatus: '1', isWeChatAppInstalled: '1', isQQAppInstalled: '1' });
  globalStore.configStore.setOAutoConfig({ wxLogin: { is_available: weChat }, qqLogin: { is_available: qq } });
}
beforeEach(() => {
  offer(1, 1);
});
const shared = () => calls.filter(([method]) => method === 'AppShareModule.share').map(([, record]) => record);
const press = (name: string) => fireEvent.press(screen.getByText(name));

test.each<[number, number, Partial<ComponentProps<typeof ShareView>>, string[]]>([
  [1, 1, { needGenerating: true }, ['微信好友', '朋友圈', 'QQ好友', 'QQ空间', '生成海报']],
  [1, 1, { needGenerating: true, isSpell: true }, ['微信好友', '朋友圈', 'QQ好友', 'QQ空间', '保存图片']],
  [1, 0, {}, ['微信好友', '朋友圈']],
  [0, 1, {}, ['QQ好友', 'QQ空间']],
  [0, 0, {}, []],
])('with WeChat %i and QQ %i, %j offers %j', async (weChat, qq, kind, names) => {
  offer(weChat, qq);
  await render(<ShareView {...kind} />, { wrapper: Provider });
  // Filtering `TARGETS` keeps its own order, so this checks which targets are drawn, not how they
  // are arranged.
  expect(TARGETS.filter((name) => screen.queryByText(name))).toEqual(names);
});

test.each<[string, Partial<ComponentProps<typeof ShareView>>, string, object]>([
  ['the link', {}, 'QQ空间', { scene: 3, ...link, thumbImage: 'cover.png', shareType: 0 }],
  ['a link without a title', { shareInfo: { ...card, title: '' } }, '微信好友', { title: '推荐给你看看' }],
  [
    'a picture',
    { shareInfo: undefined, imageUrl: 'a.png' },
    '朋友圈',
    { scene: 1, image: 'a.png', thumbImage: 'a.png' },
  ],
  ['the link, also where a poster earns', { isDistribute: true, clickCallBack }, '微信好友', link],
])('shares %s', async (_, kind, target, record) => {
  // The case is spread after the card, so its `shareInfo` wins, even when it is `undefined` as for
  // a picture.
  await render(<ShareView shareInfo={card} {...kind} />, { wrapper: Provider });
  await press(target);
  expect(shared()).toEqual([expect.objectContaining(record)]);
  // Even on a sheet that earns, an app target sends the link; the callback is for the poster.
  expect(clickCallBack).not.toHaveBeenCalled();
});

test('each sheet makes its own poster', async () => {
  const { rerender } = await render(<ShareView needGenerating isSpell shareInfo={card} />, { wrapper: Provider });
  await press('保存图片');
  expect(save).toHaveBeenCalledWith('cover.png');
  // The same sheet gets new props. One with `isDistribute` hands the poster over to its callback
  // and must not navigate by itself.
  await rerender(<ShareView needGenerating isDistribute shareInfo={card} clickCallBack={clickCallBack} />);
  await press('生成海报');
  expect(clickCallBack).toHaveBeenCalledTimes(1);
  expect(push).not.toHaveBeenCalled();
  await rerender(<ShareView needGenerating isClockIn shareInfo={card} />);
  await press('生成海报');
  // For a clock-in the card travels to the poster page as parameters, with `content` renamed to
  // `abstract`.
  const poster = { punchClock: true, id: 5, shareUrl: card.url, abstract: card.content, shareTitle: card.title };
  expect(push.mock.calls).toEqual([['share', poster]]);
});

test('the bar below a poster asks for its picture, and shares it', async () => {
  await render(<ShareView isPoster shareInfo={card} clickCallBack={clickCallBack} />, { wrapper: Provider });
  await press('QQ好友');
  // Nothing is sent yet: the sheet has only asked its owner for a picture of the poster.
  expect(shared()).toEqual([]);
  const [[item]] = clickCallBack.mock.calls;
  // The pressed target goes back with the picture, which is how the sheet knows where to send it;
  // here that is QQ, scene 2.
  await act(async () => EventListenerHelper.sendEvent(SHARE_SHOT_IMGAE, { item, url: 'iVBOR' }));
  // The picture takes the place of the cover, and `shareType` is 1 instead of the 0 of a link.
  expect(shared()).toEqual([{ scene: 2, ...link, image: 'iVBOR', thumbImage: 'iVBOR', shareType: 1 }]);
});

test('a page is shared by its address, without what it says of the user, and once for two quick taps', async () => {
  // The web address must be configured, because the shared address is built from it and the page's
  // path.
  globalStore.configStore.setConfigs({ other_setting: { h5_address: 'https://m.school.example' } });
  const options = jest
    .spyOn(navigationRef, 'getCurrentOptions')
    .mockReturnValue({ sharedPath: 'goods_detail?fromPromotion=true&id=8' });
  const sent = answerRequests({ 'api/app/share/content/8': { data: { title: '字典', detail: '彩图版' } } });
  const share = () => ShareHelper.alertShareView(8, false, 0, 1);
  // The second call starts while the first still runs, and `ShareHelper.opening` keeps it from
  // sending another request or opening a second sheet.
  await Promise.all([share(), share()]);
  // `fromPromotion` is gone from the path, while `id=8` stays because the page needs it.
  const url = 'https://m.school.example/goods_detail?id=8';
  const query = new URLSearchParams({ source: '0', type: '1', url });
  expect(sent.map(({ address }) => address)).toEqual([`api/app/share/content/8?${query}`]);
  // The modal is a spy, so the sheet is not drawn; its props are read from the element passed in.
  // The reply's `detail` has become `content`.
  expect(openModal.mock.calls.map(([sheet]) => (sheet as any).props.shareInfo)).toEqual([
    { url, title: '字典', content: '彩图版', id: 8 },
  ]);

  // Without a shared path the helper stops before it asks the school, so the count of requests
  // stays at one.
  options.mockReturnValue({});
  await share();
  expect(sent).toHaveLength(1);
});

test.each([
  [1, { commission_type: 1, commission_rate: 15 }, '分享赚15%'],
  [1, { commission_type: 0, commission: 1250 }, '分享赚12.50'],
  [0, { commission_type: 0, commission: 1250 }, null],
  [1, undefined, null],
])('with the switch at %i, a commission %j reads %s', async (switch_distribute_module, commission, text) => {
  globalStore.configStore.setConfigs({ project_common_setting: { switch_distribute_module } });
  // Missing data stays `undefined`, which hides the pill; otherwise the values are laid over a
  // bean with its defaults.
  const data = commission && Object.assign(new CommissionInfoBean(), commission);
  await render(<ShareDistribution data={data} id={5} disType={0} />, { wrapper: Provider });
  if (text) expect(screen.getByRole('button')).toHaveTextContent(text);
  else expect(screen.queryByRole('button')).toBeNull();
});
