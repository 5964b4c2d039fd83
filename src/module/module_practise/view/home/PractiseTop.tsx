/*
 * Draws the head of the practice page: a card with the student and two figures, and below it the
 * tiles for the kinds of practice. Tiles are plain data from a function, each with an open action
 * that the grid runs on a tap. An action runs in the Once shared by the grid unless the tile
 * brings its own, as the random one does. Either way a failure ends in showFailure.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { SendOnce } from '@common/helper/send/SendOnce';
import { ImageBackground, ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { VipIcon } from '@common/view/vip/VipIcon';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import type { PractiseTopBean } from '../../bean/practiseRecords';
import { openFreedom, openMistakes, openRandom, randomRuns, type Scope } from '../../store/openTile';

interface Tile {
  title: string;
  image: ImageSourcePropType;
  /**
   * Has to return a promise, since the grid hands it to run and catches failures on the result.
   */
  open(): Promise<unknown>;
  /** What it runs in, where that is not the same for all. */
  own?: Once;
}

/**
 * Called again on each render, so the tiles always carry the current scope. What has to outlive a
 * render, the SendOnce, is therefore passed in and not made here. The titles serve as React keys
 * and must differ from each other.
 */
const tiles = (scope: Scope, random: SendOnce): Tile[] => [
  {
    title: 'practisePaper'.itn(),
    image: globalImages.module_practise_ic_paper,
    // Being async gives the push the promise that open asks for, and turns an exception in it into
    // a rejection.
    open: async () => globalRouter.push('practisePaper', scope),
  },
  {
    title: 'practiseRandom'.itn(),
    image: globalImages.module_practise_ic_random,
    // The same SendOnce goes into openRandom and is the tile's own, so the action works with the
    // very object it is run in.
    open: () => openRandom(scope, random),
    own: random,
  },
  { title: '自由组卷', image: globalImages.module_practise_ic_freedom, open: () => openFreedom(scope) },
  { title: 'practiseMistake'.itn(), image: globalImages.module_practise_ic_wrong, open: openMistakes },
  {
    title: 'practiseCollection'.itn(),
    image: globalImages.module_practise_ic_collection,
    // The collection, the records and the mistakes get no scope from here, unlike the three tiles
    // before them.
    open: async () => globalRouter.push('practiseCollection'),
  },
  {
    title: 'practiseRecord'.itn(),
    image: globalImages.module_practise_ic_record,
    open: async () => globalRouter.push('practiseRecord'),
  },
];

/** How practice goes, and its kinds. */
export const PractiseTop = observer(({ data, scope }: { data?: PractiseTopBean; scope: Scope }) => {
  // The figures need both a login and data; until then they show a dash, so a student does not
  // take a missing answer for a zero. Once data is there, a missing or zero right_rate reads 0%.
  const { isLogin } = globalStore.accountStore;
  /** One for all tiles: a second tap while the first is answered opens nothing. */
  const [opening] = useState(() => new Once());
  /** Whose answer is missing may wait for long: the other tiles open meanwhile. */
  const [random] = useState(() => new SendOnce(randomRuns));
  // Only a tile with its own runner shows busy by itself. The shared one dims the whole grid
  // instead, the random tile included, though a tap on that one does not go through the shared
  // runner.
  return (
    <>
      <ImageBackground source={globalImages.module_practise_bg_info} style={styles.card}>
        <View style={globalStyles.rowItemCenter}>
          {isLogin ? (
            <>
              <ImageExt source={{ uri: data?.avatar }} style={styles.avatar} />
              <Text numberOfLines={1} style={styles.name}>
                {data?.nickname}
              </Text>
              <VipIcon touchable iconStyle={styles.vip} />
            </>
          ) : (
            <>
              <Picture source={globalImages.module_practise_ic_nologin_avatar} style={styles.avatar} />
              <Text style={styles.name}>登录后查看</Text>
            </>
          )}
        </View>
        <View style={styles.numbers}>
          <Figure value={isLogin && data ? String(data.answer_num) : '-'} title="作答次数" />
          <Figure value={isLogin && data ? `${data.right_rate || 0}%` : '-'} title="正确率" />
        </View>
      </ImageBackground>
      <View style={[styles.tiles, opening.isRunning && styles.busy]}>
        {tiles(scope, random).map(({ title, image, open, own }) => (
          <Touchable
            key={title}
            isBusy={own?.isRunning}
            style={styles.tile}
            onPress={() => void (own ?? opening).run(open).catch(showFailure)}
          >
            <Picture source={image} style={styles.icon} />
            <Text style={styles.title}>{title}</Text>
          </Touchable>
        ))}
      </View>
    </>
  );
});

/**
 * Takes finished text instead of a number, so that the dash and the percent sign are settled by
 * the caller.
 */
const Figure = ({ value, title }: { value: string; title: string }) => (
  <View style={styles.number}>
    <Text style={styles.value}>{value}</Text>
    <Text style={styles.caption}>{title}</Text>
  </View>
);

/**
 * A tile takes a third of the width, so the six wrap into two rows of three.
 */
const styles = StyleSheet.create({
  card: { height: 150, margin: 15, marginBottom: 0, padding: 20, borderRadius: 10, overflow: 'hidden' },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  name: { flexShrink: 1, marginHorizontal: 10, fontSize: 16, fontWeight: 'bold', color: 'white' },
  vip: { width: 20, height: 20 },
  numbers: { marginTop: 16, flexDirection: 'row' },
  number: { flex: 1 },
  value: { fontSize: 20, fontWeight: 'bold', color: 'white' },
  caption: { marginTop: 3, fontSize: 12, color: 'white' },
  tiles: {
    margin: 15,
    paddingVertical: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: 10,
    backgroundColor: 'white',
  },
  busy: { opacity: 0.6 },
  tile: { width: '33.33%', paddingVertical: 12, alignItems: 'center' },
  icon: { width: 40, height: 40 },
  title: { marginTop: 8, fontSize: 13, color: globalColors.titleColor },
});
