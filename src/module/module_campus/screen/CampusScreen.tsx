/*
 * Lets the user pick a school, either to visit or to register with, depending on the `source`
 * parameter. Both ways share the list from campusStore; registering adds a hint and the
 * RegisterBar, visiting shows the current school on top. The rows write the choice to the store,
 * and as an observer the page follows it.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { proposeSavedSchool } from '../store/chooseSchool';
import { CampusList } from '../view/CampusList';
import { RegisterBar } from '../view/RegisterBar';
import { SchoolName } from '../view/SchoolName';

/** Changes the school that the app shows, or says which one a new user registers with. */
export const CampusScreen = observer((screen: ScreenProps<'campus'>) => {
  const { campusStore } = globalStore;
  const { campusList, currentSchool } = campusStore;
  // Any other source, or none, means visiting.
  const isFromRegister = globalRouter.getParamsByKey(screen, 'source') === 'register';
  // Used as the effect's trigger: when the id is emptied the saved school is proposed again, and
  // once it is set the effect does nothing.
  const { id } = campusStore.registerCurrentSchool;
  useEffect(() => {
    // The login page below forgets the choice when a reload brings both back.
    if (!id) proposeSavedSchool();
  }, [id]);
  // Refreshes rows that are already there; with an empty list LoadDataContainerView fetches
  // instead. A failed refresh is ignored, as the old rows can still be chosen from.
  useEffect(() => {
    // The rows known since the start stand until the new ones are there.
    if (campusStore.campusList.length) campusStore.loadCampusList().catch(() => undefined);
  }, []);

  return wrapWithBottomSafe(
    <View style={styles.page}>
      <HeaderView title={`选择${isFromRegister ? '注册' : '访问'}校区`} />
      {isFromRegister ? (
        <View style={styles.hint}>
          <Text style={styles.hintText}>请选择你要注册的校区</Text>
        </View>
      ) : (
        <View style={styles.current}>
          <Text style={styles.label}>当前校区:</Text>
          <View style={styles.currentSchool}>{currentSchool?.school && <SchoolName school={currentSchool} />}</View>
        </View>
      )}
      {campusList.length ? (
        <CampusList isFromRegister={isFromRegister} />
      ) : (
        <LoadDataContainerView onFetch={() => campusStore.loadCampusList()}>
          <EmptyStateView />
        </LoadDataContainerView>
      )}
      {isFromRegister && <RegisterBar />}
    </View>,
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  hint: { height: 32, paddingLeft: 15, justifyContent: 'center' },
  hintText: { color: '#808080' },
  current: { marginTop: 10, marginHorizontal: 15 },
  label: { fontSize: 12, color: '#808080' },
  currentSchool: { height: 44, flexDirection: 'row', alignItems: 'center' },
});
