/*
 * Tests how one record per id is filled, shared and restored from the device. The tests drive the
 * store through its public methods and look at the records it returns, and at what StorageHelper
 * then holds. The spy on console.warn is shared by them all and nothing here resets it, so the
 * first test must run before the one that provokes a warning.
 */
import { autorun, observable } from 'mobx';
import { DetailMapStore } from './DetailMapStore';
import { StorageHelper } from './StorageHelper';

class PostBean {
  @observable accessor id = 0;
  @observable accessor likes = 0;
  @observable accessor title = '';
}

class PlainBean {
  id = 0;
}

const warn = jest.spyOn(console, 'warn').mockImplementation();
let store: DetailMapStore<PostBean>;
beforeEach(() => {
  store = new DetailMapStore(PostBean);
});

test('every page shares the record of an id and sees it change', () => {
  const post = store.createObserveData({ id: 1, title: '作业', likes: 1 });
  const seen: number[] = [];
  const stop = autorun(() => seen.push(store.get(1).likes));
  // The second call assigns into the existing record, so the title stays and the observer runs
  // once more, for likes alone.
  expect(store.createObserveData({ id: 1, likes: 2 })).toBe(post);
  expect(post).toMatchObject({ title: '作业', likes: 2 });
  expect(seen).toEqual([1, 2]);
  expect(warn).not.toHaveBeenCalled();
  stop();
});

test('a missing record is empty and is not kept', () => {
  expect(store.get(5)).toEqual({});
  expect(store.has(5)).toBe(false);
  new DetailMapStore(PlainBean).createObserveData({ id: 1 });
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('PlainBean'));
});

test.each([
  ['fills the record', { id: 1, likes: 5 }, 5],
  ['without an id stays aside', { likes: 5 }, 0],
  ['of another kind stays aside', 'text', 0],
])('what the device kept %s', async (_, stored, likes) => {
  StorageHelper.save('post', stored);
  const post = store.getSerialize(1, 'post', true);
  // Restoring waits for a promise, so the record is still fresh here and fills a tick later.
  expect(post.likes).toBe(0);
  await new Promise(process.nextTick);
  expect(post.likes).toBe(likes);
  expect(await StorageHelper.get('post')).toBeNull();
});

test('only the given fields are kept on the device', async () => {
  store.createObserveData({ id: 1, title: '作业' });
  // Memory merges both calls, but the device gets just the second argument, without the title.
  store.saveSerialize({ id: 1, likes: 3 }, 'post');
  expect(await StorageHelper.get('post')).toEqual({ id: 1, likes: 3 });
});
