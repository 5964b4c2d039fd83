/*
 * Shows a picture and a label for the status of a face-to-face or live lesson. The label decides
 * whether anything is drawn at all.
 */
import { FaceStatusText, LivePlayStatusText, PlayStatus } from '@common/enum/CourseStatus';
import { isFace, isLive } from '@common/enum/CourseType';
import { Picture, StyleSheet, Text } from '@common/ui';

/**
 * Any status but the first two gets the picture for an ended lesson, so a new status needs a line
 * of its own here.
 */
function pictureOf(playType: number) {
  if (playType === PlayStatus.UN_START) return globalImages.module_course_ic_course_status_unstart;
  if (playType === PlayStatus.LOADING) return globalImages.module_course_ic_course_live_loading;
  return globalImages.module_course_ic_course_status_end;
}

/** How far a lesson is that takes place at a certain time; nothing for any other. */
export function LessonState({ type, playType }: { type: number; playType: number }) {
  // Other types get an empty table, so the lookup below finds no label and nothing is drawn. A
  // status that its table lacks ends the same way.
  const texts = isFace(type) ? FaceStatusText : isLive(type) ? LivePlayStatusText : {};
  if (!texts[playType]) return null;
  return (
    <>
      <Picture source={pictureOf(playType)} style={styles.icon} />
      <Text style={styles.text}>{texts[playType]}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 15, height: 15, marginLeft: 12, marginRight: 7 },
  text: { flexShrink: 0, fontSize: 12, color: globalColors.supportColor },
});
