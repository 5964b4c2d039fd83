import type { ScreenProps } from '@common/navigation/routes';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { LoadState } from '@common/view/state/LoadState';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { LandingApi } from '../api/LandingApi';
import { WrittenPage } from '../view/WrittenPage';

/** A page that the school has written. */
export function CustomScreen(screen: ScreenProps<'custom'>) {
  const { id = 0 } = globalRouter.getParams(screen);
  const [content, setContent] = useState('');
  return wrapWithBottomSafe(
    <LoadDataContainerView
      onFetch={() => LandingApi.getCustomPage(id)}
      onLoadSuccess={(page, setLoadState) => {
        if (!page?.content) return setLoadState(LoadState.Empty);
        globalRouter.setTitle(screen, page.name);
        setContent(page.content);
      }}
    >
      <ScrollView style={{ backgroundColor: 'white' }}>
        <WrittenPage id={id} html={content} />
      </ScrollView>
    </LoadDataContainerView>,
  );
}
