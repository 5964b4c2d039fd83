/*
 * Lists the homework of one status in one class. The list view supplies the page number, and the
 * arrow function adds status and class to the request.
 */
import { StyleSheet } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { HomeworkApi } from '../api/HomeworkApi';
import { HomeworkItemView } from './HomeworkItemView';

interface HomeworkListProps {
  /** 0: all of them. */
  status: number;
  /**
   * Goes into the request as it is; the homework screen passes 0 when its route names no class.
   */
  classId: number;
}

export function HomeworkListView({ status, classId }: HomeworkListProps) {
  return (
    <View style={styles.page}>
      <RefreshListView
        onFetch={(page) => HomeworkApi.getHomeworkByStatus(page, status, classId)}
        renderItem={({ item }) => <HomeworkItemView data={item} />}
      />
    </View>
  );
}

/** The search stands above the list. */
const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 44 } });
