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
  const [content, setContent] = useState('');
  return wrapWithBottomSafe(
    <LoadDataContainerView
      onFetch={() => orGone(LandingApi.getCustomPage(id), MISSING)}
      onLoadSuccess={(page) => {
        if (!page.content) throw new Gone(MISSING);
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
