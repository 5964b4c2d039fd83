import type { RouteName } from '@common/navigation/routes';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { useBackPress } from '@common/ui/modal/useBackPress';
import { outOfSight } from '@common/ui/outOfSight';
import { FilterButtons } from '@common/view/filter/FilterButtons';
import { FilterChips } from '@common/view/filter/FilterChips';
import { ARROW_UI_STATUS, MenuTabView } from '@common/view/filter/MenuTabView';
import { HeaderView } from '@common/view/header/HeaderView';
import { SearchHeadView } from '@common/view/search/SearchHeadView';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Panel, type TeacherListStore } from '../store/TeacherListStore';

interface TeacherListFrameProps {
  title: string;
  searchPage: RouteName;
  placeholder: string;
  store: TeacherListStore<object>;
  tabs: { panel: Panel; title: string; hasArrow: boolean }[];
  /** Chooses when the lesson is to be. */
  timePanel: ReactNode;
  /** The list. */
  children: ReactNode;
}

/** A list of teachers below the ways to choose them. An open panel covers the list, which keeps its place. */
export const TeacherListFrame = observer(({ store, tabs, ...props }: TeacherListFrameProps) => {
  const { checkedActive, searchText } = store;
  const isOpen = checkedActive !== Panel.NONE;
  useBackPress(isOpen, () => store.setActive(checkedActive));
  return wrapWithSafe(
    <>
      <HeaderView title={props.title} />
      <SearchHeadView url={props.searchPage} placeholder={props.placeholder} />
      <View style={styles.tabs}>
        {tabs.map(({ panel, title, hasArrow }) => (
          <Touchable
            key={panel}
            aria-expanded={panel === checkedActive}
            style={globalStyles.flex}
            onPress={() => store.setActive(panel)}
          >
            <MenuTabView
              title={title}
              isChecked={panel === checkedActive}
              arrowUiStatus={hasArrow ? ARROW_UI_STATUS.SINGLE : ARROW_UI_STATUS.NONE}
            />
          </Touchable>
        ))}
      </View>
      <View style={globalStyles.flex}>
        <View style={globalStyles.flex} {...outOfSight(isOpen)}>
          {searchText !== '' && <Text style={styles.found}>{`"${searchText}"搜索结果`}</Text>}
          {props.children}
        </View>
        {isOpen && (
          <View style={styles.panel}>
            <ScrollView style={globalStyles.flex} contentContainerStyle={styles.content}>
              {checkedActive === Panel.TIME
                ? props.timePanel
                : store.conditions.map(({ title, options, chosen, choose }, index) => (
                    <FilterChips
                      key={index}
                      group={{ title, children: options }}
                      selectIndex={options.findIndex(({ id }) => id === chosen)}
                      onSelect={(option) => choose(options[option].id)}
                      style={styles.chips}
                      chipStyle={styles.chip}
                    />
                  ))}
            </ScrollView>
            <FilterButtons onReset={() => store.reset()} onConfirm={() => store.confirm()} />
          </View>
        )}
      </View>
    </>,
  );
});

const styles = StyleSheet.create({
  tabs: { height: 44, flexDirection: 'row', borderTopWidth: 0.5, borderColor: globalColors.splitLine },
  found: { padding: 15, fontSize: 14, color: globalColors.contentColor },
  panel: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, backgroundColor: 'white' },
  content: { paddingTop: 15, paddingBottom: 30, rowGap: 20 },
  chips: { marginTop: 10, paddingHorizontal: 15, gap: 10 },
  chip: { minWidth: 78, paddingHorizontal: 8 },
});
