import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { IntegralDetailedView } from '@feature/integral/view/IntegralDetailedView';
import { MygoldApi } from '../api/MygoldApi';

/** How the user's gold coins came and went. */
export const GoldDetailedScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title="余额明细" />
      <RefreshListView
        onFetch={(page) => MygoldApi.getGoldDetailed({ limit: 20, page })}
        renderItem={({ item }) => <IntegralDetailedView data={item} type="gold" />}
      />
    </>,
  );
