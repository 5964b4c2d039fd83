import { GROUP_DETAIL_KEY } from '@common/event/eventNames';
import { refreshPage } from '@common/event/refresh';
import { usePageStore } from '@common/helper/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { BackView } from '@common/view/bar/BackView';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { RouteFocus } from '@common/view/load/RouteFocus';
import { ScrollView } from 'react-native';
import { GroupDetailStore } from '../store/GroupDetailStore';
import { GroupCard } from '../view/GroupCard';
import { GroupDetailHead } from '../view/GroupDetailHead';

/** A group: what it buys, who is in it, and what its members and those they invite can do. */
export function GroupDetailScreen(screen: ScreenProps<'groupDetail'>) {
  const store = usePageStore(() => new GroupDetailStore(screen));
  return wrapWithSafe(
    <>
      <HeaderView title={'groupDetail'.itn()} />
      {/* Others may have filled the group meanwhile. */}
      <RouteFocus callback={() => refreshPage(GROUP_DETAIL_KEY, true)} />
      <LoadDataContainerView
        keepsContent
        refreshKeys={GROUP_DETAIL_KEY}
        onFetch={() => store.loadData()}
        onLoadSuccess={(group) => store.setData(group)}
      >
        <ScrollView>
          <GroupDetailHead store={store} />
          <GroupCard store={store} />
        </ScrollView>
      </LoadDataContainerView>
      <BackView title="嗨拼团" routerName="group" />
    </>,
  );
}
