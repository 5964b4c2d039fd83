import { isObservableObject } from 'mobx';
import { MapStore, type RecordId } from './MapStore';
import { StorageHelper } from './StorageHelper';

/**
 * One record for each id, shared by all lists and pages that show it: a like given on the detail page shows in the list.
 * The class makes its own fields observable.
 */
export class DetailMapStore<Item extends object> extends MapStore<Item> {
  constructor(
    private readonly tClass: new () => Item,
    private readonly uniqueKey = 'id',
  ) {
    super();
  }

  /** The shared record, with what has been received laid over it. */
  createObserveData(received: Partial<Item>): Item {
    const id = this.idOf(received);
    if (this.has(id)) this.save(received);
    else {
      const item = Object.assign(new this.tClass(), received);
      if (!isObservableObject(item)) console.warn(`${this.tClass.name} is not observable`);
      this.set(id, item);
    }
    return this.get(id);
  }

  save(received: Partial<Item>) {
    const id = this.idOf(received);
    if (this.has(id)) Object.assign(this.get(id), received);
    else this.set(id, received as Item);
  }

  /** Also keeps the given fields on the device. */
  saveSerialize(received: Partial<Item>, storageKey: string) {
    this.save(received);
    StorageHelper.save(storageKey, received);
  }

  /** At once what is known; the fields kept on the device arrive in the same record. */
  getSerialize(id: RecordId, storageKey: string, isCleared = false): Item {
    if (!this.has(id)) {
      this.set(id, new this.tClass());
      this.restore(storageKey, isCleared);
    }
    return this.get(id);
  }

  clearSerialize(storageKey: string) {
    StorageHelper.deleteItem(storageKey);
  }

  private async restore(storageKey: string, isCleared: boolean) {
    const stored = await StorageHelper.get<Partial<Item>>(storageKey);
    if (stored && typeof stored === 'object' && this.idOf(stored)) this.createObserveData(stored);
    if (isCleared) this.clearSerialize(storageKey);
  }

  private idOf(item: Partial<Item>): RecordId {
    return (item as Record<string, RecordId>)[this.uniqueKey];
  }
}
