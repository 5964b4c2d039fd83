/*
 * Loads the levels and the user's own rights in one request and spreads them over three views. The
 * reply is mapped to beans before it enters the state, so the views get the same types before and
 * after loading. Both parts are set together, which keeps the user's rights and the levels from
 * the same reply.
 */
import { DistributeApi } from '@common/distribute/DistributeApi';
import { DistributeLevelBean, DistributeRightsBean, DistributeUserBean } from '@common/distribute/distributeBeans';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { LevelListView } from '../view/level/LevelListView';
import { RightsView } from '../view/level/RightsView';
import { UserView } from '../view/level/UserView';

/** What the user earns at his level, and what it takes to reach the others. */
export function DistributeLevelScreen() {
  // Starts with an empty bean instead of undefined, so that it can be taken apart on the first
  // render. If the reply is missing, the mappers get undefined for both parts.
  const [{ levels, rights }, setData] = useState(new DistributeRightsBean());
  return wrapWithSafe(
    <>
      <HeaderView title={'distributeLevel'.itn()} />
      <LoadDataContainerView
        onFetch={DistributeApi.getRightsData}
        onLoadSuccess={(reply) =>
          setData({
            levels: mapRecords(DistributeLevelBean, reply?.levels),
            rights: mapRecord(DistributeUserBean, reply?.rights),
          })
        }
      >
        <ScrollView>
          <UserView levels={levels} rights={rights} />
          <RightsView rights={rights} />
          <LevelListView levels={levels} />
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}
