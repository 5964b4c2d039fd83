/*
 * Opens the community pages as a user would and checks what they show and which requests they
 * send. `answerRequests` stands in for the school: it answers by path and returns a list that
 * fills with the requests sent. Tests that need an answer to change midway alter the object they
 * passed in. The user is number 1 throughout, while the sample post and comment belong to number
 * 2.
 */
import { CommonApi } from '@common/api/CommonApi';
import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests, type SentRequest } from '@common/network/answerRequests';
import { Refusal } from '@common/network/failures';
import * as dialogs from '@common/ui/modal/dialogs';
import { MediaPickerHelper } from '@common/view/upload/MediaPickerHelper';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CommunityApi } from '../api/CommunityApi';
import { CommunityPostType, GroupType } from '../enum/communityEnums';

/**
 * `student` is the role that counts for the app's user; `admin` shows that other roles may stand
 * beside it.
 */
const open = ['admin', 'student'];
const plate = { id: 3, name: '经验分享', who_can_post: open, who_can_reply_post: open, who_can_reply_comment: open };
/**
 * Closed for posts and for comments on them, but still open for answers to comments, which it
 * takes over from `plate`.
 */
const closed = { ...plate, id: 4, name: '公告', who_can_post: ['admin'], who_can_reply_post: ['admin'] };
/**
 * A comment on the post itself, hence `reply_id` 0 and no `reply`.
 */
const remark = { id: 31, post_id: 7, user_id: 2, username: '王梓轩', content: '写得真好', reply_id: 0, reply: null };
/**
 * The two names in `liked_names` match `like_num`, so a like by the user has to change both.
 */
const post = {
  id: 7,
  group_id: 101,
  group_name: '晨读',
  group_type: 2,
  user_id: 2,
  user_type: 0,
  nickname: '王梓轩',
  title: '听力笔记',
  content: '每天一篇',
  plate_name: '经验分享',
  plate,
  like_num: 2,
  is_liked: 0,
  liked_names: '王梓轩、陈浩然',
  is_collected: null,
  comments: [remark],
};

/**
 * Replaces only the global function; tests that mock `dialogs.showToast` as well do so themselves.
 */
const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
/**
 * Only watches: the pages still open.
 */
const push = jest.spyOn(globalRouter, 'push');

// The nickname is what the tests expect among the likes and before a new comment.
beforeEach(() => {
  const { accountStore } = globalStore;
  Object.assign(accountStore, { isLogin: true, user_id: 1 });
  accountStore.setUserInfo({ ...accountStore.userInfo, nickname: '林晓雨' });
});

const usual: Answers = {
  'api/app/community/plate': { data: [plate, closed] },
  'api/app/community/group': { data: { list: [{ id: 101, name: '晨读', is_user_add: 2 }] } },
  'api/app/community/post': { data: { list: [post] } },
};
/**
 * A test's own answers replace the usual ones path by path. The `*` comes last, so paths without
 * an answer get an empty one.
 */
const answer = (answers: Answers = {}) => answerRequests({ ...usual, ...answers, '*': {} });
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * Compares the text behind the `?`, so the order of the parameters counts too.
 */
const queries = (sent: SentRequest[], path: string) =>
  sent.filter((request) => request.path === path).map(({ address }) => address.split('?')[1]);

test('the posts follow the plate and the order, below groups that stay', async () => {
  const sent = answer();
  await openPage('community');
  await fireEvent.press(await screen.findByRole('tab', { name: '经验分享' }));
  await fireEvent.press(screen.getByRole('tab', { name: '全部' }));
  await press('最热');
  await press('最新');
  const posts = () => queries(sent, 'api/app/community/post');
  // Opening the page sends one request and three of the presses send one each. The press on 最热
  // sends none, for the order is `hot` from the start.
  await waitFor(() => expect(posts()).toHaveLength(4));
  expect(posts()).toEqual([
    'page=1&tab=hot&group_type=2',
    'page=1&tab=hot&group_type=2&plate_id=3',
    'page=1&tab=hot&group_type=2&plate_id=',
    'page=1&tab=new&group_type=2&plate_id=',
  ]);
  // The plates are asked for once, however often the choice changes.
  expect(queries(sent, 'api/app/community/plate')).toEqual(['group_id=community']);
  expect(screen.getByText('热门圈子')).toBeOnTheScreen();
});

