/*
 * Fetches a page by its id, takes its title from the reply and hands the HTML to `WrittenPage`.
 * The id goes along because on phones the links to forms are built from it.
 */
import { usePageTitle } from '@common/helper/page/usePageTitle';
import type { ScreenProps } from '@common/navigation/routes';
import { Gone, orGone } from '@common/network/failures';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { LandingApi } from '../api/LandingApi';
import { WrittenPage } from '../view/WrittenPage';

const MISSING = '页面不存在';

/** A page that the school has written. */
export function CustomScreen(screen: ScreenProps<'custom'>) {
  const { id = 0 } = globalRouter.getParams(screen);
  const [{ name, content }, setPage] = useState({ name: '', content: '' });
  usePageTitle(name);
  return wrapWithBottomSafe(
    <LoadDataContainerView
      onFetch={() => orGone(LandingApi.getCustomPage(id), MISSING)}
      onLoadSuccess={(page) => {
        // A page without content counts as missing. Throwing before `setPage` keeps the name of
        // such a page out of the title.
        if (!page.content) throw new Gone(MISSING);
        setPage(page);
      }}
    >
      <ScrollView style={{ backgroundColor: 'white' }}>
        <WrittenPage id={id} html={content} />
      </ScrollView>
    </LoadDataContainerView>,
  );
}
