import { listOf } from '@common/helper/load/listOf';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { CommentTypeEnun } from '@common/view/comment/CommentBean';
import { CommentList } from '@common/view/comment/CommentList';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { TeacherApi } from '../api/TeacherApi';
import type { TeacherDetailStore } from '../store/TeacherDetailStore';
import { PeriodAppointmentTeacherItem } from './PeriodAppointmentTeacherItem';

/** What students say of a teacher's lessons: of those for hours, and of those for money. */
export const TeacherComments = observer(({ store }: { store: TeacherDetailStore }) => {
  const { hasLevel, isPeriods, showsHours, inviterTeacher } = store;
  const hasBoth = hasLevel && isPeriods;
  return (
    <View style={globalStyles.flex}>
      {hasBoth && (
        <View accessibilityRole="tablist" style={styles.kinds}>
          <Kind name="课时约课" isActive={showsHours} onPress={() => store.changeActive(true)} />
          <Kind name="计费约课" isActive={!showsHours} onPress={() => store.changeActive(false)} />
        </View>
      )}
      {inviterTeacher && (showsHours || !hasBoth) ? (
        <RefreshListView
          enableLoadMore={false}
          contentContainerStyle={styles.hours}
          onFetch={async () => (await TeacherApi.getCommentList(inviterTeacher.teacher_id))?.inviteComment?.list}
          renderItem={({ item }) => <PeriodAppointmentTeacherItem data={item} />}
        />
      ) : (
        <StudentEvaluationView teacherId={store.id} />
      )}
    </View>
  );
});

const Kind = ({ name, isActive, onPress }: { name: string; isActive: boolean; onPress(): void }) => (
  <Touchable
    accessibilityRole="tab"
    aria-selected={isActive}
    style={[styles.kind, isActive && styles.active]}
    onPress={onPress}
  >
    <Text style={[styles.kindText, isActive && styles.activeText]}>{name}</Text>
  </Touchable>
);

function StudentEvaluationView({ teacherId }: { teacherId: number }) {
  const [tags, setTags] = useState<{ title: string; count: number }[]>([]);
  const [isOpen, setOpen] = useState(false);
  const load = async (page: number) => {
    const reply = await TeacherApi.getCommentList(teacherId, page);
    setTags(listOf(reply?.tag));
    return reply?.comment;
  };
  return (
    <View style={styles.comments}>
      {tags.length > 0 && (
        <View style={[styles.tags, !isOpen && styles.folded]}>
          {tags.map(({ title, count }) => (
            <Text key={title} numberOfLines={1} style={styles.tag}>
              {`${title}(${count})`}
            </Text>
          ))}
          <Touchable
            accessibilityLabel={isOpen ? '收起' : '展开'}
            hitSlop={10}
            style={styles.toggle}
            onPress={() => setOpen(!isOpen)}
          >
            <Picture
              source={isOpen ? globalImages.module_common_icon_up : globalImages.module_common_icon_drop}
              style={styles.arrow}
            />
          </Touchable>
        </View>
      )}
      <CommentList type={CommentTypeEnun.TEACHER} onFetch={load} />
    </View>
  );
}

const ORANGE = 'rgba(234, 122, 47, 1)';

const styles = StyleSheet.create({
  kinds: { marginTop: 18, marginLeft: 17, flexDirection: 'row', columnGap: 8 },
  kind: { width: 80, height: 26, borderRadius: 13, justifyContent: 'center', backgroundColor: '#F7F7F7' },
  active: { backgroundColor: 'rgba(252,86,35,0.08)' },
  kindText: { fontSize: 12, textAlign: 'center', color: '#666666' },
  activeText: { color: globalColors.mainColor },
  hours: { paddingTop: 22 },
  comments: { flex: 1, marginHorizontal: 10, paddingVertical: 15 },
  tags: {
    paddingLeft: 10,
    paddingRight: 30,
    paddingBottom: 5,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 12,
    overflow: 'hidden',
  },
  folded: { height: 30 },
  tag: {
    width: 90,
    height: 25,
    marginBottom: 8,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: ORANGE,
    fontSize: 12,
    lineHeight: 23,
    textAlign: 'center',
    color: ORANGE,
  },
  toggle: { position: 'absolute', top: 2, right: 10 },
  arrow: { width: 18, height: 18 },
});
