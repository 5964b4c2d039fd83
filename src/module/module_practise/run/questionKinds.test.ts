/*
 * Checks how each kind of question reads, writes, compares and judges an answer. `question` builds
 * a bean from plain data, `kindOf` picks the kind by its `ques_type`, and the tables hold what
 * comes from the school beside what must come out.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { QuestionBean } from '../bean/QuestionBean';
import { QuestionTypeKey as Kind } from '../enum/practise';
import { type Answer, givenLetters, kindOf, noAnswer, optionsOf, plainAnswer } from './questionKinds';

const question = (ques_type: Kind, more: object = {}) => mapRecord(QuestionBean, { ques_type, ...more });
/**
 * Two blanks, the second with a list of accepted texts. The space in 'good night ' is deliberate:
 * right answers are trimmed too, or 'good night' would count as wrong.
 */
const blanks = { right_answer: ['x', ['y', 'good night ']] };

test.each<[title: string, kind: Kind, stored: unknown, written: string]>([
  ['one choice', Kind.SINGLECHOICE, '2', '2'],
  ['one choice as a number', Kind.JUDGMENT, 1, '1'],
  ['several choices with a gap', Kind.MULTIPLECHOICE, '1,,3', '1,3'],
  ['several choices as a list', Kind.INDEFINITECHOICE, [3, 1], '3,1'],
  ['blanks', Kind.FILLBLANK, 'x@@y', 'x@@y'],
  ['fewer blanks than there are', Kind.FILLBLANK, 'x', 'x@@'],
  ['empty blanks', Kind.FILLBLANK, ' @@', ''],
  ['what the keyboard adds to blanks', Kind.FILLBLANK, 'x @@ good night　', 'x@@good night'],
  ['a short answer', Kind.BRIEFANSWER, '{"content":"好","images":["a.png"]}', '{"content":"好","images":["a.png"]}'],
  ['a short answer that is no JSON', Kind.BRIEFANSWER, '好', ''],
  ['nothing', Kind.MULTIPLECHOICE, undefined, ''],
  ['a question of an unknown kind', 99 as Kind, 'x', ''],
])('%s is read and written', (_title, ques_type, stored, written) => {
  const asked = question(ques_type, blanks);
  expect(kindOf(asked).write(kindOf(asked).read(stored, asked))).toBe(written);
});

// Both forms must shrink to the same text. Choices are sorted, so '3,1' meets [1, 3]; a short
// answer is written anew with `content` first, and its escaped line breaks are dropped, so \n
// meets \r\n.
test.each([
  [Kind.MULTIPLECHOICE, '3,1', [1, 3]],
  [Kind.FILLBLANK, 'x @@y ', ['x', 'y']],
  [Kind.BRIEFANSWER, '{"content":"第一行\\n第二行 ","images":[]}', '{"images":[],"content":"第一行\\r\\n第二行"}'],
])('an answer of kind %i is known again as the school has stored it', (ques_type, sent, stored) => {
  const asked = question(ques_type, blanks);
  expect(plainAnswer(stored, asked)).toBe(plainAnswer(sent, asked));
});

test('what separates blanks cannot be typed into one', () => {
  expect(kindOf(question(Kind.FILLBLANK)).write({ ...noAnswer, blanks: ['a@@b', ''] })).toBe('ab@@');
});

/**
 * Ids 1 and 3 become the letters AC. The given [3, 1] becomes CA, which is the same set, while [1]
 * differs in length.
 */
const options = [{ id: 1 }, { id: 3 }];
test.each<[title: string, kind: Kind, answer: Partial<Answer>, status: number]>([
  ['all right options in another order', Kind.MULTIPLECHOICE, { ids: [3, 1] }, 1],
  ['one option too few', Kind.MULTIPLECHOICE, { ids: [1] }, 2],
  ['no option', Kind.SINGLECHOICE, {}, 3],
  ['any text that counts', Kind.FILLBLANK, { blanks: ['x ', ' good night'] }, 1],
  ['a wrong blank', Kind.FILLBLANK, { blanks: ['x', 'Good night'] }, 2],
  ['empty blanks', Kind.FILLBLANK, { blanks: ['', ' '] }, 3],
  ['a picture as answer', Kind.BRIEFANSWER, { images: ['a.png'] }, 4],
  ['an empty short answer', Kind.BRIEFANSWER, {}, 3],
])('the app judges %s', (_title, ques_type, answer, status) => {
  const right_answer = ques_type === Kind.FILLBLANK ? blanks.right_answer : JSON.stringify(options);
  const asked = question(ques_type, { right_answer });
  expect(kindOf(asked).judge({ ...noAnswer, ...answer }, asked)).toBe(status);
});

test('options and letters', () => {
  const ques_option = '[{"id":"1","content":"甲"}]';
  expect(optionsOf(question(Kind.SINGLECHOICE, { ques_option }))).toEqual([{ id: 1, content: '甲' }]);
  expect(optionsOf(question(Kind.SINGLECHOICE, { ques_option: 'no JSON' }))).toEqual([]);
  // The sort has to compare numbers: as texts, 26 would come before 3 and give AZC.
  expect(givenLetters({ ...noAnswer, ids: [3, 26, 1] })).toBe('ACZ');
});
