import { observable } from 'mobx';

/** The name that a search page hands to the list of teachers. */
export class AppointmentStore {
  @observable accessor searchText = '';

  setSearchText(text: string) {
    this.searchText = text;
  }

  resetSearchText() {
    this.searchText = '';
  }
}
