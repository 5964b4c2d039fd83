/*
 * Serves the discussion groups from records in memory: joining groups, writing posts and comments,
 * liking and bookmarking. The drafts become full posts when the records are seeded, and later
 * requests change those records. What the app receives is built for each request by groupFor,
 * postFor and commentFor, which add names, counts and the visitor's own state. Interest groups and
 * classes share one range of group numbers, split at FIRST, and that split decides in which lists
 * a post appears. postOf and groupOf throw when they find nothing, so a handler that calls them
 * goes on with a real record.
 */
import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { fail, HOUR, ok, page, people, seconds, seed, user, visitor } from '../kit';
import { classOf, membershipOf } from './classes';
import { authors } from './comments';
import { circles, classPlates, type Draft, drafts, plates } from './communityPosts';
import { pictures } from './pictures';
import { teachers } from './teachers';

/** The first interest group; those of classes have the numbers of their classes. */
const FIRST = 101;
/**
 * User numbers of teachers count from here: 201 is the teacher with id 1, and 212 the one with id
 * 12.
 */
const TEACHER = 201;

const IMAGE = 1;
const VIDEO = 2;

/**
 * The place in circles gives the number, so the first is 101 and the sixth 106. Posts and
 * memberships refer to that number; a circle inserted in the middle would shift the later ones
 * away from their posts.
 */
const groups = circles.map(([name, image, members, introduction, announcement], index) => ({
  id: FIRST + index,
  name,
  image,
  members,
  introduction,
  announcement,
}));

/**
 * Finds a name and picture for any user number, trying teachers first, then users, then made-up
 * authors.
 */
function personOf(uid: number) {
  const teacher = teachers.find(({ id }) => id === uid - TEACHER + 1);
  if (teacher) return { nickname: teacher.real_name, avatar: teacher.avatar, user_type: 2 };
  const { nickname, avatar } = people.users.find(({ id }) => id === uid) ?? {
    nickname: authors[uid % 100],
    avatar: Object.values(pictures.students)[(uid + 1) % 8],
  };
  return { nickname, avatar, user_type: 1 };
}

/**
 * A comment as it is stored. It holds no name or picture; commentFor looks those up by user_id
 * when the comment is sent.
 */
interface Said {
  id: number;
  user_id: number;
  content: string;
  created_at: number;
  /**
   * The number of the comment that this one answers, or 0 if a seeded comment answers the post
   * itself. In post 2 an answer to place 0 gets 200.
   */
  reply_id: number;
}

/** Comments are numbered through all posts. */
const commentsOf = ({ said = [], hoursAgo }: Draft, post: number) =>
  said.map(
    ([user_id, content, answers], index): Said => ({
      id: post * 100 + index,
      user_id,
      content,
      created_at: seconds() - hoursAgo * HOUR + (index + 1) * 600,
      reply_id: answers === undefined ? 0 : post * 100 + answers,
    }),
  );

/**
 * Images keep their order and the video comes last; a draft with neither gives an empty list.
 */
const filesOf = ({ images = [], video }: Draft) => [
  ...images.map((resource_url) => ({ resource_url, type: IMAGE })),
  ...(video ? [{ resource_url: '/demo/lesson.mp4', type: VIDEO }] : []),
];

/**
 * Turns a draft into a stored post. The computed fields follow the spread so that they replace the
 * draft's own, and likers is copied to keep the draft's array apart. The click count is derived
 * from the number and stays between 40 and 939: post 2 starts at 40 + 274 = 314.
 */
const postFrom = (draft: Draft, id: number) => ({
  ...draft,
  id,
  title: draft.title ?? '',
  created_at: seconds() - draft.hoursAgo * HOUR,
  click_num: 40 + ((id * 137) % 900),
  likers: [...(draft.likers ?? [])],
  files: filesOf(draft),
  comments: commentsOf(draft, id),
});

type Post = ReturnType<typeof postFrom>;

/**
 * Posts are numbered from 1 in the order of the drafts, and the seeded bookmark points to post 2
 * by that number. lastId starts far above the seeded comments, whose highest number is 1600.
 */
const records = seed(() => ({
  posts: drafts.map((draft, index) => postFrom(draft, index + 1)),
  members: [101, 102, 104].map((group) => ({ user: 1, group })),
  collects: [{ id: 1, user: 1, post: 2 }],
  lastId: 10_000,
}));

