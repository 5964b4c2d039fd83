import { getWindowHeight } from '@common/style/device';
import { Picture, StyleSheet, Text } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { setOpacity } from '@common/view/scroll/PositionStore';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { samplePicture } from '../store/samplePicture';

const picture = samplePicture('news/campus');

/** A text that fades in while the page scrolls, without a new drawing of the page. */
export function RefreshFrequentlyDemoScreen() {
  const text = useRef<View>(null);
  const fade = (offset: number) => {
    if (text.current) setOpacity(text.current, Number((offset / getWindowHeight()).toFixed(1)));
  };
  return wrapWithSafe(
    <ScrollView scrollEventThrottle={16} onScroll={({ nativeEvent }) => fade(nativeEvent.contentOffset.y)}>
      <View style={styles.list}>
        <RefreshListView onFetch={async () => []} renderItem={() => null} placeHolderProps={{ emptyImage: picture }} />
      </View>
      <View ref={text}>
        <Text style={styles.text}>000000</Text>
      </View>
      <Picture source={picture} style={styles.picture} />
      <View style={styles.space} />
    </ScrollView>,
  );
}

const styles = StyleSheet.create({
  list: { height: 250 },
  text: { fontSize: 20, color: 'black' },
  picture: { width: '100%', height: 300 },
  space: { height: 500, backgroundColor: 'white' },
});
