/*
 * Lets the user filter the orders by kind in a drawer that slides in over a dimmed list. The
 * parent owns `show`; the drawer holds just the choice and the animation. Pressing a kind merely
 * marks it, and the parent learns of it through `onConfirmCallBack` on 确定 or at once on 重置. The
 * component stays in the tree while hidden, which is why the choice survives closing.
 */
import { OrderTypeEnum as Kind } from '@common/enum/OrderEnums';
import { Button, StyleSheet, Text, Touchable } from '@common/ui';
import { useBackPress } from '@common/ui/modal/useBackPress';
import { useFocus } from '@common/ui/modal/useFocus';
import { glide } from '@common/ui/motion';
import { outOfSight } from '@common/ui/outOfSight';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';

/**
 * A function rather than a constant, so the switch is read at each render and not when the module
 * loads.
 */
const isOn = (name: string) => globalStore.configStore.getSwitch(name);
/**
 * `Number` accepts both 1 and '1'; a missing setting becomes NaN and counts as off.
 */
const hasLevels = () => Number(globalStore.configStore.configs.vip_setting?.switch_state) === 1;

/** What can be chosen, where the school has it. */
const kinds: { title: string; kind: Kind; isOffered?(): boolean }[] = [
  { title: '全部', kind: Kind.NONE },
  { title: '课程', kind: Kind.COURSE },
  { title: '班级', kind: Kind.CLASSES },
  { title: '课时包', kind: Kind.PERIODS_PACKAGE, isOffered: () => isOn('contract') },
  { title: '计费约课', kind: Kind.OTO, isOffered: () => isOn('oto') },
  { title: '实物商品', kind: Kind.GOODS, isOffered: () => isOn('goods') },
  { title: '会员', kind: Kind.VIP, isOffered: () => isOn('vip') && hasLevels() },
  { title: '套卷', kind: Kind.PAPER_PACKAGE, isOffered: () => isOn('question') },
];

interface OrderModalTypeProps {
  show: boolean;
  /**
   * Called for a press on the mask, and handed to the two hooks as well.
   */
  closePop(): void;
  /**
   * The drawer doesn't close itself after this; the parent has to set `show` to false.
   */
  onConfirmCallBack(kind: Kind): void;
}

/** A drawer at the right edge that chooses which kind of orders is listed. It keeps what was last pressed. */
export const OrderModalType = observer(({ show, closePop, onConfirmCallBack }: OrderModalTypeProps) => {
  // Holds a pressed kind even before it is confirmed, so closing by the mask leaves it marked
  // while the list keeps its old filter.
  const [chosen, setChosen] = useState(Kind.NONE);
  // Kept in a ref so that renders don't restart the animation from a new value.
  const progress = useRef(new Animated.Value(0)).current;
  // Runs on mount too; with `show` false it then glides from 0 to 0 and nothing moves.
  useEffect(() => {
    glide(progress, { toValue: Number(show), duration: 200 }).start();
  }, [show, progress]);
  useBackPress(show, closePop);
  const focus = useFocus(show, closePop);
  // At 0 the panel is shifted right by its own width, and `overflow: 'hidden'` on the area cuts it
  // off; at 1 it sits at the edge. The mask's opacity follows the same value, so both move
  // together. `WIDTH` is declared further down, which works because it is read while rendering.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [adapterSize(WIDTH), 0] });

  // Reports `Kind.NONE` directly, as `chosen` would still hold the old kind in this render.
  const reset = () => {
    setChosen(Kind.NONE);
    onConfirmCallBack(Kind.NONE);
  };
  // While hidden, the area still lies over the list; `pointerEvents` set to none lets touches
  // through to it.
  return (
    <View pointerEvents={show ? 'auto' : 'none'} style={styles.area} {...outOfSight(!show)}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.mask, { opacity: progress }]}>
        <Touchable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={closePop} />
      </Animated.View>
      <Animated.View ref={focus} tabIndex={-1} style={[styles.panel, { transform: [{ translateX }] }]}>
        <View style={styles.kinds}>
          {kinds
            .filter(({ isOffered }) => isOffered?.() ?? true)
            .map(({ title, kind }) => (
              <Touchable
                key={kind}
                aria-selected={kind === chosen}
                style={[styles.kind, kind === chosen && styles.chosen]}
                onPress={() => setChosen(kind)}
              >
                <Text style={[styles.text, kind === chosen && styles.chosenText]}>{title}</Text>
              </Touchable>
            ))}
        </View>
        <View style={styles.buttons}>
          <Button style={styles.button} onPress={reset}>
            重置
          </Button>
          <Button type="primary" style={styles.button} onPress={() => onConfirmCallBack(chosen)}>
            确定
          </Button>
        </View>
      </Animated.View>
    </View>
  );
});

/**
 * Serves as the panel's width and as the distance it slides; the two must match, or the hidden
 * panel would peek out or travel too far.
 */
const WIDTH = 260;

const styles = StyleSheet.create({
  /** Below the tabs. */
  area: { position: 'absolute', top: 44, left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  mask: { backgroundColor: 'rgba(0,0,0,0.5)' },
  panel: { position: 'absolute', top: 0, right: 0, bottom: 0, width: WIDTH, backgroundColor: 'white' },
  kinds: { flex: 1, padding: 20, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', gap: 15 },
  kind: {
    width: 100,
    height: 34,
    borderRadius: 17,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: globalColors.backgroundColor,
  },
  chosen: { backgroundColor: globalColors.mainColorLight08 },
  text: { fontSize: 14, color: globalColors.contentColor },
  chosenText: { color: globalColors.mainColor },
  buttons: { padding: 15, flexDirection: 'row', columnGap: 15 },
  button: { flex: 1 },
});
