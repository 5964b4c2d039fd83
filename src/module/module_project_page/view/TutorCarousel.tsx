/*
 * Shows the featured tutors in an endless carousel that a timer moves on by one card. The row
 * repeats the tutors five times and starts in its middle; whenever it rests on a copy, it jumps
 * without animation to the same tutor in the middle. Scroll events are the one source of the
 * position: they feed the ref that the timer and the jump read, and the animated value that sizes
 * the cards. Touch, drag and focus hold the timer back.
 */
import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import type { Picture } from '@common/res/globalImages';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { isStill } from '@common/ui/motion';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, ScrollView, View, type ViewStyle } from 'react-native';
import { tutorOf } from '../store/tutors';
import { CampaignPicture, PictureButton } from './CampaignPicture';
import { clickGotoCallTip } from './clickGotoCallTip';

interface Featured {
  /**
   * Finds the tutor through `tutorOf` and is passed on as `index` to the detail page, so it is no
   * position in this list: the third entry has 4.
   */
  id: number;
  content: Picture;
}

const featured: Featured[] = [
  { id: 0, content: globalImages.module_Project_202307_content1 },
  { id: 1, content: globalImages.module_Project_202307_content2 },
  { id: 4, content: globalImages.module_Project_202307_content3 },
];

/** `tabIndex`: -1 keeps a browser's keys away. */
function TutorCard({ id, content, tabIndex }: Featured & { tabIndex: 0 | -1 }) {
  const { name, school, header } = tutorOf(id);
  return (
    <View style={styles.card}>
      <Touchable tabIndex={tabIndex} onPress={() => routeTo('Project_pageScreen202308Detail', { index: id })}>
        <CampaignPicture source={globalImages.module_Project_202307_itemBG} style={styles.ground}>
          <CampaignPicture source={content} style={styles.content} />
          <View style={styles.about}>
            <CampaignPicture source={header} style={styles.face} />
            <View style={globalStyles.flex}>
              <Text style={styles.name}>{name}</Text>
              <Text numberOfLines={1} style={styles.school}>
                {school}
              </Text>
            </View>
          </View>
        </CampaignPicture>
      </Touchable>
      <PictureButton
        source={globalImages.module_Project_202307_conBtn}
        name={`联系TA：${name}`}
        tabIndex={tabIndex}
        style={styles.contact}
        onPress={clickGotoCallTip}
      />
    </View>
  );
}

/** The tutors stand in a row again and again, so that one waits at each side of any. Only the ones in its middle count. */
const row = Array.from({ length: 5 }, () => featured).flat();
/**
 * With three tutors the row has 15 places, 0 to 14, and the middle run begins at 6 and ends at 8.
 */
const START = 2 * featured.length;
const TURN = 3000;

/** Tutors who take turns in the middle, without end. */
export function TutorCarousel() {
  const isFocused = useIsFocused();
  const pager = useRef<ScrollView>(null);
  // The card in front, as a fraction while moving: 6.5 is halfway from card 6 to card 7. It is a
  // ref because it changes with each scroll event and must not cause a render.
  const place = useRef(START);
  /** A moment: until then the user looks at somebody. */
  const heldUntil = useRef(0);
  // Follows `place` for the cards' scale, which so changes without rendering the row again.
  const [position] = useState(() => new Animated.Value(START));
  // The offset, the snapping and the division in `onScroll` share this width. If they differed,
  // the computed place would drift from the card in front.
  const { width } = styles.place;

  const goTo = (next: number, animated = true) => pager.current?.scrollTo({ x: next * width, animated });
  // An effect event, so the timer can call it without being set up anew on each render. Rounding
  // first makes the step end on a whole card even if the row stands between two.
  const turn = useEffectEvent(() => {
    if (Date.now() >= heldUntil.current) goTo(Math.round(place.current) + 1);
  });
  // No timer runs while the screen is out of focus or motion is to be kept still. The cleanup
  // stops the old one, so there are never two.
  useEffect(() => {
    if (!isFocused || isStill()) return;
    const timer = setInterval(turn, TURN);
    return () => clearInterval(timer);
  }, [isFocused]);

  const onScroll = ({ contentOffset }: NativeScrollEvent) => {
    place.current = contentOffset.x / width;
    position.setValue(place.current);
    const inFront = Math.round(place.current);
    // With three tutors, place 9 gives 6 + 0 = 6 and place 5 gives 6 + 2 = 8, the same tutors in
    // the middle run. The jump causes no second one, because a middle place is its own
    // counterpart.
    const counterpart = START + (inFront % featured.length);
    // At rest it goes on, unseen, from the same tutor in the middle of the row.
    if (inFront !== counterpart && Math.abs(place.current - inFront) < 0.01) goTo(counterpart, false);
  };
  // No clock reaches infinity, so the timer's ticks do nothing until `release` sets a real moment.
  const hold = () => {
    heldUntil.current = Number.POSITIVE_INFINITY;
  };
  // The timer itself keeps ticking. With ticks at 3 and 6 seconds and a release at 1, the hold
  // lasts until 4, and the next turn comes at 6.
  const release = () => {
    heldUntil.current = Date.now() + TURN;
  };

  return (
    <ScrollView
      ref={pager}
      horizontal
      snapToInterval={width}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      style={styles.carousel}
      contentContainerStyle={{ paddingHorizontal: (adapterSize(375) - width) / 2 }}
      onLayout={() => goTo(Math.round(place.current), false)}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
      onTouchStart={hold}
      onTouchEnd={release}
      onTouchCancel={release}
      onScrollBeginDrag={hold}
      onScrollEndDrag={release}
      onFocus={hold}
      onBlur={release}
    >
      {row.map((card, index) => {
        // Full size in front, 0.9 from one place away. At position 6.5 the cards 6 and 7 both
        // stand at 0.95.
        const scale = position.interpolate({
          inputRange: [index - 1, index, index + 1],
          outputRange: [0.9, 1, 0.9],
          extrapolate: 'clamp',
        });
        // Copies are hidden from screen readers and from the tab key, so each tutor is met once
        // there. The places 6 to 8 remain.
        const isCopy = index < START || index >= START + featured.length;
        return (
          <Animated.View
            key={index}
            aria-hidden={isCopy}
            style={[styles.place, styles.stop, { transform: [{ scale }] }]}
          >
            <TutorCard {...card} tabIndex={isCopy ? -1 : 0} />
          </Animated.View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Browsers know no interval, but stop where a card says so.
  carousel: { width: '100%', marginVertical: 14, scrollSnapType: 'x mandatory' } as ViewStyle,
  stop: { scrollSnapAlign: 'center' } as object,
  place: { width: 180 },
  card: { alignSelf: 'center', width: 175 },
  ground: { alignItems: 'center', paddingTop: 4 },
  content: { width: '95%', borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: 'hidden' },
  about: {
    width: '100%',
    paddingLeft: 6,
    paddingRight: 54,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  face: { width: 30, borderRadius: 15, overflow: 'hidden' },
  name: { fontSize: 13, fontWeight: 'bold', color: globalColors.titleColor },
  school: { fontSize: 10, color: globalColors.supportDarkColor },
  contact: { position: 'absolute', right: 6, bottom: 13, width: 44.5 },
});
