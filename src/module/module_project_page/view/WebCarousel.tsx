/*
 * Puts a `Banner` between two arrows and turns its pages every five seconds while the screen has
 * focus. The banner reports each change back through `afterChange`, and the arrows count from that
 * page. A parent can turn the pages too, through the ref.
 */
import { Banner, type BannerRef, StyleSheet } from '@common/ui';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PictureButton } from './CampaignPicture';

interface WebCarouselProps {
  /**
   * An array even for few pages, because its length is needed to wrap around.
   */
  children: ReactNode[];
  style?: StyleProp<ViewStyle>;
  ref?: Ref<BannerRef>;
}

/** Pages that turn by themselves while the user is here, between arrows. */
export function WebCarousel({ children, style, ref }: WebCarouselProps) {
  const isFocused = useIsFocused();
  const pages = useRef<BannerRef>(null);
  // Kept here for the arrows alone. On page 0 of 4 the left one goes to (0 + 4 - 1) % 4 = 3;
  // without adding the length the remainder would be negative.
  const [page, setPage] = useState(0);
  const goTo = (next: number) => pages.current?.goTo(next);
  // Parents get `goTo` and nothing else of the banner.
  useImperativeHandle(ref, () => ({ goTo }));
  return (
    <View style={styles.strip}>
      <PictureButton
        source={globalImages.module_Project_NewYear_LeftArrBG}
        name="上一页"
        style={styles.arrow}
        onPress={() => goTo((page + children.length - 1) % children.length)}
      />
      <Banner
        ref={pages}
        infinite
        autoplay={isFocused}
        autoplayInterval={5000}
        afterChange={setPage}
        dotStyle={styles.dot}
        dotActiveStyle={styles.current}
        style={[globalStyles.flex, style]}
      >
        {children}
      </Banner>
      <PictureButton
        source={globalImages.module_Project_NewYear_RightArrBG}
        name="下一页"
        style={styles.arrow}
        onPress={() => goTo(page + 1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { width: 355, flexDirection: 'row', alignItems: 'center', gap: 8 },
  arrow: { width: 12, height: 20 },
  dot: { width: 7, height: 7, borderRadius: 4 },
  current: { width: 13 },
});
