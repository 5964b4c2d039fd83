/*
 * Lists provinces, cities and schools in the order in which campusStore holds them: headings for
 * the first two, a CampusView to press for a school. A row of another type draws nothing.
 */
import { StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { CampusView } from './CampusView';

/** All schools under their provinces and cities. */
export const CampusList = observer(({ isFromRegister }: { isFromRegister: boolean }) => {
  const { campusList } = globalStore.campusStore;
  return (
    <ScrollView>
      {campusList.map((row, index) => {
        // Rows are keyed by position; state added to a CampusView would stay at that position when
        // the list changes, not follow its school.
        const key = String(index);
        // Refers to the whole list, not to a city: of 5 rows the one with index 4.
        const isLastItem = index === campusList.length - 1;
        switch (row.type) {
          case 'province':
            return (
              <View key={key} style={styles.province}>
                <Text style={styles.provinceName}>{row.value}</Text>
              </View>
            );
          case 'city':
            return (
              <Text key={key} style={styles.city}>
                {row.value}
              </Text>
            );
          case 'school':
            return <CampusView key={key} data={row} isFromRegister={isFromRegister} isLastItem={isLastItem} />;
        }
      })}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  province: {
    height: 44,
    paddingHorizontal: 15,
    justifyContent: 'center',
    backgroundColor: globalColors.backgroundColor,
  },
  provinceName: { fontSize: 16, fontWeight: '600' },
  city: { marginHorizontal: 15, marginTop: 16, marginBottom: 12, fontSize: 16, color: globalColors.titleColor },
});
