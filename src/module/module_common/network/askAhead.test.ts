/*
 * Checks answers fetched in advance with a question that numbers its replies, so each number shows
 * which call was served.
 */
import { answerTo, askAhead } from './askAhead';

test('an answer that was asked for ahead serves once, and only the user who was there', async () => {
  let answers = 0;
  const question = async () => {
    answers += 1;
    if (answers === 1) throw new Error('silence');
    return answers;
  };
  askAhead(question);
  // Lets the rejection remove the stored answer first.
  await new Promise(process.nextTick);
  // A failure serves nobody.
  expect(await answerTo(question)).toBe(2);
  askAhead(question);
  expect([await answerTo(question), await answerTo(question)]).toEqual([3, 4]);
  askAhead(question);
  // The stored 5 belongs to the state before this login, so 6 is asked anew.
  globalStore.accountStore.loginSuccess('token', 7, false);
  expect(await answerTo(question)).toBe(6);
});
