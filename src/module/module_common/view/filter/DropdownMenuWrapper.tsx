import { observer } from 'mobx-react-lite';
import { Children, type ReactNode, useReducer, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { createContent, queryOf } from './contents';
import { DropdownMenu, type DropdownMenuRef } from './DropdownMenu';
import type { FilterQuery, FilterTab, SingleTab } from './FilterTab';
import { foldTabs } from './foldTabs';
import { MenuTabView } from './MenuTabView';
import { useOwnTabs } from './ownTabs';
import { SingleTabBar } from './SingleTabBar';

interface DropdownMenuWrapperProps {
  data: FilterTab[];
  /** Each tab's choice, and what all of them add to the page's query. */
  onSelectCallBack(selection: FilterTab['selectIndex'][], query: FilterQuery): void;
  tabLimit?: number;
  /** Whether choices stay when `data` brings new options. */
  needRegisterTab?: boolean;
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
  const { onSelectCallBack, needRegisterTab = true } = props;
  const menu = useRef<DropdownMenuRef>(null);
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  const tabs = foldTabs(useOwnTabs(data, needRegisterTab), props.tabLimit);
  const onlyList = isOnlyList(tabs) ? tabs[0] : undefined;
  const contents = (onlyList ? [] : tabs).map((tab, i) => createContent(tab, () => latestOnSelect.current(i)));

  const onSelect = (index: number) => {
    menu.current?.openOrClosePanel(index);
    redraw();
    onSelectCallBack(
      contents.map(({ menuData }) => menuData.selectIndex),
      queryOf(contents),
    );
  };
  const latestOnSelect = useRef(onSelect);
  latestOnSelect.current = onSelect;

  const records = contents.map(({ menuData }) => menuData);
  const renderTab = (index: number, isOpen: boolean, title: string) => {
    const content = contents[index];
    const tab = records[index];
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
  const hasPages = onlyList && Children.count(children) > 1;
  return (
    <DropdownMenu
      ref={menu}
      tabs={contents.map((content, i) => ({ ...records[i], isSelected: content.isSelect() }))}
      contentPositions={contents.map((content) => content.contentPosition())}
      renderTab={renderTab}
      renderContent={(index) => contents[index].createView()}
      onTabPressCallBack={(index) => contents.forEach((content, i) => content.onTabPress(records, i === index))}
    >
      {onlyList && (
        <SingleTabBar
          tab={onlyList}
          needFilterButton={props.needFilterButton}
          tabBarBackgroundColor={props.tabBarBackgroundColor}
          onSelectCallBack={onSelectCallBack}
        >
          {hasPages && children}
        </SingleTabBar>
      )}
      {/* The list keeps its place in the tree, and thus its rows, when the filters arrive after it. */}
      {!hasPages && children}
    </DropdownMenu>
  );
});
