/*
 * Builds the page of one group around a single `GroupDetailStore`. The container fetches with
 * `loadData` and hands the result to `setData`; head and card get the same store and read the
 * group from there.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { BackView } from '@common/view/bar/BackView';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ScrollView } from 'react-native';
import { GroupDetailStore } from '../store/GroupDetailStore';
import { GroupCard } from '../view/GroupCard';
import { GroupDetailHead } from '../view/GroupDetailHead';

/** A group: what it buys, who is in it, and what its members and those they invite can do. */
export function GroupDetailScreen(screen: ScreenProps<'groupDetail'>) {
  // Passed as a factory because the constructor has effects, noting the invitation and loading the
  // user, that must not recur with each render.
  const store = usePageStore(() => new GroupDetailStore(screen));
  return wrapWithSafe(
    <>
      <HeaderView title={'groupDetail'.itn()} />
      <LoadDataContainerView onFetch={() => store.loadData()} onLoadSuccess={(group) => store.setData(group)}>
        <ScrollView>
          <GroupDetailHead store={store} />
          <GroupCard store={store} />
        </ScrollView>
      </LoadDataContainerView>
      <BackView title="嗨拼团" routerName="group" />
    </>,
  );
}
