import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { isBrowser } from '@common/style/device';
import { Children, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Dimensions, type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';
import { glide, isStill } from './motion';
import { outOfSight } from './outOfSight';
import { TabBar, type TabBarLook } from './TabBar';

/** Callers add fields of their own and read them back in `onChange`. */
export interface TabData {
  title: string;
}

interface TabsProps<Tab extends TabData> extends TabBarLook {
  tabs: Tab[];
  /** One page for each tab, or a single one that all tabs share. */
  children?: ReactNode;
  initialPage?: number;
  /** Shows another page whenever it changes. With -1 no tab is marked, where all tabs share one page. */
  page?: number;
  /** The user chose another tab or swiped to it. */
  onChange?(tab: Tab, index: number): void;
  swipeable?: boolean;
  animated?: boolean;
}

/** Tabs above pages that can be swiped; a page is made when it first comes into view. */
export function Tabs<Tab extends TabData>({
  tabs,
  children,
  initialPage,
  page: wanted = initialPage,
  onChange,
  swipeable = true,
  animated = true,
  ...look
}: TabsProps<Tab>) {
  const pages = Children.toArray(children);
  const lowest = pages.length < 2 ? -1 : 0;
  const within = (index = 0) => Math.max(lowest, Math.min(index, Math.max(tabs.length - 1, 0)));
  const [chosen, setChosen] = useState(() => within(wanted));
  const page = within(chosen);
  const [made, setMade] = useState([page]);
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  const position = useRef(new Animated.Value(page)).current;
  const pager = useRef<ScrollView>(null);
  const [start] = useState({ x: page * width, y: 0 });
  /** While the pager travels there by itself, it chooses none of the pages that it passes. */
  const goal = useRef<number>(null);

  const make = (...indexes: number[]) => {
    if (indexes.some((index) => !made.includes(index))) setMade([...made, ...indexes]);
  };

  const show = (next: number) => {
    if (next === page) return;
    setChosen(next);
    make(next);
    glide(position, { toValue: next, duration: 250 }).start();
    if (pages.length < 2) return;
    goal.current = next;
    pager.current?.scrollTo({ x: next * width, animated: animated && !isStill() && Math.abs(next - page) === 1 });
  };

  const choose = (next: number) => {
    show(next);
    if (next !== page) onChange?.(tabs[next], next);
  };

  const followWanted = useEffectEvent(() => wanted !== undefined && show(within(wanted)));
  const hasTabs = tabs.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `wanted`, or the first tabs, are the occasion
  useEffect(() => void followWanted(), [wanted, hasTabs]);

  const keepPage = useEffectEvent(() => pager.current?.scrollTo({ x: page * width, animated: false }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: turning the phone is the occasion
  useLayoutEffect(() => void keepPage(), [width]);

  const onScroll = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    // The phone is being turned; the page keeps its place once the new width has arrived.
    if (Math.abs(layoutMeasurement.width - width) > 1) return;
    const at = contentOffset.x / width;
    if (goal.current !== null) {
      if (Math.abs(at - goal.current) < 0.01) goal.current = null;
      return;
    }
    position.setValue(at);
    make(within(Math.floor(at)), within(Math.ceil(at)));
    const next = within(Math.round(at));
    if (next === page) return;
    setChosen(next);
    onChange?.(tabs[next], next);
  };

  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {hasTabs && <TabBar {...look} tabs={tabs} page={page} position={position} width={width} onPress={choose} />}
      {pages.length < 2 ? (
        pages
      ) : (
        <ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          scrollEnabled={swipeable}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          contentOffset={start}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
          onTouchStart={() => {
            goal.current = null;
          }}
        >
          {pages.map((content, i) => (
            // Browsers draw each page within another view, whose height it has to fill.
            <View key={i} style={[{ width }, isBrowser && styles.fill]} {...outOfSight(i !== page)}>
              {made.includes(i) && content}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
