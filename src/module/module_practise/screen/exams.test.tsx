/*
 * Drives the exam pages and the exam entry against canned answers, keyed by request path. The
 * tests press the real buttons, then look at the route in front and at the recorded requests to
 * see whether a new attempt was begun. Some change the answers halfway, to play a server whose
 * list of attempts moves on. The last table checks the label and buttons of an exam in the
 * student's list.
 */
import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { NoAnswer } from '@common/network/failures';
import { Text } from '@common/ui';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ExamApi } from '../api/ExamApi';
import type { MineExam } from '../bean/examRecords';
import { check } from '../store/examEntry';
import { MineExamItem } from '../view/exam/MineExamItem';

const page = <Text>另一页</Text>;
const front = () => globalRouter.getCurrentRoute();
/**
 * Presses the entry button the given number of times, then waits 50 ms inside act so that the
 * requests and the change of page can finish before the test goes on.
 */
const enter = async (taps = 1) => {
  const button = await screen.findByText('进入考试');
  for (let tap = 0; tap < taps; tap += 1) await fireEvent.press(button);
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
};

const LIST = 'api/app/test/userTest';
/**
 * The answer's isFinishCondition decides about a further attempt: in these tests 1 lets the
 * student in, and 5 brings up the message that the attempts are used up.
 */
const DOOR = 'api/app/test/doTest/1/0';
const BEGIN = 'api/app/practice/report';
/**
 * An attempt with test_status 0 is still open; the tests turn it into one handed in by setting
 * test_status to 1.
 */
const underWay = { id: 1, test_status: 0, report_id: 71 };
/**
 * What the tests share. The time is in seconds: 90 shows as 1.5分 on the exam's page. Code 201
 * plays a refusal, so by default neither a run nor a report is found.
 */
const answers: Answers = {
  'api/app/test/entranceTest/1': { data: { name: '期末考试', ques_num: 2, time: 90, score: 4, pass_score: 2 } },
  'api/app/practice/scantron': { code: 201, msg: '没有找到这次练习' },
  'api/app/testDetail/getTestReport': { code: 201, msg: '没有找到这场考试' },
};

test('an attempt goes on until it is handed in, and the next one passes the door', async () => {
  // The door already answers 5 here, yet the first attempt begins, because the list holds no
  // earlier one.
  const school: Answers = { ...answers, [LIST]: { data: [] }, [DOOR]: { data: { isFinishCondition: 5 } } };
  school[BEGIN] = { data: 71 };
  const sent = answerRequests(school);
  const begun = () => sent.filter(({ path }) => path === BEGIN).length;
  await openPage('practiseExamDetail', { id: 1, report_id: 0 }, { practiseTestQuestion: page });
  expect(screen.getByText('答卷时长：1.5分')).toBeOnTheScreen();
  // Two presses in a row must lead to one new run and one request for the list.
  await enter(2);
  expect([front()?.params, begun()]).toEqual([{ report_id: 71 }, 1]);
  expect(sent.filter(({ path }) => path === LIST)).toHaveLength(1);

  // The attempt now stands in the list, so entering goes back to run 71 with is_record set, and
  // the number of runs begun stays 1.
  school[LIST] = { data: [underWay] };
  await act(async () => globalRouter.goBack());
  await enter();
  expect([front()?.params, begun()]).toEqual([{ report_id: 71, is_record: 1 }, 1]);

  await act(async () => globalRouter.goBack());
  // Once 71 is handed in, a further attempt depends on the door. It answers 5, so the page stays
  // in front and nothing is begun.
  school[LIST] = { data: [{ ...underWay, test_status: 1 }] };
  await enter();
  expect(screen.getByText('考试次数已达上限')).toBeOnTheScreen();
  expect([front()?.name, begun()]).toEqual(['practiseExamDetail', 1]);
  await fireEvent.press(screen.getByText('确定'));

  // With the door at 1 the same press begins run 72, the second one in all.
  Object.assign(school, { [DOOR]: { data: { isFinishCondition: 1 } }, [BEGIN]: { data: 72 } });
  await enter();
  expect([front()?.params, begun()]).toEqual([{ report_id: 72 }, 2]);
});

test('an attempt that its end has handed in shows its report before another one begins', async () => {
  // The door is open and a new run would get 72, so a wrong turn would show up as a request to
  // BEGIN.
  const sent = answerRequests({
    ...answers,
    [LIST]: { data: [{ ...underWay, test_status: 1 }] },
    [DOOR]: { data: { isFinishCondition: 1 } },
    [BEGIN]: { data: 72 },
    'api/app/testDetail/getTestReport': { data: { test_id: 1, submit_time: 1 } },
  });
  // The page still carries 71 as its attempt, although the list already calls it handed in.
  await openPage('practiseExamDetail', { id: 1, report_id: 71 }, { practiseExamReport: page });
  await enter();
  await screen.findByText('另一页');
  expect(front()).toMatchObject({ name: 'practiseExamReport', params: { id: 71 } });
  expect(sent.map(({ path }) => path)).not.toContain(BEGIN);
});

