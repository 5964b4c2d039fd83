/*
 * Checks that late answers cannot undo newer presses or comments, and that reactions belong to one
 * user. `noted` numbers a question when it is called, so the order of calls here is what is
 * tested.
 */
import { CommentItemBean } from '../bean/postRecords';
import { noted, reactionsTo } from './reactions';

const post = { id: 7, like_num: 1, is_liked: 0 };
const tell = (told: object) => noted(Promise.resolve(told), (reply) => reply);
const comment = (id: number) => Object.assign(new CommentItemBean(), { id });

beforeEach(() => Object.assign(globalStore.accountStore, { isLogin: true, user_id: 1 }));

test('an answer to what was asked before a press takes nothing back, and a newer one counts', async () => {
  const reactions = reactionsTo(post);
  let answer = (_: object) => {};
  const asked = new Promise<object>((resolve) => {
    answer = resolve;
  });
  const older = noted(asked, (reply) => reply);
  await reactions.change({ is_liked: 1, like_num: 2 }, () => tell(post));
  reactions.addComment(comment(3));
  // This question was numbered before the press and the comment. The like count therefore stays 2,
  // and comment 3 is added to the lists told: [1, 3] and [1, 2, 3].
  answer({ ...post, comments: [comment(1)], allComments: [comment(1), comment(2)] });
  await older;
  const shown = () => [reactions.marks.like_num, ...[reactions.preview, reactions.comments].map((all) => all.length)];
  expect(shown()).toEqual([2, 2, 3]);
  // Asked last, so it replaces everything; the preview loses comment 3 because the full list no
  // longer has it.
  await tell({ ...post, like_num: 5, allComments: [comment(1)] });
  expect(shown()).toEqual([5, 1, 1]);
});

test('another user sees none of it, and whoever has to log in again all', async () => {
  const { accountStore } = globalStore;
  await tell({ ...post, is_liked: 1 });
  accountStore.isLogin = false;
  accountStore.isLogin = true;
  expect(reactionsTo(post).marks.is_liked).toBe(1);
  // User 2 gets fresh reactions, filled from the record itself, where `is_liked` is 0.
  accountStore.user_id = 2;
  expect(reactionsTo(post).marks.is_liked).toBe(0);
});
