/*
 * Shows the options of one single-choice tab as a tab bar, with an optional button at its right
 * end that opens all of them on a full-screen sheet. A change of tab and a press on the sheet both
 * go through choose, which writes the index into `tab` and then calls onSelect. The component
 * keeps no state of its own: the page it passes on is read from `tab` at each render.
 */
import { itnFormat } from '@common/i18n/translations';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { isWeb } from '@common/style/device';
import { Picture, StyleSheet, Tabs, Touchable } from '@common/ui';
import { showFullScreenModal } from '@common/ui/modal/dialogs';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type SingleTab, textOf } from './FilterTab';
import { SingleMoreView } from './SingleMoreView';

interface SingleTabBarProps {
  tab: SingleTab;
  needFilterButton?: boolean;
  tabBarBackgroundColor?: string;
  /** After a choice was written into `tab`. */
  onSelect(): void;
  /** One page for each option. */
  children?: ReactNode;
}

/** The options of a menu's only tab, side by side. */
export function SingleTabBar({
  tab,
  needFilterButton = true,
  tabBarBackgroundColor = 'white',
  onSelect,
  children,
}: SingleTabBarProps) {
  const { title, data, selectIndex: page = -1 } = tab;
  // Without options there is nothing to switch between, so the pages show without a bar or a
  // button.
  if (!data?.length) return children;

  const choose = (index: number) => {
    // Written before the call, so that onSelect finds the new index in `tab`.
    tab.selectIndex = index;
    onSelect();
  };
  const showAll = () =>
    showFullScreenModal(<SingleMoreView title={title} list={data} selectIndex={page} onSelect={choose} />, {
      maskClosable: true,
      maskStyle: styles.sheet,
    });
  // With pages the view fills its parent; without them it is only as high as the button, 45. In
  // that case an index of -1 also hides the underline, as there is no chosen tab to mark.
  return (
    <View style={children ? styles.page : styles.bar}>
      <Tabs
        tabs={data.map((option) => ({ title: textOf(option) }))}
        page={page}
        underLineColor={page < 0 && !children ? 'transparent' : undefined}
        animated={!isWeb()}
        tabWrapMarginRight={needFilterButton ? 40 : 0}
        tabBarBackgroundColor={tabBarBackgroundColor}
        onChange={(_tab, index) => choose(index)}
      >
        {children}
      </Tabs>
      {needFilterButton && (
        <Touchable
          accessibilityLabel={title || itnFormat('filter')}
          style={[styles.button, { backgroundColor: tabBarBackgroundColor }]}
          onPress={showAll}
        >
          <Picture source={globalImages.module_common_icon_tab_select} style={styles.icon} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { height: 45 },
  sheet: { backgroundColor: 'white' },
  button: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 40,
    height: 45,
    justifyContent: 'center',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  icon: { width: 16, height: 16 },
});
