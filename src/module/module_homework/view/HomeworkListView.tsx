import { StyleSheet } from '@common/ui';
import { type RefreshListRef, RefreshListView } from '@common/view/list/RefreshListView';
import { RouteFocus } from '@common/view/load/RouteFocus';
import { useRef } from 'react';
import { View } from 'react-native';
import { HomeworkApi } from '../api/HomeworkApi';
import type { HomeworkBean } from '../bean/homeworkRecords';
import { HomeworkItemView } from './HomeworkItemView';

interface HomeworkListProps {
  /** 0: all of them. */
  status: number;
  classId: number;
}

export function HomeworkListView({ status, classId }: HomeworkListProps) {
  const list = useRef<RefreshListRef<HomeworkBean>>(null);
  return (
    <View style={styles.page}>
      <RouteFocus callback={() => list.current?.handlerScrollRefresh()} />
      <RefreshListView
        ref={list}
        onFetch={(page) => HomeworkApi.getHomeworkByStatus(page, status, classId)}
        renderItem={({ item }) => <HomeworkItemView data={item} />}
      />
    </View>
  );
}

/** The search stands above the list. */
const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 44 } });
