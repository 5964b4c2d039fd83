/*
 * Keeps track of which tab is open and mounts its panel over the list given as children. A press
 * passes a guard, then opens or closes the panel, then is reported to the owner; the owner can
 * also turn a panel through the ref. A closing panel stays mounted until its slide has ended, so
 * the open index and the closing flag must be read together.
 */
import { tapGuard } from '@common/helper/send/tapGuard';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { StyleSheet, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { DropdownPanel, type PanelPosition, slide } from './DropdownPanel';
import type { FilterTab } from './FilterTab';

interface MenuTab {
  title: string;
  tabType?: FilterTab['tabType'];
  /** Something is chosen: for screen readers. */
  isSelected?: boolean;
}

interface DropdownMenuProps {
  tabs: MenuTab[];
  renderTab(index: number, isOpen: boolean, title: string): ReactNode;
  /** The open tab's panel, if it has one. */
  renderContent(index: number, title: string): ReactNode;
  /** Where each tab's panel stands; at the top by default. */
  contentPositions?: (PanelPosition | '')[];
  /**
   * Called for each press that passes the guard, also for a tab that opens no panel.
   */
  onTabPressCallBack?(index: number): void;
  tabHeight?: number;
  tabTouchStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<DropdownMenuRef>;
}

export interface DropdownMenuRef {
  /**
   * Toggles like a press, but without the guard and without `onTabPressCallBack`, so a choice made
   * in a panel can close it.
   */
  openOrClosePanel(index: number): void;
}

/** A row of tabs above a list; a press on a tab opens its panel over the list. */
export const DropdownMenu = observer(({ tabs, tabHeight = 40, children, ref, ...props }: DropdownMenuProps) => {
  // -1 while no tab is open; `tabs[-1]` is undefined, so no panel is drawn then.
  const [activityIndex, setActivityIndex] = useState(-1);
  const [isClosing, setClosing] = useState(false);
  // One value moves every panel and its mask: 0 is hidden, 1 is fully in. It must outlive the
  // renders, hence the state.
  const [progress] = useState(() => new Animated.Value(0));
  /** A press while a panel moves is ignored. */
  const [isFastDoubleClick] = useState(() => tapGuard(310));

  const openOrClosePanel = (index: number) => {
    // A sort tab has nothing to open, so the index and any open panel are left alone.
    if (tabs[index]?.tabType === 'sort') return;
    // A panel that is already on its way out counts as closed, so calling again for the same tab
    // brings it back in.
    const isOpen = index === activityIndex && !isClosing;
    setClosing(isOpen);
    setActivityIndex(index);
    // The index is cleared only after the slide, or the panel would vanish at once. If tab 0 was
    // closing and tab 2 has been opened since, the current index is 2 and stays.
    if (isOpen) slide(progress, 0, () => setActivityIndex((current) => (current === index ? -1 : current)));
    // A new panel comes in by itself, once it is measured.
    else if (index === activityIndex) slide(progress, 1);
  };
  useImperativeHandle(ref, () => ({ openOrClosePanel }));

  const onPress = (index: number) => {
    // The guard's 310 is just longer than the 300 of a slide. It comes first, so an ignored press
    // does not reach the owner either.
    if (isFastDoubleClick()) return;
    openOrClosePanel(index);
    props.onTabPressCallBack?.(index);
  };

  const panel = tabs[activityIndex] && props.renderContent(activityIndex, tabs[activityIndex].title);
  // The bar's height and the panel area's offset share this scaled value, so the area begins right
  // below the tabs.
  const top = adapterSize(tabHeight);
  return (
    <View style={styles.page}>
      {tabs.length > 0 && (
        <View style={[styles.tabs, { height: top }]}>
          {tabs.map(({ title, tabType, isSelected }, i) => (
            <Touchable
              key={i}
              aria-selected={isSelected}
              aria-expanded={tabType === 'sort' || tabType === 'normal' ? undefined : i === activityIndex}
              activeOpacity={1}
              style={[styles.tab, props.tabTouchStyle]}
              onPress={() => onPress(i)}
            >
              {props.renderTab(i, i === activityIndex, title)}
            </Touchable>
          ))}
        </View>
      )}
      {children}
      {panel && (
        <View style={[styles.area, { top }]}>
          <DropdownPanel
            key={activityIndex}
            position={props.contentPositions?.[activityIndex] || 'top'}
            progress={progress}
            isClosing={isClosing}
            onClose={() => openOrClosePanel(activityIndex)}
          >
            {panel}
          </DropdownPanel>
        </View>
      )}
    </View>
  );
});

/**
 * The area clips its content, so a panel waiting above its top edge does not show over the tabs.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { zIndex: 1, flexDirection: 'row' },
  tab: { flex: 1 },
  area: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
});
