/*
 * Draws a strip of three parts: the average as a number, the same average as read-only stars above
 * the count of comments, and the fixed full mark of 5.0. It holds no state and does no averaging;
 * the caller hands over both values, and the words around the count come from the translations.
 */
import { itnFormat } from '@common/i18n/translations';
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import { Rate } from './Rate';

interface CommentHeadProps {
  data: {
    /** With one decimal. */
    comment_grade: string;
    /**
     * The total that the server reports, which may be more than the comments loaded so far and
     * averaged in the grade.
     */
    comment_count: number;
  };
}

/** The average of all comments, above their list. */
export const CommentHead = ({ data: { comment_grade, comment_count } }: CommentHeadProps) => (
  <View style={styles.head}>
    <Text style={styles.grade}>{Number(comment_grade).toFixed(1)}</Text>
    <View style={styles.middle}>
      <Rate readonly rate={comment_grade} starStyle={styles.star} />
      <Text style={styles.count}>{itnFormat('totalRate', { number: comment_count })}</Text>
    </View>
    <View style={styles.full}>
      <Text style={styles.fullGrade}>5.0</Text>
      <Text style={styles.count}>{itnFormat('fullMarks')}</Text>
    </View>
  </View>
);

/**
 * The outer parts have fixed widths, so only the middle one follows the width of the screen.
 */
const styles = StyleSheet.create({
  head: {
    height: 75,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: globalColors.backgroundColor,
  },
  grade: { width: 90, fontSize: 32, fontWeight: 'bold', color: globalColors.mainColor, textAlign: 'center' },
  middle: { flex: 1, gap: 8 },
  star: { width: 17, height: 17 },
  count: { fontSize: 12, color: globalColors.supportColor },
  full: {
    width: 80,
    alignItems: 'center',
    gap: 4,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: globalColors.splitLineDark,
  },
  fullGrade: { fontSize: 18, color: globalColors.contentColor },
});
