/*
 * Loads the figures of the centre and the user's profile together and spreads them over the
 * sections of one page. The two requests run side by side, and if either fails neither state is
 * set, so the sections don't mix a new half with an old one.
 */
import { DistributeApi } from '@common/distribute/DistributeApi';
import { DistributeCenterBean, DistributeUserBean } from '@common/distribute/distributeBeans';
import { mapRecord } from '@common/helper/load/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { ActionView } from '../view/center/ActionView';
import { BalanceView } from '../view/center/BalanceView';
import { IncomeView } from '../view/center/IncomeView';
import { TotalView } from '../view/center/TotalView';
import { UserView } from '../view/center/UserView';

/** The home of those who recommend the school: what they earned, and how. */
export function DistributeScreen(screen: ScreenProps<'distribute'>) {
  // Both states start as empty beans, so the sections can read fields before any answer has come.
  const [center, setCenter] = useState(new DistributeCenterBean());
  const [user, setUser] = useState(new DistributeUserBean());
  // The status for UserView comes from the route parameters, not from the loaded profile, so a new
  // load does not change it.
  return wrapWithSafe(
    <>
      <HeaderView title={'distributeCenter'.itn()} />
      <LoadDataContainerView
        onFetch={() => Promise.all([DistributeApi.getCenterData(), DistributeApi.getUserData()])}
        onLoadSuccess={([figures, profile]) => {
          // The order of the pair follows the array in onFetch; swapping the calls there would map
          // each reply to the wrong bean.
          setCenter(mapRecord(DistributeCenterBean, figures));
          setUser(mapRecord(DistributeUserBean, profile));
        }}
      >
        <ScrollView>
          <UserView data={user} status={globalRouter.getParams(screen).status} />
          <BalanceView data={center} />
          <IncomeView data={center} />
          <TotalView data={center} />
          <ActionView />
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}