/**
 * One counter serves posts, comments and bookmarks, so the first new record of whatever kind is
 * 10001. Numbers are not used again after a deletion.
 */
const newId = () => ++records.lastId;

/** What a post's card for other apps says. */
export const sharedPosts = () =>
  records.posts.map(({ id, title, content }) => ({ id, title: title || content, description: content }));

/**
 * Class numbers must stay below 101, or their posts would be listed among those of interest
 * groups.
 */
const isOfClass = ({ group }: { group: number }) => group < FIRST;
/**
 * Knows interest groups only; membership of a class is asked of membershipOf. Without a visitor
 * the answer is false, as each membership has a user number.
 */
const isIn = (uid: number | undefined, id: number) =>
  records.members.some(({ user: member, group }) => member === uid && group === id);

/**
 * Builds the converter for one request. The member count adds those who joined here to the fixed
 * figure of the circle: group 101 starts at 3286 + 1 = 3287. is_user_add is 1 for members and 2
 * for others.
 */
const groupFor = (c: Context) => (group: (typeof groups)[number]) => ({
  id: group.id,
  group_type: 2,
  name: group.name,
  image: group.image,
  post_num: records.posts.filter((post) => post.group === group.id).length,
  user_num: group.members + records.members.filter((member) => member.group === group.id).length,
  is_user_add: isIn(visitor(c)?.id, group.id) ? 1 : 2,
});

/**
 * Bound to one post, since an answered comment is looked up among that post's comments alone.
 */
function commentFor(post: Post) {
  return ({ reply_id, ...comment }: Said) => {
    const answered = post.comments.find(({ id }) => id === reply_id);
    // Stays undefined when the comment answers the post or when the answered one has been deleted;
    // the app then gets null as reply, while reply_id is passed on unchanged.
    const reply = answered && {
      id: reply_id,
      user_id: answered.user_id,
      username: personOf(answered.user_id).nickname,
    };
    const { nickname: username, avatar, user_type } = personOf(comment.user_id);
    return { ...comment, username, avatar, user_type, post_id: post.id, reply_id, reply: reply ?? null };
  };
}

/**
 * Reads the visitor and the origin once, then converts as many posts as needed. Paths under /demo
 * become absolute with that origin, and other paths stay as they are. is_collected carries the
 * number of the visitor's bookmark, which the route that removes it expects, and not a plain 1 or
 * 0.
 */
function postFor(c: Context) {
  const uid = visitor(c)?.id;
  const { origin } = new URL(c.req.url);
  return (post: Post) => ({
    id: post.id,
    group_id: post.group,
    group_name: groups.find(({ id }) => id === post.group)?.name ?? classOf(post.group)?.name,
    group_type: isOfClass(post) ? 1 : 2,
    user_id: post.author,
    ...personOf(post.author),
    created_at: post.created_at,
    title: post.title,
    content: post.content,
    plate_id: post.plate,
    plate_name: plateOf(post.plate)?.name,
    plate: plateOf(post.plate),
    is_top: post.top ? 1 : 0,
    is_fine: post.fine ? 1 : 0,
    click_num: post.click_num,
    like_num: post.likers.length,
    is_liked: uid && post.likers.includes(uid) ? 1 : 0,
    liked_names: post.likers.map((liker) => personOf(liker).nickname).join('、'),
    is_collected: records.collects.find((collect) => collect.user === uid && collect.post === post.id)?.id ?? null,
    collect_num: records.collects.filter((collect) => collect.post === post.id).length,
    comment_num: post.comments.length,
    resources: post.files.map(({ resource_url, type }, index) => ({
      id: index + 1,
      post_id: post.id,
      resource_url: resource_url.replace(/^\/demo/, `${origin}/demo`),
      type,
    })),
    comments: post.comments.map(commentFor(post)),
  });
}

/**
 * Searches both lists at once, which works because their numbers do not overlap: 1 to 4 and 11 to
 * 13. The number may come as text from a request.
 */
const plateOf = (plate: unknown) => [...plates, ...classPlates].find(({ id }) => id === Number(plate));

/**
 * An exception that carries a finished answer, so a lookup can end the request from inside a
 * helper. The HTTP status stays 200 and the failure is told in the body.
 */
const refuse = (message: string) => new HTTPException(200, { res: fail(201, message) });

