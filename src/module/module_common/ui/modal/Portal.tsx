import { frontPage, isPageCovered } from '@common/navigation/frontPage';
import { type IObservableValue, observable, when } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AboveKeyboard } from '../AboveKeyboard';

interface Layer {
  key: number;
  content: IObservableValue<ReactNode>;
  page: IObservableValue<string>;
  isRaised: boolean;
}

const layers = observable.array<Layer>([], { deep: false });
let lastKey = 0;

function makeLayer(content: ReactNode, page: string, isRaised = false): Layer {
  lastKey += 1;
  return {
    key: lastKey,
    content: observable.box(content, { deep: false }),
    page: observable.box(page),
    isRaised,
  };
}

interface PortalProps {
  children: ReactNode;
  /** The key of the page that it belongs to: out of sight while another one is in front. */
  page: string;
  /** It goes out of the keyboard's way by itself. */
  isRaised?: boolean;
}

/** Draws its children above every page, and above what was opened before them. */
export function Portal({ children, page, isRaised }: PortalProps) {
  const [layer] = useState(() => makeLayer(children, page, isRaised));
  useLayoutEffect(() => {
    layers.push(layer);
    return () => void layers.remove(layer);
  }, [layer]);
  useLayoutEffect(() => layer.content.set(children));
  useLayoutEffect(() => layer.page.set(page), [layer, page]);
  return null;
}

/** For code without a view of its own: gives the key by which the content is taken away. */
Portal.add = (content: ReactNode, page = frontPage()): number => layers[layers.push(makeLayer(content, page)) - 1].key;

Portal.remove = (key: number) => {
  const layer = layers.find((other) => other.key === key);
  if (layer) layers.remove(layer);
};

const isInSight = ({ page }: Layer) => !isPageCovered(page.get());

/** Waits until nothing is open over the page in front: what comes unasked covers neither an alert nor a form. */
Portal.whenClear = () => when(() => !layers.some(isInSight));

const topmost = () => layers.findLast(isInSight);

/** Android's screen reader walks on behind what is open. */
const readsOnAndroid = (isRead: boolean) =>
  ({ importantForAccessibility: isRead ? 'auto' : 'no-hide-descendants' }) as const;

/** Where the pages stand, below all layers. */
export const BelowPortals = observer(({ children }: { children: ReactNode }) => (
  // Android would otherwise take the view out, and build all pages anew when it is needed.
  <View collapsable={false} style={styles.pages} {...readsOnAndroid(!topmost())}>
    {children}
  </View>
));

/** Where the layers stand: once, in the root view. */
export const PortalHost = observer(() => {
  // What was open over one app would cover the next: a test's dialog, say, the page of the test after it.
  useEffect(() => () => void layers.clear(), []);
  return layers.map((layer) => <LayerView key={layer.key} layer={layer} isOnTop={layer === topmost()} />);
});

const LayerView = observer(({ layer, isOnTop }: { layer: Layer; isOnTop: boolean }) => (
  // The toolkit knows `aria-modal` in browsers only.
  <View
    style={[styles.layer, !isInSight(layer) && styles.covered]}
    pointerEvents="box-none"
    accessibilityViewIsModal={isOnTop}
    {...readsOnAndroid(isOnTop)}
  >
    {layer.isRaised ? layer.content.get() : <AboveKeyboard>{layer.content.get()}</AboveKeyboard>}
  </View>
));

// Above the pages, some of which stack their own views.
const styles = StyleSheet.create({
  pages: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  covered: { display: 'none' },
});
