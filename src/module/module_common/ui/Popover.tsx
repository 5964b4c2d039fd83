/*
 * Shows a bubble beside a trigger, inside a modal that closes when its transparent mask is
 * pressed. Opening takes two steps: the bubble is first laid out unseen to learn its size, then
 * the trigger is measured and `getPlacement` turns both into positions for bubble and arrow.
 * `place` holds that result and is cleared after closing, so that the next opening doesn't start
 * from an old position.
 */
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { HIDE_POPOVER_ALERT } from '@common/event/eventNames';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';
import { getPlacement, type Placement } from './getPlacement';
import { Modal } from './modal/Modal';
import { Touchable } from './Touchable';

interface PopoverProps {
  /** What is pressed to open the bubble. */
  children: ReactNode;
  overlay: ReactNode;
  placement?: Placement;
  /** Places the trigger, which stands freely over its parent. */
  triggerStyle?: StyleProp<ViewStyle>;
  /**
   * Sets the state at first and again when it changes. Presses, the mask and the event move the
   * inner state without telling the parent, so passing the same value again has no effect.
   */
  visible?: boolean;
  /** The least distance from the window's left and right edge. */
  horizontalMargin?: number;
  /** The trigger's name where it shows only a picture. */
  accessibilityLabel?: string;
}

export function Popover({ children, overlay, placement = 'bottom', visible = false, ...props }: PopoverProps) {
  // Measured by its position on the page, as the bubble isn't laid out inside the trigger's
  // parent.
  const trigger = useRef<View>(null);
  const [isOpen, setOpen] = useState(visible);
  // Undefined until both sizes are known; meanwhile the bubble is transparent but still laid out,
  // which `onLayout` depends on.
  const [place, setPlace] = useState<ReturnType<typeof getPlacement>>();

  useEffect(() => setOpen(visible), [visible]);
  // One event closes every mounted popover, whichever page sent it; the listener must go with the
  // component.
  useEffect(() => {
    const listener = EventListenerHelper.addEventListener(HIDE_POPOVER_ALERT, () => setOpen(false));
    return () => listener.remove();
  }, []);

  /** The page may have scrolled since the last time, so the trigger is measured whenever the bubble appears. */
  const placeBubble = (bubble: LayoutRectangle) =>
    trigger.current?.measure((_x, _y, width, height, x, y) =>
      setPlace(getPlacement(placement, { width, height, x, y }, bubble, props.horizontalMargin)),
    );

  return (
    <>
      <Touchable
        ref={trigger}
        accessibilityLabel={props.accessibilityLabel}
        aria-expanded={isOpen}
        style={[styles.trigger, props.triggerStyle]}
        onPress={() => setOpen(true)}
      >
        {children}
      </Touchable>
      <Modal
        visible={isOpen}
        maskClosable
        maskStyle={styles.mask}
        style={StyleSheet.absoluteFill}
        onClose={() => setOpen(false)}
        afterClose={() => setPlace(undefined)}
      >
        <View
          style={[styles.bubble, place ? place.bubble : styles.unplaced]}
          onLayout={({ nativeEvent }) => placeBubble(nativeEvent.layout)}
        >
          {overlay}
          <View style={[styles.arrow, arrows[placement], place?.arrow]} />
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  trigger: { position: 'absolute', zIndex: 10 },
  mask: { backgroundColor: 'transparent' },
  bubble: {
    position: 'absolute',
    padding: 5,
    borderRadius: 5,
    backgroundColor: 'white',
    boxShadow: '0 0 4px rgba(0,0,0,0.2)',
  },
  unplaced: { opacity: 0 },
  arrow: { position: 'absolute', zIndex: 999, borderWidth: 10, borderColor: 'transparent' },
});

/**
 * A triangle made of borders: one side is white, its neighbours are transparent and the opposite
 * one has no width. For `bottom` the white lower border gives a tip that points up, to the trigger
 * above the bubble.
 */
const arrows = {
  top: { borderTopColor: 'white', borderBottomWidth: 0 },
  bottom: { borderBottomColor: 'white', borderTopWidth: 0 },
  left: { borderLeftColor: 'white', borderRightWidth: 0 },
  right: { borderRightColor: 'white', borderLeftWidth: 0 },
};
