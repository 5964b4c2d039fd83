/*
 * Loads one article by its id and shows its title, time, views and HTML text. The page begins with
 * an empty bean; a successful reply is mapped to a new one, and setting that redraws the page.
 * Fetching is left to the load container, which has the article as its child.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { formatTime } from '@common/helper/value/date';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { RichText, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ShareButton } from '@common/view/share/ShareButton';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { NewsApi } from '../api/NewsApi';
import { NewsDetailBean } from '../bean/NewsDetailBean';

/**
 * Tells `ShareButton` what kind of thing the id belongs to.
 */
const NEWS = 3;

export function NewsDetailViewContainer(screen: ScreenProps<'newsDetail'>) {
  const { id } = globalRouter.getParams(screen);
  // The defaults of the bean give the first drawing something to work with before the reply is
  // there.
  const [news, setNews] = useState(() => new NewsDetailBean());
  // A missing id becomes 0 for sharing but '' for the request, as `getNewsDetail` takes a number
  // or ''. `created_at` goes to `formatTime` in seconds, without `getTime()`.
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'news_detail'.itn()} rightView={<ShareButton id={id ?? 0} type={NEWS} />} />
      <LoadDataContainerView
        loadsOnce
        style={styles.page}
        onFetch={() => orGone(NewsApi.getNewsDetail(id ?? ''), '文章不存在')}
        onLoadSuccess={(reply) => setNews(mapRecord(NewsDetailBean, reply))}
      >
        <ScrollView contentContainerStyle={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {news.title}
          </Text>
          <Text style={styles.about}>
            {`${formatTime(news.created_at, 'yyyy/MM/dd hh:mm')} | ${'browser_fmt'.itn({ number: news.click_rate })}`}
          </Text>
          <RichText nodes={news.content} htmlBackgroundColor="white" imgIsNeedPreview />
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { padding: 15 },
  title: { fontSize: 19, lineHeight: 28, fontWeight: 'bold', color: globalColors.titleColor },
  about: { marginVertical: 12, fontSize: 12, color: globalColors.supportColor },
});
