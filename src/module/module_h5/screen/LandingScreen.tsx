import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { useWideWindow } from '@common/style/useWideWindow';
import { Button, Picture, StyleSheet } from '@common/ui';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { LandingStore } from '../store/LandingStore';
import { LandingForm } from '../view/LandingForm';

/** Of the page, where the window is wider: on a desk. */
const WIDEST = 750;

/** At its own size, or as wide as the page where it is wider. */
function Background({ uri, room }: { uri: string; room: number }) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  useEffect(() => {
    const measured = (width: number, height: number) => {
      const scale = Math.min(1, room / width);
      setSize({ width: width * scale, height: height * scale });
    };
    // Without it the page has its button still.
    if (uri && room) Image.getSize(uri, measured, () => undefined);
  }, [uri, room]);
  return <Picture source={{ uri }} style={size} />;
}

/** Where an advertisement leads: a picture, and a form for those who want to know more. */
export const LandingScreen = observer((screen: ScreenProps<'landing'>) => {
  const store = usePageStore(() => new LandingStore(screen));
  const [room, setRoom] = useState(0);
  useWideWindow(`${WIDEST}px`);
  return wrapWithBottomSafe(
    <LoadDataContainerView onFetch={store.load}>
      <View
        style={[styles.page, { maxWidth: WIDEST }]}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      >
        <ScrollView>
          <Background uri={store.background} room={room} />
        </ScrollView>
        <Button type="primary" style={styles.button} onPress={() => showBottomModal(<LandingForm store={store} />)}>
          {store.button}
        </Button>
      </View>
    </LoadDataContainerView>,
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', alignSelf: 'center', backgroundColor: 'white' },
  button: { height: 44, marginHorizontal: 17, marginVertical: 16 },
});
