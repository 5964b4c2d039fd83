/*
 * Searches the user's customers by nickname or mobile number, in tabs for all, bound and unbound
 * ones. The tabs share one input, but `searched` holds the text that each was last asked for, and
 * each list takes its query from there. Submitting the input or changing the tab copies the text
 * into `searched`, and the changed query makes the list load. The refs serve the case where the
 * query stays the same.
 */
import { DistributeApi } from '@common/distribute/DistributeApi';
import type { DistributeCustomerBean } from '@common/distribute/distributeBeans';
import { DistributeCustomerStatusEnum as Status } from '@common/distribute/distributeEnums';
import { MeantInput, Picture, StyleSheet, Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { type RefreshListRef, RefreshListView } from '@common/view/list/RefreshListView';
import { searchStyles } from '@common/view/search/searchStyles';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { DistributeCustomerItem } from '../view/DistributeCustomerItem';

/**
 * A tab's position is also its key in `searched` and in `lists`, so all three must keep the same
 * order.
 */
const tabs = [
  { title: '全部客户', status: '' },
  { title: '有效客户', status: Status.BIND },
  { title: '失效客户', status: Status.UNBIND },
];
const hint = '请输入昵称或手机号';

/** Whose purchases earn the user something, or once did. */
export function DistributeCustomScreen() {
  const [nickname, setNickname] = useState('');
  const [tab, setTab] = useState(0);
  /** What each tab was last asked for: typing alone searches nothing. */
  const [searched, setSearched] = useState<Record<number, string>>({ 0: '' });
  // One list per tab, by the tab's index; null while that list is not mounted, hence the `?.` in
  // `submit`.
  const lists = useRef<(RefreshListRef<DistributeCustomerBean> | null)[]>([]);
  // Changes the entry of one tab and keeps the others. With 'Li' typed but not submitted on tab 0,
  // opening tab 1 gives { 0: '', 1: 'Li' }; going back to tab 0 makes it 'Li' there too. A tab
  // without an entry takes the input as it stands for its query.
  const search = (index: number) => setSearched({ ...searched, [index]: nickname });
  // Submitting the same text again would leave the query's values as they were, so the list is
  // told to refresh; this lets the user repeat a search.
  const submit = () => {
    // For another text the list loads by itself.
    if (searched[tab] === nickname) lists.current[tab]?.onRefresh();
    else search(tab);
  };
  return wrapWithSafe(
    <>
      <HeaderView title={'distributeCustom'.itn()} />
      <View style={searchStyles.bar}>
        <View style={searchStyles.field}>
          <MeantInput
            meaning="mobileOrOther"
            accessibilityLabel={hint}
            placeholder={hint}
            placeholderTextColor={globalColors.supportColor}
            selectionColor={globalColors.mainColor}
            returnKeyType="search"
            value={nickname}
            style={styles.input}
            onChangeText={setNickname}
            onSubmitEditing={submit}
          />
          <Picture source={globalImages.module_common_ic_search} style={styles.icon} />
        </View>
      </View>
      <Tabs
        tabs={tabs}
        tabBarBackgroundColor="white"
        onChange={(_tab, index) => {
          setTab(index);
          // The index is passed on because `tab` still holds the old tab until the next render.
          search(index);
        }}
      >
        {tabs.map(({ title, status }, index) => (
          <RefreshListView<DistributeCustomerBean>
            key={title}
            ref={(list) => {
              lists.current[index] = list;
            }}
            query={{ nickname: searched[index] ?? nickname, status }}
            onFetch={(page, query) => DistributeApi.getCustomerData({ page, ...query })}
            renderItem={({ item }) => <DistributeCustomerItem data={item} />}
          />
        ))}
      </Tabs>
    </>,
  );
}

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, height: 32, padding: 0, fontSize: 14, color: globalColors.titleColor },
  icon: { width: 14, height: 14 },
});
