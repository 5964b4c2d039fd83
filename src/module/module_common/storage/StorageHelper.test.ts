/*
 * Tests reading, updating and deleting JSON records, and what remains readable when the underlying
 * store throws. Failures are staged by spying on keyValueStore, below the helper.
 */
import { keyValueStore } from './keyValueStore';
import { StorageHelper } from './StorageHelper';

// Without this, the throwing store of the last test would stay in place.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['{"a":1}', { a: 1 }],
  ['no JSON', 'no JSON'],
  ['', null],
])('the text %j gives %j', async (text, value) => {
  keyValueStore.set('key', text);
  expect(await StorageHelper.get('key')).toEqual(value);
});

test.each([
  [{ a: 1, b: 1 }, { b: 2 }, { a: 1, b: 2 }],
  [{ a: 1 }, 'text', 'text'],
  ['text', { a: 1 }, { a: 1 }],
])('%j updated with %j gives %j', async (stored, value, result) => {
  await StorageHelper.saveWithPromise('key', stored);
  await StorageHelper.updateWithPromise('key', value);
  expect(await StorageHelper.get('key')).toEqual(result);
});

test('what a full device refuses lasts all the same, until another tab writes there', async () => {
  StorageHelper.save('key', 1);
  // The first write alone throws. The helper then remembers 2 beside the kept text 1, and once the
  // kept text turns into 3, its own no longer counts.
  jest.spyOn(keyValueStore, 'set').mockImplementationOnce(() => {
    throw new Error('full');
  });
  StorageHelper.save('key', 2);
  expect(StorageHelper.read('key')).toBe(2);
  keyValueStore.set('key', '3');
  expect(StorageHelper.read('key')).toBe(3);
});

test('a store that fails has nothing and harms nobody', async () => {
  const fail = () => {
    throw new Error('closed');
  };
  for (const method of ['get', 'set', 'remove'] as const) jest.spyOn(keyValueStore, method).mockImplementation(fail);
  expect(await StorageHelper.get('key')).toBeNull();
  StorageHelper.save('key', 1);
  // The remembered text is dropped before the removal throws, so the 1 does not come back.
  StorageHelper.deleteItem('key');
  expect(await StorageHelper.get('key')).toBeNull();
});
