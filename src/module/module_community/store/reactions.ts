import { onNewUser } from '@common/ground/ground';
import { owner } from '@common/helper/keep/owner';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { observableRef } from 'mobx';
import { CommentItemBean, CommunityItemBean } from '../bean/postRecords';

const marksOf = ({ is_liked, like_num, liked_names, is_collected }: CommunityItemBean) => ({
  is_liked,
  like_num,
  liked_names,
  is_collected,
});
export type Marks = ReturnType<typeof marksOf>;

/** What a reply may tell of a post. */
interface Told extends Partial<CommunityItemBean> {
  allComments?: CommentItemBean[];
}

/** Passes with each question about posts and with all that the user does to one: an older answer replaces nothing newer. */
let moment = 0;

const isIn =
  (comments: CommentItemBean[]) =>
  ({ id }: CommentItemBean) =>
    comments.some((comment) => comment.id === id);

/** What students make of a post. */
export class Reactions {
  @observableRef accessor marks = marksOf(new CommunityItemBean());
  /** Those that come with the post in a list. */
  @observableRef accessor preview: CommentItemBean[] = [];
  /** All of them, for which its own page asks. */
  @observableRef accessor comments: CommentItemBean[] = [];
  /** One press at a time, on whichever page. */
  readonly acting = new Once();
  private markedAt = 0;
  private writtenAt = 0;

  take({ comments, allComments, ...post }: Told, asked: number) {
    if (asked >= this.markedAt) this.marks = marksOf(mapRecord(CommunityItemBean, { ...this.marks, ...post }));
    if (Array.isArray(comments)) this.preview = this.withNewer(this.preview, comments, asked);
    if (!Array.isArray(allComments)) return;
    this.comments = this.withNewer(this.comments, allComments, asked);
    this.preview = this.preview.filter(isIn(this.comments));
  }

  /** Shows at once what the school is told, and takes it back when that fails. */
  async change(marks: Partial<Marks>, tell: () => Promise<unknown>) {
    const before = this.marks;
    this.markedAt = Number.POSITIVE_INFINITY;
    this.mark(marks);
    try {
      await tell();
    } catch (failure) {
      this.marks = before;
      throw failure;
    } finally {
      this.markedAt = ++moment;
    }
  }

  mark(marks: Partial<Marks>) {
    this.marks = { ...this.marks, ...marks };
  }

  addComment(comment: CommentItemBean) {
    this.writtenAt = ++moment;
    const add = (comments: CommentItemBean[]) => (isIn(comments)(comment) ? comments : [...comments, comment]);
    this.preview = add(this.preview);
    this.comments = add(this.comments);
  }

  private withNewer(shown: CommentItemBean[], told: CommentItemBean[], asked: number) {
    const comments = mapRecords(CommentItemBean, told);
    const isNewer = (comment: CommentItemBean) => !isIn(comments)(comment);
    return asked >= this.writtenAt ? comments : [...comments, ...shown.filter(isNewer)];
  }
}

const known = new Map<string, Reactions>();
onNewUser(() => known.clear());

/** The same for all records of a post, as the present user sees it. */
export function reactionsTo(post: Told): Reactions {
  const key = owner() + (post.id || post.post_id);
  const reactions = known.get(key) ?? new Reactions();
  if (!known.has(key)) {
    known.set(key, reactions);
    reactions.take(post, 0);
  }
  return reactions;
}

/** Around every question about posts: their cards show what the school tells, on whichever page they are. */
export async function noted<Reply>(request: Promise<Reply>, postsIn: (reply: Reply) => Told | Told[] | undefined) {
  const [asker, asked] = [owner(), ++moment];
  const reply = await request;
  if (asker === owner()) for (const post of [postsIn(reply) ?? []].flat()) reactionsTo(post).take(post, asked);
  return reply;
}
