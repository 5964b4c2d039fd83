/*
 * Checks what the home page's helpers make of server data and where a press leads. The push of
 * globalRouter is replaced by a recorder, so the navigation tests compare a list of opened pages
 * with the expected one, and an empty list means that nothing opened. The tests for block rows and
 * study cards compare return values instead. Login and the exam goal flag live in the shared
 * globalStore and are set again before each test, since offerExamGoals reads both and changes the
 * flag.
 */
import { MainApi } from '@common/api/MainApi';
import type { BannerBean, ChannelBean, NavItem } from '@common/bean/mainBeans';
import { convertIndexData } from './convertIndexData';
import { offerExamGoals } from './offerExamGoals';
import { openBanner } from './openBanner';
import { openEntrance } from './openEntrance';
import { openMore } from './openMore';
import { readStudyCard } from './readStudyCard';

/**
 * Each entry holds the arguments of one push: the route name, then the parameters if there are
 * any.
 */
let opened: unknown[][];

beforeEach(() => {
  opened = [];
  // The `void` drops the new length that the array's own push returns, so the mock gives back
  // nothing.
  jest.spyOn(globalRouter, 'push').mockImplementation((...page: unknown[]) => void opened.push(page));
  globalStore.accountStore.isLogin = true;
  // offerExamGoals sets this flag when it asks; left standing, it would silence a later test.
  globalStore.indexStore.isShowTag = false;
});

const web = (uri: string) => ['web', { uri }];

describe('the rows of a block', () => {
  const channel = { id: 9, name: '专区', type: 6, show_more: 1, show_more_url: 2 };
  // A head keeps the channel's own type beside its dataType of -1, which tells it from the rows of
  // records.
  const head = { ...channel, dataType: -1 };
  const row = (id: number, isLastItem = false, dataType = 6) => ({ id, dataType, isLastItem });

  // Records that aren't plain objects are dropped before the rows are numbered: of null, 'text', {
  // id: 1 } and [], only the object stays, at index 0 of 1, and so it is the last item. The type
  // '5' arrives as text and comes out as the number 5. A block without channel_info still gets a
  // head, and its records get the dataType 0.
  test.each<[string, unknown, unknown[]]>([
    ['follow its head', [{ channel_info: channel, list: [{ id: 1 }, { id: 2 }] }], [head, row(1), row(2, true)]],
    [
      'are one for open classes',
      [{ channel_info: { ...channel, type: '5' }, list: [{ id: 1 }, { id: 2 }] }],
      [
        { ...head, type: 5 },
        { id: 9, dataType: 5, list: [{ id: 1 }, { id: 2 }] },
      ],
    ],
    ['are only records', [{ channel_info: channel, list: [null, 'text', { id: 1 }, []] }], [head, row(1, true)]],
    ['may be missing', [{ channel_info: channel }, { channel_info: channel, list: {} }], [head, head]],
    ['may be missing of open classes', [{ channel_info: { ...channel, type: 5 }, list: [] }], [{ ...head, type: 5 }]],
    ['may be of no kind', [{ list: [{ id: 1 }] }], [expect.objectContaining({ dataType: -1 }), row(1, true, 0)]],
    ['come only from a list of blocks', { message: 'closed' }, []],
  ])('%s', (_, blocks, rows) => {
    expect(convertIndexData(blocks)).toEqual(rows);
  });
});

// Type 1 takes only what can be opened as an address, and a path such as /custom/3 gets the host
// put before it. The other types need a number: 'five' becomes NaN and stops early, while type 6
// has a valid id but no matching case.
test.each<[number, string, unknown[] | undefined]>([
  [0, '5', undefined],
  [1, 'https://school.example/sale?id=1', web('https://school.example/sale?id=1')],
  [1, '/custom/3', web('http://localhost:8080/custom/3')],
  [1, 'javascript:alert(1)', undefined],
  [1, 'school.example', undefined],
  [2, '5', ['courseDetail', { id: 5 }]],
  [2, 'five', undefined],
  [3, '5', ['newsDetail', { id: 5 }]],
  [4, '5', ['goodsDetail', { id: 5 }]],
  [5, '5', ['libraryDetail', { id: 5 }]],
  [6, '5', undefined],
])('a banner of type %d with "%s" opens %j', (link_type, link_content, page) => {
  openBanner({ banner_img: '', link_type, link_content } as BannerBean);
  expect(opened).toEqual(page ? [page] : []);
});