test('groups and bar stay when the posts cannot be loaded, and another try brings all that is missing', async () => {
  const answers: Answers = {
    ...usual,
    'api/app/community/post': { code: 500 },
    'api/app/community/plate': { code: 500 },
  };
  answerRequests(answers);
  await openPage('community');
  await screen.findByRole('button', { name: '重试' });
  expect(screen.getByText('晨读')).toBeOnTheScreen();
  expect(screen.getByText('帖子排序')).toBeOnTheScreen();
  // Changes the object that already answers the requests, so the next try succeeds.
  Object.assign(answers, usual);
  await press('重试');
  // One press brings the plates as well, which had failed along with the posts.
  expect(await screen.findByRole('tab', { name: '经验分享' })).toBeOnTheScreen();
});

test('a like shows at once, can be taken back, and is gone when the school refuses it', async () => {
  const path = 'api/app/community/post/like';
  const answers: Answers = { ...usual, [path]: {} };
  jest.spyOn(dialogs, 'showToast').mockImplementation();
  const sent = answerRequests(answers);
  await openPage('community');
  await press('点赞 2');
  // `getByText` does not wait, so the name has to be there right after the press.
  expect(screen.getByText('王梓轩、陈浩然、林晓雨')).toBeOnTheScreen();
  await press('点赞 3');
  expect(screen.getByText('王梓轩、陈浩然')).toBeOnTheScreen();
  // From now on the like is refused: the third press may add the name only until the answer comes,
  // then two names stand again.
  answers[path] = { code: 201, msg: '稍后再试' };
  await press('点赞 2');
  expect(await screen.findByText('王梓轩、陈浩然')).toBeOnTheScreen();
  expect(sent.filter((request) => request.path === path)).toHaveLength(3);
});

test('what the user does on a post’s own page shows in the list, with no more comments than came with it', async () => {
  // The page of a post gets its author in `user` and its text in `main`, so these fields are taken
  // out of the record and moved there.
  const { comments, title, content, nickname: name, ...rest } = post;
  answer({
    'api/app/community/post/7': { data: { ...rest, user: { name }, main: { title, content } } },
    'api/app/community/comment': { data: [{ ...remark, id: 30, content: '第一' }, remark] },
    'api/app/community/collect': { data: 55 },
  });
  await openPage('community');
  await fireEvent.press(await screen.findByText('每天一篇'));
  // Only the post's own page has this comment, so finding it proves that the page has loaded all
  // of them.
  await screen.findByText('王梓轩：第一');
  await press('点赞 2');
  await press('收藏');
  // The list cannot load again.
  answerRequests({});
  await act(async () => globalRouter.goBack());
  // With no answers left, the 3 can only come from what the app remembered of the like.
  expect(await screen.findByRole('button', { name: '点赞 3' })).toBeSelected();
  expect(screen.getByRole('button', { name: '收藏' })).toBeSelected();
  // The list came with one comment and the post's page loaded two; the list still has to count 1.
  expect(screen.getByRole('button', { name: '评论 1' })).toBeOnTheScreen();
});

test('a collected post is taken back by what the school called it', async () => {
  const sent = answer({ 'api/app/community/collect': { data: 55 } });
  await openPage('community');
  await press('收藏');
  await press('收藏');
  // The first press stores the 55 from the reply, and the second puts it into the address.
  expect(sent.slice(-2).map(({ path }) => path)).toEqual(['api/app/community/collect', 'api/app/community/collect/55']);
});

