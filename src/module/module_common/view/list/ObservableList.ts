import { action, observableShallow } from 'mobx';

/** Rows that are shared with other pages: a change made there shows here. */
export class ObservableList<Item> {
  @observableShallow accessor data: Item[] = [];
  page = 1;

  @action setData(page: number, records: Item[], toRecord: (record: Item) => Item) {
    const added = records.map(toRecord);
    this.data = page === 1 ? added : [...this.data, ...added];
  }
}
