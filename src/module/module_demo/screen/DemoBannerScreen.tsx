/*
 * Shows a few basic views on one page: nested boxes, a badge, a text and two endless banners. The
 * first banner slides through plain colours every 3 seconds, the second through pictures every 5,
 * and a press on a picture reports its index.
 */
import { Badge, Banner, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { samplePicture } from '../store/samplePicture';

/**
 * Each colour is also the key of its slide, so none may occur twice.
 */
const grounds = ['red', 'blue', 'yellow', 'aqua', 'fuchsia'];
/**
 * Each name serves as key, label and source of a picture. The alert counts from 0, so the first
 * one reports 0, while the coloured slides are numbered from 1.
 */
const pictures = ['banners/season', 'banners/live', 'banners/group'];

export const DemoBannerScreen = () =>
  wrapWithSafe(
    <>
      <View style={styles.red}>
        <View style={styles.blue} />
      </View>
      <Badge text={3} />
      <Text>6666</Text>
      <Banner infinite autoplayInterval={3000} style={styles.banner} dotActiveStyle={styles.dot}>
        {grounds.map((backgroundColor, i) => (
          <View key={backgroundColor} style={[styles.slide, { backgroundColor }]}>
            <Text>Carousel {i + 1}</Text>
          </View>
        ))}
      </Banner>
      <Banner infinite autoplayInterval={5000} style={styles.banner} dotActiveStyle={styles.dot}>
        {pictures.map((name, i) => (
          <Touchable key={name} accessibilityLabel={name} onPress={() => showAlert(`you pressed index is : ${i}`)}>
            <Picture source={samplePicture(name)} style={styles.picture} />
          </Touchable>
        ))}
      </Banner>
    </>,
  );

/**
 * The blue box is twice as wide as the red one around it, so it reaches beyond its parent.
 */
const styles = StyleSheet.create({
  red: { width: 100, height: 100, backgroundColor: 'red' },
  blue: { width: 200, height: 100, backgroundColor: 'blue' },
  banner: { height: 200 },
  dot: { width: 20, height: 6, borderRadius: 6, backgroundColor: 'red' },
  slide: { height: 200, paddingVertical: 10, paddingHorizontal: '5%', borderRadius: 20 },
  picture: { width: '100%', height: 200 },
});
