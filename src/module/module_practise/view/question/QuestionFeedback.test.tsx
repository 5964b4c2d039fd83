/*
 * Mounts the feedback form three times around one question to show that a draft outlives the form,
 * and that sending it clears it.
 */
import { answerRequests } from '@common/network/answerRequests';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { QuestionBean } from '../../bean/QuestionBean';
import type { AnyQuestionStore } from '../../run/createStore';
import { QuestionContext } from './QuestionContext';
import { QuestionFeedback } from './QuestionFeedback';

test('an error report that was put aside is found again, until the school has it', async () => {
  const sent = answerRequests({ 'api/app/question/error/record': { data: {} } });
  const question = Object.assign(new QuestionBean(), { question_id: 11 });
  // The form reads just these two members here. The missing results and question type leave the
  // kind pressed below on offer.
  const store = { question, setSheet: () => {} } as unknown as AnyQuestionStore;
  const open = () =>
    render(
      <QuestionContext value={{ store }}>
        <QuestionFeedback />
      </QuestionContext>,
    );
  const first = await open();
  await fireEvent.press(screen.getByText('题干错误'));
  await fireEvent.changeText(screen.getByLabelText('错误描述'), '少了一个条件');
  await first.unmount();

  const second = await open();
  await fireEvent.press(screen.getByText('确认'));
  // Lets the answered request and what follows it finish, so the draft is dropped before the form
  // opens again.
  await act(async () => {});
  expect(sent.map(({ body }) => body)).toMatchObject([{ ques_id: 11, error_description: '少了一个条件' }]);
  await second.unmount();
  await open();
  expect(screen.getByLabelText('错误描述')).toHaveDisplayValue('');
});
