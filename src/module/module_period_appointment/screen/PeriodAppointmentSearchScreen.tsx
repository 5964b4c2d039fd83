import { SearchScreen } from '@common/view/search/SearchScreen';

/** Hands the name to the list of teachers below. */
export const PeriodAppointmentSearchScreen = () => (
  <SearchScreen
    searchHistorySaveKey="PERIODAPPOINTMENTHISTORYSEARCH"
    onSubmitText={(text) => globalStore.periodAppointmentStore.setSearchText(text)}
  />
);
