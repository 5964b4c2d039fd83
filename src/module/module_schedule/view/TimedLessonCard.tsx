import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface TimedLessonCardProps {
  /** The picture of a clock. */
  clock: number;
  time: string;
  tags: string[];
  title: string;
  /** What else is known; empty ones are left out. */
  lines: string[];
  /** Absent where a press does nothing. */
  onPress?(): void;
  /** At the end of the first line, of the title, and of the last line. */
  corner?: ReactNode;
  state?: ReactNode;
  menu: ReactNode;
  children?: ReactNode;
}

interface LessonStateProps {
  text: string;
  image: number;
  isLive: boolean;
}

/** How far a lesson is. */
export const LessonState = ({ text, image, isLive }: LessonStateProps) => (
  <View style={globalStyles.rowItemCenter}>
    <Picture source={image} style={styles.icon} />
    <Text style={[styles.text, isLive && { color: globalColors.mainColor }]}>{text}</Text>
  </View>
);

/** A lesson at a certain time. All of the card takes a tap; for keys and screen readers its title does. */
export const TimedLessonCard = ({ clock, time, tags, title, lines, onPress, ...props }: TimedLessonCardProps) => (
  <Touchable
    accessible={false}
    accessibilityRole={undefined}
    tabIndex={-1}
    // A disabled card would disable the buttons in it for screen readers.
    activeOpacity={onPress ? undefined : 1}
    style={styles.card}
    onPress={onPress}
  >
    <View style={globalStyles.rowItemCenter}>
      <Picture source={clock} style={styles.icon} />
      <Text style={styles.time}>{time}</Text>
      {props.corner}
    </View>
    <View style={[globalStyles.rowItemCenter, styles.line, styles.head]}>
      {tags.map((tag) => (
        <Text key={tag} style={styles.tag}>
          {tag}
        </Text>
      ))}
      <Touchable clickEnable={onPress !== undefined} style={globalStyles.flex} onPress={onPress}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Touchable>
      {props.state}
    </View>
    <View style={styles.foot}>
      <View style={globalStyles.flex}>
        {lines.map(
          (line, index) =>
            line.trim() !== '' && (
              <Text key={index} style={[styles.text, styles.line]}>
                {line}
              </Text>
            ),
        )}
      </View>
      {props.menu}
    </View>
    {props.children}
  </Touchable>
);

const styles = StyleSheet.create({
  card: { marginBottom: 1, padding: 15, backgroundColor: 'white' },
  icon: { width: 15, height: 15, marginRight: 5 },
  time: { flex: 1, fontSize: 13, color: globalColors.contentColor },
  line: { marginTop: 8 },
  head: { columnGap: 6 },
  text: { fontSize: 12, color: globalColors.supportColor },
  tag: {
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderRadius: 3,
    borderColor: globalColors.mainColor2,
    fontSize: 11,
    color: globalColors.mainColor2,
  },
  title: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  foot: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 10 },
});
