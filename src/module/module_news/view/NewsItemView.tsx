/*
 * Draws one news item as a row, with title, time and views on the left and the picture on the
 * right; a press opens the article. It maps its partial record itself, so the news list and those
 * who draw it as 'news_item' can pass records as they come.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { NewsItemBean } from '../bean/NewsItemBean';

export function NewsItemView({ data }: { data: Partial<NewsItemBean> }) {
  const news = mapRecord(NewsItemBean, data);
  // A `created_at` of 0 means no time is known: the comparison gives false, which draws nothing
  // instead of a day in 1970. Otherwise `getTime()` turns seconds into the milliseconds that
  // `Date` needs, 60 into 60000.
  return (
    <Touchable style={styles.row} onPress={() => globalRouter.push('newsDetail', { id: news.id })}>
      <View style={styles.left}>
        <Text numberOfLines={2} style={styles.title}>
          {news.title}
        </Text>
        <View style={globalStyles.rowItemBetweenCenter}>
          <Text style={styles.small}>{news.created_at > 0 && new Date(news.getTime()).format('yyyy/MM/dd hh:mm')}</Text>
          <Text style={styles.small}>{'browser_fmt'.itn({ number: news.click_rate })}</Text>
        </View>
      </View>
      <ImageExt
        source={{ uri: news.thumb_img }}
        errorSource={globalImages.module_common_empty}
        style={styles.picture}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 15, paddingHorizontal: 18, backgroundColor: 'white' },
  left: { flex: 1, justifyContent: 'space-between', marginRight: 18 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: globalColors.titleColor },
  small: { fontSize: 11, color: globalColors.supportColor },
  picture: { width: 108, height: 72, borderRadius: 5, backgroundColor: globalColors.backgroundColor },
});