test('an answer stands below the comment, and until the school has it in its field', async () => {
  const answers: Answers = { ...usual, 'api/app/community/comment': { code: 203, msg: '稍后再试' }, '*': {} };
  jest.spyOn(dialogs, 'showToast').mockImplementation();
  const sent = answerRequests(answers);
  await openPage('community');
  await press('王梓轩：写得真好');
  await press('发送');
  // The field was still empty, so the press must not have sent anything.
  expect(sent.some(({ path }) => path.endsWith('comment'))).toBe(false);
  const field = () => screen.getByLabelText('回复 @王梓轩');
  // Closing the sheet and opening it again shows whether the text was kept outside of it.
  const openAgain = async () => {
    await act(async () => closeModal());
    await press('王梓轩：写得真好');
  };
  await fireEvent.changeText(field(), '不');
  await openAgain();
  expect(field()).toHaveDisplayValue('不');
  await fireEvent.changeText(field(), '');
  await openAgain();
  // A field that was emptied has to stay empty, rather than bring back the earlier text.
  expect(field()).toHaveDisplayValue('');
  await fireEvent.changeText(field(), '同意');
  await press('发送');
  // The refusal leaves the text in place, both in the open sheet and after opening it again.
  expect(field()).toHaveDisplayValue('同意');
  await openAgain();
  expect(field()).toHaveDisplayValue('同意');
  answers['api/app/community/comment'] = { data: 40 };
  await press('发送');
  expect(await screen.findByText('林晓雨 回复 王梓轩：同意')).toBeOnTheScreen();
  // `reply_id` is the number of the comment that was pressed, 31, and `post_id` the post it stands
  // under.
  expect(sent.at(-1)?.body).toEqual({ post_id: 7, reply_id: 31, content: '同意' });
  await press('王梓轩：写得真好');
  // Once the comment was taken, its draft is gone.
  expect(field()).toHaveDisplayValue('');
});

test('only the user’s own comments can be deleted, also without a long press', async () => {
  answer({
    'api/app/community/post': { data: { list: [{ ...post, comments: [remark, { ...remark, id: 32, user_id: 1 }] }] } },
  });
  await openPage('community');
  // Both comments read alike, so only their order tells them apart: the first is by user 2, the
  // second by the user.
  const [other, own] = await screen.findAllByRole('button', { name: '王梓轩：写得真好' });
  expect(other.props.accessibilityActions).toBeUndefined();
  // The name is read from the action, so the test does not depend on its wording; the button that
  // follows has the same name.
  const [{ name }] = own.props.accessibilityActions;
  await fireEvent(own, 'accessibilityAction', { nativeEvent: { actionName: name } });
  await press(name);
  expect(await screen.findByText('删除后，该内容将不再展示，是否确认？')).toBeOnTheScreen();
});

test('an answer that comes late also closes the sheet that was opened again', async () => {
  answer({ 'api/app/community/comment': { data: [remark] } });
  // Gets replaced by the promise's `resolve`, so the test decides when the answer arrives.
  let arrive = (_id: number) => {};
  jest.spyOn(CommunityApi, 'sendComment').mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await openPage('community');
  await press('王梓轩：写得真好');
  await fireEvent.changeText(screen.getByLabelText('回复 @王梓轩'), '同意');
  const send = screen.getByRole('button', { name: '发送' });
  // The sending starts here and stays open, as its promise is not yet resolved.
  await act(async () => send.props.onClick());
  await act(async () => closeModal());
  await press('王梓轩：写得真好');
  // The sheet opened anew still shows the text while the sending runs.
  expect(screen.getByDisplayValue('同意')).toBeOnTheScreen();
  await act(async () => arrive(40));
  await waitFor(() => expect(screen.queryByDisplayValue('同意')).toBeNull());
});

// The first case comments on the post, where the plate lists only `admin`. The second answers a
// comment where there is no plate at all to allow it. Each has its own message.
test.each([
  ['a plate that is closed to students', { plate: closed }, '评论 1', '暂无评论权限'],
  ['a post without a plate', { plate: null }, '王梓轩：写得真好', '暂无回复权限'],
])('nobody comments in %s', async (_, more, button, message) => {
  answer({ 'api/app/community/post': { data: { list: [{ ...post, ...more }] } } });
  await openPage('community');
  await press(button);
  expect(showToast).toHaveBeenCalledWith(message);
});

