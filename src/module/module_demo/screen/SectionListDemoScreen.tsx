import { Text } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { fetchMenu } from '../store/menu';
import { DemoRow } from '../view/DemoRow';

export const SectionListDemoScreen = () =>
  wrapWithSafe(
    <RefreshListView
      onFetch={fetchMenu}
      renderSectionHeader={({ title }) => <Text>{title}</Text>}
      renderItem={({ index }) => <DemoRow text={index} />}
    />,
  );