test('an attempt under way is found on any page of the list, and has no door', async () => {
  // One exam to a page: exam 2 comes first and exam 1 second, so a search that stopped after the
  // first page would miss the attempt.
  const pages = [{ ...underWay, id: 2 }, underWay].map((exam, index) => {
    return { list: [exam], limit: 1, current_page: index + 1, total: 3 };
  });
  const list = {
    get data() {
      // Reading data takes the next page off the array, which gives successive requests different
      // answers.
      return pages.shift();
    },
  };
  answerRequests({ ...answers, [LIST]: list, [DOOR]: { data: { isFinishCondition: 5 } } });
  await openPage('practiseExamMine', {}, { practiseExamMine: page, practiseExamDetail: page });
  // The call names no attempt. The 71 in the route must come from the list, and the door's 5 must
  // not stop it.
  await act(() => check(0, { id: 1 }));
  expect(front()).toMatchObject({ name: 'practiseExamDetail', params: { id: 1, report_id: 71 } });
});

test('a list that nobody can read keeps no one from an exam', async () => {
  // Code 0 makes the list a failure rather than an empty list, and the attempt must still begin.
  answerRequests({ ...answers, [LIST]: { code: 0 }, [BEGIN]: { data: 71 } });
  await openPage('practiseExamDetail', { id: 1, report_id: 0 }, { practiseTestQuestion: page });
  await enter();
  expect(front()?.params).toEqual({ report_id: 71 });
});

test('a list that takes too long keeps nobody from an attempt under way, nor begins another one unasked', async () => {
  // An answer card with a question in it shows that run 71 can still be gone on with.
  const card = { list: [{ sort: 1, question_id: 1 }] };
  const sent = answerRequests({ ...answers, 'api/app/practice/scantron': { data: card }, [BEGIN]: { data: 72 } });
  jest.spyOn(ExamApi, 'getMineExam').mockRejectedValueOnce(new NoAnswer('', 'silence'));
  await openPage('practiseExamDetail', { id: 1, report_id: 71 }, { practiseTestQuestion: page });
  await enter();
  expect(front()?.params).toEqual({ report_id: 71, is_record: 1 });

  // Without a known attempt the first press must not begin one. The student has to confirm with
  // 开始考试, and run 72 begins after that.
  await openPage('practiseExamDetail', { id: 1, report_id: 0 }, { practiseTestQuestion: page });
  await enter();
  expect(sent.map(({ path }) => path)).not.toContain(BEGIN);
  await fireEvent.press(screen.getByText('开始考试'));
  await screen.findByText('另一页');
  expect(front()?.params).toEqual({ report_id: 72 });
});

// An exam and an ordinary run have different reports. The answer card is refused for both, and the
// submit_time in the report or detail shows that the run is over.
test.each([
  ['practiseTestQuestion', 'practiseExamReport'],
  ['practiseRandom', 'practiseReport'],
] as const)('%s leads to %s once the run is handed in', async (run, report) => {
  answerRequests({
    'api/app/practice/scantron': { code: 201, msg: '这次练习已经交卷' },
    'api/app/testDetail/getTestReport': { data: { test_id: 1, submit_time: 1 } },
    'api/app/practice/detail/71': { data: { id: 71, submit_time: 1 } },
  });
  await openPage(run, { report_id: 71 }, { [report]: page });
  expect(front()).toMatchObject({ name: report, params: { id: 71 } });
});

test.each([
  ['practiseRandom', '开始新的练习', 'practiseRandom'],
  ['practisePaperQuestion', '题库练习', 'practise'],
] as const)('%s begins nothing for an address of somebody else, and offers %s', async (run, way, name) => {
  const sent = answerRequests({ ...answers, 'api/app/practice/detail/71': { code: 201, msg: '没有找到这次练习' } });
  await openPage(run, { report_id: 71 }, {});
  const button = await screen.findByText(way);
  expect(sent.map(({ path }) => path)).not.toContain(BEGIN);
  await fireEvent.press(button);
  // Object turns missing parameters into an empty object, so the check also works for a route
  // without any. The undefined report_id shows that the old address was not carried along.
  expect([front()?.name, Object(front()?.params).report_id]).toEqual([name, undefined]);
});

/**
 * A score of 6 against the pass mark of 6 counts as passed, and with one of two attempts used
 * another is on offer.
 */
const marked = { test_status: 1, get_score: 6, current_report_id: 71, times: 2, has_tested_num: 1 };
// The row with '5.0' and '10.0' needs a comparison by number: as text, '5.0' would come after
// '10.0' and the exam would pass. That row also has both attempts used, so 参加考试 is gone. An
// expired exam offers no button, even when passed.
test.each<[{ [Field in keyof MineExam]?: unknown }, string, string[]]>([
  [{}, '待考试', ['参加考试']],
  [{ test_status: 0, report_id: 71 }, '待提交', ['继续考试']],
  [{ test_status: 2, current_report_id: 71 }, '待批阅', ['查看详情']],
  [marked, '已通过', ['查看详情', '参加考试']],
  [{ ...marked, get_score: '5.0', pass_score: '10.0', has_tested_num: 2 }, '未通过', ['查看详情']],
  [{ ...marked, has_expired: 1 }, '已通过', []],
  [{ has_expired: 1 }, '已过期', []],
])('the exam %j is called %s and offers %j', async (exam, tag, buttons) => {
  // The row is spread after pass_score, so its own mark replaces the 6.
  await render(<MineExamItem data={{ pass_score: 6, ...exam } as MineExam} />);
  expect(screen.getByText(tag)).toBeOnTheScreen();
  // The names are tried in a fixed order, so the test says which buttons there are, not how they
  // are arranged.
  const offered = ['查看详情', '继续考试', '参加考试'].filter((name) => screen.queryByText(name));
  expect(offered).toEqual(buttons);
});
