/*
 * Shows two pills under a lesson with two teachers, one for each room's recording. Both appear as
 * soon as either room passes showStudyPlayBackView, and each is coloured by its own
 * isStudyPlayBackEnd, so one can be grey beside the other.
 */
import { isStudyPlayBackEnd, showStudyPlayBackView } from '@common/enum/CourseStatus';
import { isDoubleTeacher } from '@common/enum/CourseType';
import { StyleSheet } from '@common/ui';
import type { RoomSize } from '@common/view/player/Lesson';
import { View } from 'react-native';
import { PillButton } from './RoomLine';

interface RoomReplaysProps {
  type: number;
  /** How far the lesson is in each room. */
  big: number;
  small: number;
  /**
   * Also called from a grey pill, so the receiver must cope with a room that has no recording yet.
   */
  onPress(room: RoomSize): void;
}

/** The recordings of a lesson with two teachers. */
export const RoomReplays = ({ type, big, small, onPress }: RoomReplaysProps) =>
  isDoubleTeacher(type) &&
  (showStudyPlayBackView(big) || showStudyPlayBackView(small)) && (
    <View style={styles.rooms}>
      <PillButton title="查看大教室回放" isEnabled={isStudyPlayBackEnd(big)} onPress={() => onPress('big')} />
      <PillButton title="查看小教室回放" isEnabled={isStudyPlayBackEnd(small)} onPress={() => onPress('small')} />
    </View>
  );

const styles = StyleSheet.create({
  rooms: { marginTop: 10, flexDirection: 'row', justifyContent: 'flex-end', columnGap: 10 },
});
