import { usePageStore } from '@common/helper/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { BackView } from '@common/view/bar/BackView';
import { HeaderView } from '@common/view/header/HeaderView';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { RouteFocus } from '@common/view/load/RouteFocus';
import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { GroupDetailStore } from '../store/GroupDetailStore';
import { GroupCard } from '../view/GroupCard';
import { GroupDetailHead } from '../view/GroupDetailHead';

/** A group: what it buys, who is in it, and what its members and those they invite can do. */
export function GroupDetailScreen(screen: ScreenProps<'groupDetail'>) {
  const store = usePageStore(() => new GroupDetailStore(screen));
  const container = useRef<LoadDataContainerRef>(null);
  return wrapWithSafe(
    <>
      <HeaderView title={'groupDetail'.itn()} />
      {/* Others may have filled the group meanwhile. */}
      <RouteFocus callback={() => container.current?.loadData(false)} />
      <LoadDataContainerView
        ref={container}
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