test('the user’s own list only leads to the posts, whatever they are numbered by', async () => {
  // Moves the number from `id` to `post_id`, the form in which this list may name its posts.
  const { id: post_id, ...rest } = post;
  const sent = answer({ 'api/app/community/myPost': { data: { list: [{ ...rest, post_id }] } } });
  // An empty page stands in for the post's own, so that opening it loads nothing.
  await openPage('myCommunity', {}, { communityPostDetail: <></> });
  // In this list even the like button opens the post.
  await press('点赞 2');
  expect(push).toHaveBeenCalledWith('communityPostDetail', { groupId: 101, postId: 7 });
  expect(queries(sent, 'api/app/community/myPost')).toEqual(['page=1&group_type=2']);
  expect(screen.queryByText('写得真好')).toBeNull();
});

test('only members of a group write in it', async () => {
  const detail = { id: 101, name: '晨读', is_user_add: 2 };
  const answers: Answers = { 'api/app/community/group/detail/101': { data: detail }, '*': {} };
  answerRequests(answers);
  await openPage('communityGroupDetail', { id: 101 });
  await screen.findByText('加入');
  expect(screen.queryByLabelText('发布帖子')).toBeNull();
  // Set before the press, so the details that load again after joining name the user a member:
  // `is_user_add` goes from 2 to 1.
  answers['api/app/community/group/detail/101'] = { data: { ...detail, is_user_add: 1 } };
  await press('加入');
  expect(await screen.findByLabelText('发布帖子')).toBeOnTheScreen();
});

// `asked` is the `group_id` with which the plates are requested: the group's number for an
// interest group, nothing for a class. An empty `title` marks the case that goes out without one.
test.each([
  ['an interest group', GroupType.COMMUNITY, '101', '笔记'],
  ['a class', GroupType.CLASSES, '', ''],
])('a post for %s is sent once it is complete', async (_, groupType, asked, title) => {
  const sent = answer();
  const files = ['a.png'];
  await openPage('communityPost', { type: CommunityPostType.IMAGE, groupType, groupId: 101, files });
  await screen.findByText('经验分享');
  // Plates in which students may not post are not offered.
  expect(screen.queryByText('公告')).toBeNull();
  expect(queries(sent, 'api/app/community/plate')).toEqual([`group_id=${asked}`]);
  await fireEvent.changeText(screen.getByLabelText('描述一下分享内容...'), '每天一篇');
  if (title) {
    // The title is still empty here, so this press must not send the post.
    await press('发布');
    await fireEvent.changeText(screen.getByLabelText('帖子标题不超过100字'), title);
  }
  // It would go without the picture that has failed.
  const picture = { uri: 'file:///b.png', name: 'b.png', type: 'image/png', size: 1 };
  jest.spyOn(MediaPickerHelper, 'showOpenImagePicker').mockImplementation(async (_, take) => take([picture]));
  // With the upload refused, the next press on 发布 sends nothing; after 取消上传 the post can go.
  jest.spyOn(CommonApi, 'uploadImages').mockRejectedValue(new Refusal(201, '稍后再试'));
  await press(/添加图片/);
  await press('从手机相册选择');
  await press('发布');
  await press('取消上传');
  await press('发布');
  // Lets promises that are still open settle before the requests are counted.
  await act(async () => undefined);
  // A single body proves that the earlier presses sent nothing. It has `plate_id` 3 though no
  // plate was pressed, and only the files from the route, without `b.png`.
  expect(sent.filter(({ path }) => path === 'api/app/community/post').map(({ body }) => body)).toEqual([
    { title, content: '每天一篇', resource_type: 1, group_id: 101, resources: files, plate_id: 3 },
  ]);
});
