/*
 * Joins a bar of picture tabs to the classes of the chosen tab, while the parent holds which one
 * that is.
 */
import type { Picture } from '@common/res/globalImages';
import type { StyleProp, ViewStyle } from 'react-native';
import { type ClassPicture, ClassPictures } from './ClassPictures';
import { type PictureTab, PictureTabs } from './PictureTabs';

export interface ClassTab extends PictureTab {
  classes: ClassPicture[];
}

export const classTab = (name: string, chosen: Picture, other: Picture, classes: ClassPicture[]): ClassTab => ({
  name,
  chosen,
  other,
  classes,
});

/**
 * All but classStyle goes on to PictureTabs. The value must be a place within tabs: with two tabs
 * 0 or 1, as the classes are read from there unchecked.
 */
interface ClassTabsProps {
  tabs: ClassTab[];
  /** The place of the chosen one. */
  value: number;
  onChange(place: number): void;
  style?: StyleProp<ViewStyle>;
  tabStyle: StyleProp<ViewStyle>;
  classStyle: StyleProp<ViewStyle>;
}

/** Tabs, and below them the classes of the chosen one. */
export const ClassTabs = ({ classStyle, ...bar }: ClassTabsProps) => (
  <>
    <PictureTabs {...bar} />
    <ClassPictures classes={bar.tabs[bar.value].classes} style={classStyle} />
  </>
);
