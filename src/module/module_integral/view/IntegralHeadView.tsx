/*
 * Draws a row with the user's picture, name and points, and leaves room at the right for whatever
 * the caller passes, such as a `HeadButton`. Both parts only show what they are given.
 */
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface IntegralHeadViewProps {
  /** The user's picture. */
  img: string;
  /**
   * Cut after one line, so a long name cannot change the height of the row.
   */
  name: string;
  /** The user's points; empty until they are known. */
  integral: number | '';
  /**
   * Without it the name and the points take the rest of the row.
   */
  rightView?: ReactNode;
}

/** The user with the points, on a picture. */
export const IntegralHeadView = ({ img, name, integral, rightView }: IntegralHeadViewProps) => (
  <View style={styles.row}>
    <ImageExt source={{ uri: img }} style={styles.avatar} />
    <View style={globalStyles.flex}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text style={styles.points}>{`积分:  ${integral}`}</Text>
    </View>
    {rightView}
  </View>
);

/** What stands at its right. */
export const HeadButton = ({ text, onPress }: { text: string; onPress(): void }) => (
  <Touchable style={styles.button} hitSlop={8} onPress={onPress}>
    <Text style={styles.buttonText}>{text}</Text>
  </Touchable>
);

/**
 * Texts and borders are white and the row has no background, so the caller must put it on a darker
 * ground.
 */
const styles = StyleSheet.create({
  row: { padding: 15, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  avatar: { width: 54, height: 54, borderRadius: 27 },
  name: { fontSize: 17, fontWeight: 'bold', color: 'white' },
  points: { marginTop: 8, fontSize: 14, color: 'white' },
  button: {
    height: 28,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'white',
    borderRadius: 14,
  },
  buttonText: { fontSize: 13, color: 'white' },
});
