import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { Children, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { isStill } from './motion';
import { outOfSight } from './outOfSight';

export interface BannerRef {
  /** Turns to a slide. The one after the last is the first, where the slides are infinite. */
  goTo(page: number): void;
}

interface BannerProps {
  /** The slides. */
  children?: ReactNode;
  /** From the last slide on to the first, without a way back. */
  infinite?: boolean;
  autoplay?: boolean;
  /** Milliseconds. */
  autoplayInterval?: number;
  /** Told the slide that has come to the front. */
  afterChange?(page: number): void;
  /** Sets the height. */
  style?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
  dotActiveStyle?: StyleProp<ViewStyle>;
  ref?: Ref<BannerRef>;
}

/** Slides that turn by themselves and under a finger, and wait while one of them has the focus. */
export function Banner({ children, infinite = false, autoplay = true, autoplayInterval = 3000, ...look }: BannerProps) {
  const slides = Children.toArray(children);
  const count = slides.length;
  const pager = useRef<ScrollView>(null);
  const isHeld = useRef(false);
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(0);

  const goTo = (next: number) =>
    pager.current?.scrollTo({ x: (next < count || infinite ? next : 0) * width, animated: !isStill() });
  useImperativeHandle(look.ref, () => ({ goTo }));
  const turn = useEffectEvent((next: number) => {
    if (!isHeld.current) goTo(next);
  });
  useEffect(() => {
    if (!autoplay || count < 2 || isStill()) return;
    // Begins anew with each slide: one that the user has turned to stays as long as the others.
    const timer = setInterval(() => turn(page + 1), autoplayInterval);
    return () => clearInterval(timer);
  }, [autoplay, autoplayInterval, count, page]);

  const onScroll = ({ contentOffset }: NativeScrollEvent) => {
    const position = contentOffset.x / width;
    const inFront = Math.max(0, Math.round(position)) % count;
    if (inFront !== page) look.afterChange?.(inFront);
    setPage(inFront);
    // The first slide stands once more behind the last: from there it goes on unseen at the start.
    if (position > count - 0.01) pager.current?.scrollTo({ x: 0, animated: false });
  };
  // The first slide shows before anything is measured, and once more behind the last one where there is no end.
  const [first] = slides;
  const all = infinite ? [...slides, first] : slides;
  const shown = width ? all : [first];
  const hold = (held: boolean) => () => {
    isHeld.current = held;
  };

  return (
    <View style={look.style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {count < 2 ? (
        slides[0]
      ) : (
        <ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={!width && styles.whole}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
          onTouchStart={hold(true)}
          onTouchEnd={hold(false)}
          onTouchCancel={hold(false)}
          // Android's touch counts as cancelled once it scrolls.
          onScrollBeginDrag={hold(true)}
          onScrollEndDrag={hold(false)}
          onFocus={hold(true)}
          onBlur={hold(false)}
        >
          {shown.map((slide, index) => (
            <View key={index} style={width ? { width } : styles.whole} {...outOfSight(index === count)}>
              {slide}
            </View>
          ))}
        </ScrollView>
      )}
      {count > 1 && (
        <View style={styles.dots} pointerEvents="none">
          {slides.map((_, index) => (
            <View
              key={index}
              style={[styles.dot, look.dotStyle, index === page && [styles.active, look.dotActiveStyle]]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { width: '100%' },
  dots: { position: 'absolute', bottom: 8, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#bbb' },
  active: { backgroundColor: 'white' },
});
