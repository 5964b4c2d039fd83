/*
 * Lays server data of every odd shape over a small class and compares the record with the
 * defaults; a row names only the fields that differ from them.
 */
import { mapRecord, mapRecords } from './mapRecord';

class LessonBean {
  id = 0;
  /**
   * Not 0, so that the text '0' that became a number can be told from a default that stayed.
   */
  state = 2;
  name = '';
  teachers: string[] = [];
  room?: { id: number };
}

const defaults = { id: 0, state: 2, name: '', teachers: [], room: undefined };

test.each([
  [
    { id: 5, name: '数学', teachers: ['王'], room: { id: 1 } },
    { id: 5, name: '数学', teachers: ['王'], room: { id: 1 } },
  ],
  [
    { id: '5', state: '0', name: 2027 },
    { id: 5, state: 0, name: '2027' },
  ],
  [{ id: '', state: 'open', name: null, teachers: undefined }, {}],
  [{ name: ['a'], teachers: { 0: 'a' } }, {}],
  [{ name: { text: 'a' } }, {}],
  [{ extra: 'kept' }, { extra: 'kept' }],
  [null, {}],
  [undefined, {}],
  [[{ id: 5 }], {}],
  ['text', {}],
])('%j', (data, fields) => {
  // The spread below loses the class, so the class is checked by itself.
  const record = mapRecord(LessonBean, data);
  expect(record).toBeInstanceOf(LessonBean);
  expect({ ...record }).toEqual({ ...defaults, ...fields });
});

test('a list that is none has no records', () => {
  expect(mapRecords(LessonBean, [{ id: '1' }, null]).map(({ id }) => id)).toEqual([1, 0]);
  expect(mapRecords(LessonBean, { id: 1 })).toEqual([]);
});