function postOf(id: unknown) {
  const found = records.posts.find((post) => post.id === Number(id));
  if (!found) throw refuse('帖子已删除');
  return found;
}

function groupOf(id: string) {
  const found = groups.find((group) => group.id === Number(id));
  if (!found) throw refuse('圈子不存在');
  return found;
}

/**
 * A comment weighs as much as two likes: post 2 with five likes and three comments has 5 + 2 * 3 =
 * 11.
 */
const heat = ({ likers, comments }: Post) => likers.length + 2 * comments.length;

/** The posts that a list asks for, those on top first. */
function pageOfPosts(c: Context, isWanted: (post: Post) => boolean = () => true) {
  // A group_type of 1 asks for posts of classes; with another value or none the list holds those
  // of interest groups.
  const { group_type, group_id, plate_id, tab } = c.req.query();
  const found = records.posts
    .filter((post) => isOfClass(post) === (group_type === '1') && isWanted(post))
    .filter(
      ({ group, plate }) => (!group_id || group === Number(group_id)) && (!plate_id || plate === Number(plate_id)),
    )
    .sort((a, b) => b.created_at - a.created_at);
  // Sorting is stable, so each later sort keeps the earlier order among equals. Posts 2 and 7 both
  // have a heat of 11, and the newer post 2 stays ahead.
  if (tab !== 'new') found.sort((a, b) => heat(b) - heat(a));
  // Has to be the last sort, or heat would move posts away from the top.
  found.sort((a, b) => Number(b.top ?? false) - Number(a.top ?? false));
  return page(found.map(postFor(c)), c);
}

/** What others have answered to a student's posts and comments. */
export const answersTo = (uid: number) =>
  records.posts.flatMap((post) => {
    // Whoever is being answered: the writer of the comment that reply_id names, or the post's
    // author if no such comment is found.
    const authorOf = ({ reply_id }: Said) => post.comments.find(({ id }) => id === reply_id)?.user_id ?? post.author;
    // Leaves out what the student wrote, so answering oneself gives no entry.
    return post.comments
      .filter((comment) => comment.user_id !== uid && authorOf(comment) === uid)
      .map(({ user_id, content, created_at }) => {
        return { post: post.id, group: post.group, username: personOf(user_id).nickname, content, created_at };
      });
  });

