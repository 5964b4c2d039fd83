/*
 * Shows a promoter the text and the picture for one product, each in a card with its own action.
 * The page store is made from the route's parameters; the container fetches through it and hands
 * the reply back to `setPromotion`, and the observer then draws the new data. The text can be
 * copied, the picture shared.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { getWindowWidth, isWeb } from '@common/style/device';
import { Button, ImageExt, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ShareView } from '@common/view/share/ShareView';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { PromotionNowStore } from '../store/PromotionNowStore';
import { PromotionText } from '../view/PromotionText';

/** The text and the picture that recommend a product. */
export const PromotionNowScreen = observer((screen: ScreenProps<'promotionNow'>) => {
  const store = usePageStore(() => new PromotionNowStore(globalRouter.getParams(screen)));
  const { promoter_img } = store.data;
  // The 58 is what a card takes from the width: a margin of 15 and a padding of 14 on both sides.
  // The picture then fills the card exactly.
  const width = getWindowWidth() - adapterSize(58);
  // Reached only from the picture's card, which is left out while `promoter_img` is empty, so
  // there is a picture to share.
  const share = () => {
    // Browsers get a page of its own from which the picture can be saved, the app a modal for
    // sharing.
    if (isWeb()) globalRouter.push('PromotionPicShareIsWeb', { img: promoter_img });
    else showBottomModal(<ShareView imageUrl={promoter_img} />);
  };
  return wrapWithSafe(
    <>
      <HeaderView title={'PromotionNow'.itn()} />
      <LoadDataContainerView onFetch={() => store.getPromotion()} onLoadSuccess={(reply) => store.setPromotion(reply)}>
        <ScrollView contentContainerStyle={styles.page}>
          <Card title="推广文案" action="复制文案" onPress={() => store.copy()}>
            <PromotionText store={store} />
          </Card>
          {promoter_img !== '' && (
            <Card title="推广图片" action="分享图片" onPress={share}>
              <ImageExt
                accessibilityLabel="推广图片"
                source={{ uri: promoter_img }}
                errorSource={globalImages.module_common_empty}
                resizeMode="contain"
                style={{ width, height: (width * 557) / 319 }}
              />
            </Card>
          )}
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
});

interface CardProps {
  title: string;
  action: string;
  /**
   * Belongs to the button in the card's head; the card itself does not react to a press.
   */
  onPress(): void;
  children: ReactNode;
}

const Card = ({ title, action, onPress, children }: CardProps) => (
  <View style={styles.card}>
    <View style={globalStyles.rowItemBetweenCenter}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Button type="primary" style={styles.button} fontStyle={styles.buttonText} onPress={onPress}>
        {action}
      </Button>
    </View>
    {children}
  </View>
);

/**
 * `marginHorizontal` and `padding` of the card are counted in the picture's width above, so a
 * change here needs the same change there. The height follows at 557 to 319: a width of 317 gives
 * about 553.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 12, rowGap: 12 },
  card: { marginHorizontal: 15, padding: 14, borderRadius: 10, rowGap: 14, backgroundColor: 'white' },
  title: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  button: { height: 30, paddingHorizontal: 14, borderRadius: 15 },
  buttonText: { fontSize: 13 },
});
