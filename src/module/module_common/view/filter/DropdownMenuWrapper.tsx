import { observer } from 'mobx-react-lite';
import { Children, type ReactNode, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { createContent } from './contents';
import { DropdownMenu, type DropdownMenuRef } from './DropdownMenu';
import type { FilterMenu } from './FilterMenu';
import type { FilterQuery, FilterTab, SingleTab } from './FilterTab';
import { MenuTabView } from './MenuTabView';
import { SingleTabBar } from './SingleTabBar';

interface DropdownMenuWrapperProps {
  data: FilterMenu;
  /** For a page that does more than list what `data` asks for: each tab's choice, and that query. */
  onSelectCallBack?(selection: FilterTab['selectIndex'][], query: FilterQuery): void;
  MenuTabStyle?: StyleProp<ViewStyle>;
  /** For a single list, which is drawn as a tab bar: a button that shows all options at once. */
  needFilterButton?: boolean;
  tabBarBackgroundColor?: string;
  /** The list below the menu. */
  children?: ReactNode;
}

const isOnlyList = (tabs: FilterTab[]): tabs is [SingleTab] => tabs.length === 1 && tabs[0].tabType === 'single';

/** The filters above a list. */
export const DropdownMenuWrapper = observer(({ data, children, ...props }: DropdownMenuWrapperProps) => {
  const menu = useRef<DropdownMenuRef>(null);
  const { tabs } = data;
  const contents = tabs.map((tab, i) => createContent(tab, () => onSelect(i)));

  const onSelect = (index: number) => {
    menu.current?.openOrClosePanel(index);
    data.noteChoice();
    props.onSelectCallBack?.(
      tabs.map(({ selectIndex }) => selectIndex),
      data.query,
    );
  };

  const renderTab = (index: number, isOpen: boolean, title: string) => {
    const content = contents[index];
    const tab = tabs[index];
    return (
      content.renderTab(index, isOpen, title) ?? (
        <MenuTabView
          title={title}
          selectedValue={content.selectText()}
          isChecked={isOpen}
          arrowUiStatus={content.arrowUiStatus()}
          sortStatus={tab.tabType === 'sort' ? tab.selectIndex : undefined}
          style={props.MenuTabStyle}
        />
      )
    );
  };
  const onlyList = isOnlyList(tabs) ? tabs[0] : undefined;
  const hasPages = onlyList && Children.count(children) > 1;
  return (
    <DropdownMenu
      ref={menu}
      tabs={onlyList ? [] : contents.map((content, i) => ({ ...tabs[i], isSelected: content.isSelect() }))}
      contentPositions={contents.map((content) => content.contentPosition())}
      renderTab={renderTab}
      renderContent={(index) => contents[index].createView()}
      onTabPressCallBack={(index) => contents.forEach((content, i) => content.onTabPress(tabs, i === index))}
    >
      {onlyList && (
        <SingleTabBar
          tab={onlyList}
          needFilterButton={props.needFilterButton}
          tabBarBackgroundColor={props.tabBarBackgroundColor}
          onSelect={() => onSelect(0)}
        >
          {hasPages && children}
        </SingleTabBar>
      )}
      {/* The list keeps its place in the tree, and thus its rows, when the filters arrive after it. */}
      {!hasPages && children}
    </DropdownMenu>
  );
});