/** Groups where students write to each other. */
export const community = new Hono()
  .get('/api/app/community/plate', (c) => ok({ plates: c.req.query('group_id') ? plates : classPlates }))
  .get('/api/app/community/group', (c) => {
    const list = groups.map(groupFor(c));
    // Without the hot parameter the list is paged, and the limit of 5 replaces one that the
    // request names.
    if (!c.req.query('hot')) return page(list, c, { ...c.req.query(), limit: 5 });
    return ok({ list: list.sort((a, b) => b.user_num - a.user_num).slice(0, 5) });
  })
  .get('/api/app/community/group/myGroup', (c) => {
    const { id } = user(c);
    return page(groups.filter((group) => isIn(id, group.id)).map(groupFor(c)), c);
  })
  .get('/api/app/community/group/detail/:id', (c) => {
    const group = groupOf(c.req.param('id'));
    const { introduction, announcement } = group;
    return ok({ ...groupFor(c)(group), introduction, announcement });
  })
  .get('/api/app/community/group/:action{addGroup|outGroup}/:id', (c) => {
    const own = { user: user(c).id, group: groupOf(c.req.param('id')).id };
    // An earlier membership is removed in both cases. Joining twice therefore leaves one entry,
    // and leaving a group one is not in changes nothing.
    records.members = records.members.filter(({ user: member, group }) => member !== own.user || group !== own.group);
    if (c.req.param('action') === 'addGroup') records.members.push(own);
    return ok();
  })
  .get('/api/app/community/post', (c) => {
    const { group_type, group_id } = c.req.query();
    if (group_type === '1' && !membershipOf(user(c), group_id)) return fail(201, '您还没有加入这个班级');
    return pageOfPosts(c);
  })
  .get('/api/app/community/myPost', (c) => {
    const { id } = user(c);
    return pageOfPosts(c, ({ author }) => author === id);
  })
  .get('/api/app/community/myParticipate', (c) => {
    const { id } = user(c);
    return pageOfPosts(
      c,
      ({ likers, comments }) => likers.includes(id) || comments.some(({ user_id }) => user_id === id),
    );
  })
  .get('/api/app/community/collect', (c) => {
    const { id } = user(c);
    return pageOfPosts(c, (post) =>
      records.collects.some((collect) => collect.user === id && collect.post === post.id),
    );
  })
  .post('/api/app/community/collect', async (c) => {
    const own = { id: newId(), user: user(c).id, post: postOf((await c.req.json()).post_id).id };
    records.collects.push(own);
    return ok(own.id);
  })
  .put('/api/app/community/collect/:id', (c) => {
    const own = user(c).id;
    // Both the owner and the number must match; somebody else's bookmark stays, though the answer
    // is the same.
    records.collects = records.collects.filter(({ id, user: who }) => who !== own || id !== Number(c.req.param('id')));
    return ok();
  })
  .post('/api/app/community/post/like', async (c) => {
    const { id } = user(c);
    const post = postOf((await c.req.json()).post_id);
    // Works as a switch: the first call adds the user at the end, the next one takes the user out
    // again.
    post.likers = post.likers.includes(id) ? post.likers.filter((liker) => liker !== id) : [...post.likers, id];
    return ok();
  })
  .post('/api/app/community/post', async (c) => {
    const { title = '', content = '', resources = [], resource_type, group_id, plate_id } = await c.req.json();
    const author = user(c);
    const group = Number(group_id);
    // The first test accepts members of an interest group, the second those of a class.
    if (!isIn(author.id, group) && !membershipOf(author, group)) return fail(201, '加入圈子后才能发帖');
    // An unknown plate is refused here too, since the optional chain then yields undefined. Plates
    // 4 and 13 are closed to students.
    if (!plateOf(plate_id)?.who_can_post.includes('student')) return fail(201, '您不能在这个版块发帖');
    if (title.length > 100) return fail(201, '帖子标题不能超过100字');
    if (content.length > 500) return fail(201, '帖子内容不能超过500字');
    // With hoursAgo at 0 the post is dated to the present moment.
    const draft = { group, plate: Number(plate_id), author: author.id, hoursAgo: 0, title, content };
    const files = resources.map((resource_url: string) => ({ resource_url, type: Number(resource_type) }));
    // The last two fields must follow the spread: they replace the invented click count and the
    // empty file list that postFrom gives such a draft.
    records.posts.push({ ...postFrom(draft, newId()), click_num: 0, files });
    return ok();
  })
  .get('/api/app/community/post/:id', (c) => {
    const post = postOf(c.req.param('id'));
    // Counted before the post is converted, so the answer includes this visit.
    post.click_num++;
    // The detail page wants author and text in objects of their own. Comments are taken out
    // because they have their own route.
    const { nickname: name, avatar, title, content, comments, ...rest } = postFor(c)(post);
    return ok({ ...rest, user: { avatar, name }, main: { title, content } });
  })
  .delete('/api/app/community/post/:id', (c) => {
    const found = postOf(c.req.param('id'));
    if (found.author !== user(c).id) return fail(201, '只能删除自己的帖子');
    records.posts = records.posts.filter((post) => post !== found);
    return ok();
  })
  .get('/api/app/community/comment', (c) => {
    const post = postOf(c.req.query('post_id'));
    return ok(post.comments.map(commentFor(post)));
  })
  .post('/api/app/community/comment', async (c) => {
    const { post_id, reply_id, content = '' } = await c.req.json();
    const { id: user_id } = user(c);
    if (!content.trim()) return fail(201, '请输入评论内容');
    const comment = { id: newId(), user_id, content, created_at: seconds(), reply_id: Number(reply_id) };
    postOf(post_id).comments.push(comment);
    return ok(comment.id);
  })
  .delete('/api/app/community/comment/:id', (c) => {
    const own = user(c).id;
    // Ties the number to the writer, so another user's comment is treated like one that does not
    // exist.
    const isIt = ({ id, user_id }: Said) => id === Number(c.req.param('id')) && user_id === own;
    const post = records.posts.find(({ comments }) => comments.some(isIt));
    if (!post) return fail(201, '只能删除自己的评论');
    // Answers to the removed comment remain. They are then shown without a reply, and answersTo
    // counts them as answers to the post's author.
    post.comments = post.comments.filter((comment) => !isIt(comment));
    return ok();
  });