// 'CourseType?course_type=4' first loses its query and then becomes 'Course', which leads to
// courseList. The web address keeps everything after its question mark.
test.each([
  ['CourseType?course_type=4', ['courseList', { title: '入口', nav_id: 7 }]],
  ['CourseClassify', ['courseList', { title: '入口', nav_id: 7 }]],
  ['Vip', ['vip', { title: '入口', nav_id: 7 }]],
  ['https://school.example/sale?id=1&from=home', web('https://school.example/sale?id=1&from=home')],
  ['', undefined],
])('the entrance "%s" opens %j', (url, page) => {
  openEntrance({ name: '入口', nav_img: '', url, value: 7 } as NavItem);
  expect(opened).toEqual(page ? [page] : []);
});

// Type 12 gets `recommend` although its show_more_url is 2, because blockKind turns it into
// another kind and the two no longer match. Type 5 has a kind of its own, so it gets `recommend`
// only with a show_more_url of 1.
test.each<[Partial<ChannelBean>, unknown[] | undefined]>([
  [{ type: 1, show_more_url: 1 }, ['courseList', { title: '专区', recommend: 9 }]],
  [{ type: 3 }, ['teacher', { title: '专区' }]],
  [{ type: 5 }, ['courseList', { title: '专区', is_public: 1, course_type: 4 }]],
  [{ type: 5, show_more_url: 1 }, ['courseList', { title: '专区', recommend: 9, is_public: 1, course_type: 4 }]],
  [{ type: 12 }, ['courseList', { title: '专区', recommend: 9 }]],
  [{ type: 99 }, undefined],
])('"more" of the block %j opens %j', (channel, page) => {
  openMore({ id: 9, name: '专区', type: 0, show_more: 1, show_more_url: 2, ...channel });
  expect(opened).toEqual(page ? [page] : []);
});

// The card stands before the last £. '您的学习卡£a£10086@abc123£Pralvine' splits into four parts, and
// the third is read. A single £ gives only two parts, and a password of blanks is empty once
// trimmed; neither counts as a card. The mark must match in upper and lower case.
test.each([
  ['Pralvine £ 10086 @ abc123 £ 复制', { card: '10086', psw: 'abc123' }],
  ['您的学习卡£a£10086@abc123£Pralvine', { card: '10086', psw: 'abc123' }],
  ['Pralvine £10086@abc123', undefined],
  ['pralvine £10086@abc123£', undefined],
  ['Pralvine £10086£', undefined],
  ['Pralvine £10086@ £', undefined],
  ['', undefined],
])('the copied text "%s" holds the study card %j', (text, card) => {
  expect(readStudyCard(text)).toEqual(card);
});

test('a new user is asked for exam goals once, and not on a page that has opened meanwhile', async () => {
  // The mocked route reads this variable at each call, so assigning to it moves the user to
  // another page.
  let page = 'courseDetail';
  jest.spyOn(globalRouter, 'getCurrentRoute').mockImplementation(() => ({ key: page, name: page }));
  jest.spyOn(MainApi, 'getTag').mockResolvedValue([]);
  // Runs up to the request for the goals and then waits, so the page is noted as courseDetail
  // before the next line changes it.
  const asking = offerExamGoals();
  page = 'payConfirm';
  await asking;
  // The dropped attempt must leave isShowTag false, or the second call would not ask. That call
  // sets the flag, and the third one returns at once.
  expect(opened).toEqual([]);
  await offerExamGoals();
  await offerExamGoals();
  expect(opened).toEqual([['tagScreen']]);
});
