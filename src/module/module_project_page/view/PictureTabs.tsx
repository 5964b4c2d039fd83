/*
 * Draws a row of picture buttons and marks the one at the given place as selected. It holds no
 * state: a press reports the place, and the caller passes a new value.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PictureButton } from './CampaignPicture';

export interface PictureTab {
  /**
   * Also the key in the row, so it must be unique among the tabs.
   */
  name: string;
  chosen: Picture;
  other: Picture;
}

interface PictureTabsProps {
  tabs: PictureTab[];
  /** The place of the chosen one. */
  value: number;
  /**
   * Also called for the tab that is already chosen, which lets a caller undo the choice.
   */
  onChange(place: number): void;
  style?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
}

/** Tabs that are pictures: another one when chosen. */
export const PictureTabs = ({ tabs, value, onChange, style, tabStyle }: PictureTabsProps) => (
  <View accessibilityRole="tablist" style={[styles.tabs, style]}>
    {tabs.map(({ name, chosen, other }, place) => (
      <PictureButton
        key={name}
        accessibilityRole="tab"
        aria-selected={place === value}
        source={place === value ? chosen : other}
        name={name}
        style={tabStyle}
        onPress={() => onChange(place)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ tabs: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } });
