/*
 * Lists the announcements of a class page by page. A press on a row hands the title and the HTML
 * to the detail page as parameters, so that page needs no request of its own.
 */
import { formatTime } from '@common/helper/value/date';
import type { ScreenProps } from '@common/navigation/routes';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { MyClassesApi } from '../api/MyClassesApi';
import type { Announcement } from '../bean/classRecords';

/** All announcements of a class. */
export function MyClassAnnoucementScreenContainer(screen: ScreenProps<'myClassAnnoucement'>) {
  // The page number that the list hands to `onFetch` has to be passed on: `myAnnouncementList`
  // falls back to page 1, so without it each further load would bring the first announcements
  // again.
  const { id = 0 } = globalRouter.getParams(screen);
  return wrapWithSafe(
    <>
      <HeaderView title={'classAnnouncement'.itn()} />
      <RefreshListView
        onFetch={(page) => MyClassesApi.myAnnouncementList(id, page)}
        renderItem={({ item }) => <MyClassAnnouncementComponent data={item} />}
      />
    </>,
  );
}

/**
 * `content` is not shown in the row but has to travel with the press, since the detail page has no
 * other source for it. The date stays here and is not passed on.
 */
const MyClassAnnouncementComponent = ({ data: { title, content, created_at } }: { data: Announcement }) => (
  <Touchable style={styles.row} onPress={() => globalRouter.push('myAnnoucementDetail', { title, content })}>
    <Picture source={globalImages.module_myclasses_announcement_ic} style={styles.icon} />
    <View style={globalStyles.flex}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.date}>{formatTime(created_at, 'yyyy/MM/dd')}</Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { marginBottom: 12, padding: 15, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  icon: { width: 44, height: 44, marginRight: 12 },
  title: { fontSize: 15, lineHeight: 21, color: globalColors.titleColor },
  date: { marginTop: 6, fontSize: 12, color: globalColors.supportColor },
});
