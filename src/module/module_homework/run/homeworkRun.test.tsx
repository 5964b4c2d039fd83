/*
 * Checks how a homework run deals with the school's replies: which statuses mean that only a
 * report is left, where the router ends up then, and what a hand-in throws when the school has
 * closed. The last test puts an exam through the same steps, since both kinds of run share
 * `handIn`.
 */
import { openPage } from '@common/app/openPage';
import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import * as dialogs from '@common/ui/modal/dialogs';
import { HWSTATUS, PracticeType } from '@feature/practise/enum/practise';
import { answerRun } from '@feature/practise/run/schoolRun';
import { act, screen } from '@testing-library/react-native';
import { homeworkRun } from './homeworkRun';

// The spy on `showAlert` would otherwise stay in place for later tests.
afterEach(() => jest.restoreAllMocks());

test.each([
  [HWSTATUS.NOSUBMIT, 200, false],
  [HWSTATUS.NOREVIEW, 200, true],
  [HWSTATUS.ISREVIEW, 200, true],
  [HWSTATUS.EXPIRED, 200, false],
  [HWSTATUS.HASWITHDRAWN, 200, true],
  // The school may take it all the same.
  [undefined, 201, false],
])('a homework of status %i, in a reply of code %i, has only its report: %s', async (hw_status, code, hasReport) => {
  // The status goes out as text, so its conversion is tested too. In the last row that text is
  // 'undefined' and no report may be assumed.
  answerRequests({ 'api/app/user/homework/scantron': { code, data: { hw_status: String(hw_status) } } });
  expect(await homeworkRun(3).hasReport()).toBe(hasReport);
});

test('the report stays that has taken the place of a homework', async () => {
  answerRequests({ 'api/app/user/homework/scantron': { data: { hw_status: HWSTATUS.ISREVIEW } } });
  await openPage('homeworkDetail', { id: 3 }, { homeworkDetail: <Text>作业</Text>, homeworkReport: <Text>报告</Text> });
  // The card is already marked, so the answer page finds nothing to answer and the report replaces
  // it.
  await act(async () => globalRouter.push('answer', { id: 3 }));
  await screen.findByText('报告');
  // Leaves time for a late navigation, which would show in the route name below.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
  expect(globalRouter.getCurrentRoute()?.name).toBe('homeworkReport');
});

// The runs can be built right in the table, because creating one sends no request.
test.each([
  ['homework', homeworkRun(3)],
  ['exam', answerRun({ type: PracticeType.TEST, report_id: 3 })],
])('a school that has just closed takes no %s', async (_, run) => {
  // An alert without a page would wait for the next one.
  jest.spyOn(dialogs, 'showAlert').mockImplementation();
  const closed = { code: HttpCodeEnum.SCHOOL_DISABLE, msg: '校区已停用', data: null };
  answerRequests({
    'api/app/user/homework/scantron': { data: { hw_status: HWSTATUS.NOSUBMIT } },
    'api/app/user/homework/storeReport': closed,
    'api/app/practice/storeReport': closed,
  });
  // The reply carries `SCHOOL_DISABLE`, but the caller sees `SHOW_ALERT`.
  await expect(run.handIn(60)).rejects.toMatchObject({ code: HttpCodeEnum.SHOW_ALERT });
  // The global store outlives a case and restoring mocks does not touch it, so the flag is put
  // back by hand.
  globalStore.campusStore.isClosedShown = false;
});
