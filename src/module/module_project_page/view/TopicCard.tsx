/*
 * Stacks an optional heading picture and the given children on a rounded, translucent sheet. The
 * caller's style comes last and can replace width, colour or corners, as `TierPage` does with a
 * full-width white sheet.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet } from '@common/ui';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CampaignPicture } from './CampaignPicture';

interface TopicCardProps {
  heading?: Picture;
  /** What the heading says. */
  name?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A light sheet on the campaign's ground. */
export const TopicCard = ({ heading, name, style, children }: TopicCardProps) => (
  <View style={[styles.card, style]}>
    {heading && <CampaignPicture source={heading} name={name} style={styles.heading} />}
    {children}
  </View>
);

/**
 * The ground's alpha D9 is 217 of 255, about 85 percent opaque. `overflow` cuts the heading and
 * the children at the round corners.
 */
const styles = StyleSheet.create({
  card: {
    width: 336,
    paddingBottom: 10,
    alignItems: 'center',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#FFFFFFD9',
  },
  heading: { width: 295 },
});
