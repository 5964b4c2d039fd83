/*
 * Sets out what is expected of homework 3 for each status in a canned card, and of a hand-in that
 * is tried twice.
 */
import { answerRequests } from '@common/network/answerRequests';
import { HWSTATUS } from '@feature/practise/enum/practise';
import { homeworkRun } from './homeworkRun';

test.each([
  [HWSTATUS.NOSUBMIT, false],
  [HWSTATUS.NOREVIEW, true],
  [HWSTATUS.ISREVIEW, true],
  [HWSTATUS.EXPIRED, false],
  [HWSTATUS.HASWITHDRAWN, true],
])('a homework of status %i has only its report: %s', async (hw_status, hasReport) => {
  // `spyOn` returns the existing spy if there is one, so calls from an earlier case have to be
  // cleared first.
  const replace = jest.spyOn(globalRouter, 'replace').mockClear().mockImplementation();
  answerRequests({ 'api/app/user/homework/scantron': { data: { hw_status } } });
  expect(await homeworkRun(3)).toEqual(hasReport ? undefined : expect.objectContaining({ report_id: 3 }));
  expect(replace.mock.calls).toEqual(hasReport ? [['homeworkReport', { id: 3 }]] : []);
});

test('a hand-in whose reply was lost counts', async () => {
  // Kept in a variable, so that the status can change between the two tries.
  const card = { data: { hw_status: HWSTATUS.NOSUBMIT } };
  answerRequests({ 'api/app/user/homework/scantron': card });
  const run = await homeworkRun(3);
  await expect(run?.handIn(60)).rejects.toThrow();
  card.data.hw_status = HWSTATUS.NOREVIEW;
  await expect(run?.handIn(60)).resolves.toBe(true);
});
