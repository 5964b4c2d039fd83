import { Text } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { DemoRow } from '../view/DemoRow';
import { fetchMenu, type Menu } from './menu';

export const SectionListDemoScreen = () =>
  wrapWithSafe(
    <RefreshListView<Menu>
      onFetch={fetchMenu}
      renderSectionHeader={({ title }) => <Text>{title}</Text>}
      renderItem={({ index }) => <DemoRow text={index} />}
    />,
  );
