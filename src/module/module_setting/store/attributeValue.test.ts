/*
 * Checks by table how attribute kinds treat what the school has stored. A value goes through
 * readAttribute, and the result is shown, tested for being filled and turned back into what is
 * sent. The first table holds complete values that must come back unharmed, the second incomplete
 * ones that must not count as filled.
 */
import { AttrTypeEnum as Kind } from '@common/enum/CommonEnums';
import { goAbroad } from '@common/helper/value/goAbroad';
import { attributeKinds, hasAnswer, readAttribute } from './attributeValue';

/**
 * There is no option 5: the stored "2,5,7" shows two names, yet all three ids are sent back.
 */
const options = [
  { id: 2, name: '考研' },
  { id: 7, name: '编程' },
];
/**
 * The district has an id but no name. The text shown passes over it, while the id still travels.
 */
const address = { province_id: 1, city_id: 2, district_id: 3, province_name: '广东省', city_name: '广州市' };
/**
 * Months count from 0, so 4 is May. The day lies before 1970, which makes the seconds negative,
 * and the sign has to survive reading and sending.
 */
const midnight = new Date(1969, 4, 1).getTime() / 1000;
/** An hour earlier than those of other years. */
const summerMidnight = Date.parse('1988-07-01T00:00+09:00') / 1000;

beforeEach(() => void goAbroad());
afterEach(() => jest.restoreAllMocks());

// The columns are the title, the kind, what is stored, the text shown and what is sent. For the
// identity numbers the text keeps the first three characters and those from the fifteenth on: four
// of 18, but only one of 15.
test.each([
  ['an option', Kind.SINGLE_SELECT, { attr_val: '7' }, '编程', { attr_val_id: '7' }],
  ['options, one of them gone', Kind.MULTI_SELECT, { attr_val: '2,5,7' }, '考研,编程', { attr_val_id: '2,5,7' }],
  ['a line', Kind.SINGLE_TEXT, { attr_val: '中山大学' }, '', { attr_val_id: '中山大学' }],
  ['a text', Kind.MULTI_TEXT, { attr_val: '通过考试' }, '通过考试', { attr_val_id: '通过考试' }],
  [
    'a long number',
    Kind.ID_CARD,
    { attr_val: '440106200002291234' },
    '440****1234',
    { attr_val_id: '440106200002291234' },
  ],
  ['a short number', Kind.ID_CARD, { attr_val: '440106000229123' }, '440****3', { attr_val_id: '440106000229123' }],
  ['a day long ago', Kind.DATE, { attr_val: String(midnight) }, '1969-05-01', { attr_val_id: String(midnight) }],
  [
    'a day of summer time',
    Kind.DATE,
    { attr_val: String(summerMidnight) },
    '1988-07-01',
    { attr_val_id: String(summerMidnight) },
  ],
  ['a time', Kind.TIME_RANGE, { start_time: 5, end_time: 9 }, '', { start_time: 5, end_time: 9 }],
  ['a picture', Kind.SINGLE_IMAGE, { attr_val: 'a.png' }, '查看', { attr_val_id: 'a.png' }],
  ['pictures', Kind.MULTI_IMAGE, { attr_val: '["a.png","b.png"]' }, '查看', { attr_val_id: ['a.png', 'b.png'] }],
  [
    'an address without a district',
    Kind.ADDRESS,
    { ...address, address: '1 号' },
    '广东省广州市1 号',
    { type: Kind.ADDRESS, province_id: 1, city_id: 2, district_id: 3, address: '1 号' },
  ],
])('%s is shown, and sent as it came', (_title, type, stored, text, sent) => {
  const attribute = readAttribute({ id: 1, attr: '', type, is_required: 2, value: options }, stored, 'attr_val');
  expect(attributeKinds[type].show(attribute)).toBe(text);
  expect(attributeKinds[type].isFilled(attribute.given)).toBe(true);
  expect(attributeKinds[type].send(attribute.given, 'attr_val_id')).toEqual(sent);
});

// The last two columns are isFilled and hasAnswer, which differ for the address: without a street
// it is not complete, but it still counts as an answer, so answersOf would send it along.
test.each([
  ['pictures that cannot be read', Kind.MULTI_IMAGE, { attr_val_id: 'a.png' }, false, false],
  ['one end of a time', Kind.TIME_RANGE, { start_time: 5 }, false, false],
  ['an area without a street', Kind.ADDRESS, address, false, true],
  ['nothing', Kind.SINGLE_TEXT, '' as const, false, false],
])('%s: filled %#', (_title, type, stored, isFilled, isSent) => {
  const attribute = readAttribute({ id: 1, attr: '', type, is_required: 1 }, stored, 'attr_val_id');
  expect([attributeKinds[type].isFilled(attribute.given), hasAnswer(attribute)]).toEqual([isFilled, isSent]);
});
