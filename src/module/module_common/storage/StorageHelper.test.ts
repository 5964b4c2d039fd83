import { keyValueStore } from './keyValueStore';
import { StorageHelper } from './StorageHelper';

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

test('a store that fails has nothing and harms nobody', async () => {
  const fail = () => {
    throw new Error('full');
  };
  jest.spyOn(keyValueStore, 'get').mockImplementation(fail);
  jest.spyOn(keyValueStore, 'set').mockImplementation(fail);
  StorageHelper.save('key', 1);
  expect(await StorageHelper.get('key')).toBeNull();
});
