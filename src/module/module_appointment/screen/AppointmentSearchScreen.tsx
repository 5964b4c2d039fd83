import { SearchScreen } from '@common/view/search/SearchScreen';

/** Hands the name to the list of teachers below. */
export const AppointmentSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="APPOINTMENTHISTORYSEARCH"
    onSubmitText={(text) => globalStore.appointmentStore.setSearchText(text)}
  />
);
