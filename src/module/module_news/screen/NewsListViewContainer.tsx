import { usePageStore } from '@common/helper/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet } from '@common/ui';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { NewsApi } from '../api/NewsApi';
import { NewsListStore } from '../store/NewsListStore';
import { NewsItemView } from '../view/NewsItemView';

/** What the school has to tell. */
export const NewsListViewContainer = observer((screen: ScreenProps<'news'>) => {
  const store = usePageStore(() => new NewsListStore(globalRouter.getParams(screen).recommend));
  return wrapWithSafe(
    <>
      <HeaderView title={'news'.itn()} />
      {store.data.length > 0 && (
        <DropdownMenuWrapper data={store.data} onSelectCallBack={(_choice, chosen) => store.setChosen(chosen)}>
          <RefreshListView
            query={store.query}
            onFetch={(page, query: NewsListStore['query']) => NewsApi.getNewsList({ page, ...query })}
            ItemSeparatorComponent={Line}
            renderItem={({ item }) => <NewsItemView data={item} />}
          />
        </DropdownMenuWrapper>
      )}
    </>,
  );
});

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: globalColors.backgroundColor } });
