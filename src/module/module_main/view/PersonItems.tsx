/*
 * Shows a titled card with a grid of entries, each with an icon, a title and, when its `hasNews`
 * returns true, a dot. A press opens the entry through its own `Once`, which also drives the busy
 * state. Titles serve as keys, so they must differ within a group.
 */
import { Once } from '@common/helper/send/Once';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { openItem, type UserItem } from '../store/personEntries';

/** A group of entries, four to a row. */
export const PersonItems = observer(({ name, items }: { name: string; items: UserItem[] }) => (
  <View style={styles.box}>
    <Text accessibilityRole="header" style={styles.name}>
      {name}
    </Text>
    <View style={styles.items}>
      {items.map((item) => (
        <Entry key={item.title} item={item} />
      ))}
    </View>
  </View>
));

/**
 * An observer of its own, so that observable state read here redraws this entry and not the whole
 * group.
 */
const Entry = observer(({ item }: { item: UserItem }) => {
  // The initialiser runs once per mounted entry, so the same `Once` lasts through its redraws.
  const [opening] = useState(() => new Once());
  // The async wrapper gives `run` a promise whatever `openItem` returns, and turns a throw into a
  // rejection.
  return (
    <Touchable isBusy={opening.isRunning} style={styles.item} onPress={() => opening.run(async () => openItem(item))}>
      <View>
        <Picture source={item.icon} style={styles.icon} />
        {item.hasNews?.() && <View style={styles.dot} />}
      </View>
      <Text style={styles.title}>{item.title}</Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  box: { marginTop: 10, marginHorizontal: 15, paddingTop: 15, borderRadius: 10, backgroundColor: 'white' },
  name: { marginLeft: 15, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  items: { marginTop: 15, flexDirection: 'row', flexWrap: 'wrap' },
  item: { width: '25%', marginBottom: 18, alignItems: 'center' },
  icon: { width: 30, height: 30 },
  dot: {
    position: 'absolute',
    top: -1,
    right: -3,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: globalColors.redPoint,
  },
  title: { marginTop: 7, fontSize: 12, color: globalColors.titleColor },
});
