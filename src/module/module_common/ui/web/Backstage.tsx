import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Views that work unseen for all pages, each under a name of its own. */
export const backstage = observable.map<string, ReactNode>([], { deep: false });

/** Their place, in the root view. */
export const Backstage = observer(() =>
  Array.from(backstage, ([name, view]) => (
    <View key={name} aria-hidden style={styles.unseen}>
      {view}
    </View>
  )),
);

// Who draws there measures it too, and needs a size for that.
const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 300, height: 100, opacity: 0, zIndex: -1, pointerEvents: 'none' },
});
