import { observable } from 'mobx';

export type RecordId = number | string;

/** Records by id; a view that asks for one is drawn again when it is set. */
export class MapStore<Item extends object> {
  readonly data = observable.map<RecordId, Item>({}, { deep: false });

  /** An empty record stands in for one that is missing. */
  get(id: RecordId): Item {
    return this.data.get(id) ?? ({} as Item);
  }

  set(id: RecordId, item: Item) {
    this.data.set(id, item);
  }

  has(id: RecordId) {
    return this.data.has(id);
  }
}
