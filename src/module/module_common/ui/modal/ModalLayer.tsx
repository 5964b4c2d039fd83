import { frontPage, isPageCovered } from '@common/navigation/frontPage';
import { getWindowHeight } from '@common/style/device';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { NavigationRouteContext } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Animated, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { glide } from '../motion';
import { Portal } from './Portal';
import { useBackPress } from './useBackPress';
import { useFocus } from './useFocus';

export interface ModalProps {
  visible?: boolean;
  children?: ReactNode;
  /** A press beside the content closes. */
  maskClosable?: boolean;
  /** A sheet at the bottom instead of a box in the middle. */
  popup?: boolean;
  animationType?: 'slide-up' | 'fade';
  maskStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** The page that it belongs to, where that is not the one around it: it is out of sight while another is in front. */
  page?: string;
  /** Of the text that a screen reader says as soon as it opens. */
  textId?: string;
  /** Stays above the keyboard by an offset of its own. */
  isListenerKeybord?: boolean;
  styles?: { wrap?: StyleProp<ViewStyle> };
  /** A press beside the content, the phone's back button or the Escape key. */
  onClose?(): void;
  /** The closed modal has faded out. */
  afterClose?(): void;
}

const DURATION = 250;

/** Drawn above every page and above what was opened before it. */
export const ModalLayer = observer(({ visible = false, children, ...props }: ModalProps) => {
  const { maskClosable = false, popup = false, animationType = popup ? 'slide-up' : 'fade', onClose } = props;
  const progress = useRef(new Animated.Value(0)).current;
  const afterClose = useRef(props.afterClose);
  afterClose.current = props.afterClose;
  const [isDrawn, setDrawn] = useState(visible);
  /** Phones tell the content's own a moment after they have drawn it: until then it must be out of sight. */
  const [height, setHeight] = useState(getWindowHeight);
  const shownAt = useRef(0);
  if (visible && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (visible) shownAt.current = Date.now();
    const animation = glide(progress, { toValue: Number(visible), duration: DURATION });
    animation.start(({ finished }) => {
      if (!finished || visible) return;
      setDrawn(false);
      afterClose.current?.();
    });
    return () => animation.stop();
  }, [visible, progress]);

  const around = useContext(NavigationRouteContext)?.key;
  const [page] = useState(() => props.page ?? around ?? frontPage());
  const isCovered = useRef(false);
  if (visible) isCovered.current = isPageCovered(page);
  const isOpen = visible && !isCovered.current;
  const close = () => maskClosable && onClose?.();
  useBackPress(isOpen, close);
  const focus = useFocus(isOpen, close);
  /** The second of two quick taps does not undo what the first one did. */
  const pressMask = () => visible && Date.now() - shownAt.current > DURATION && close();
  // What closes as another page opens fades out above that, but nothing comes into sight to do so.
  if (!isDrawn || (!visible && isCovered.current)) return null;

  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const motion = animationType === 'slide-up' ? { transform: [{ translateY: slide }] } : { opacity: progress };
  return (
    <Portal page={visible ? page : ''} isRaised={props.isListenerKeybord}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress }]}>
        <Pressable
          {...(maskClosable && { accessibilityRole: 'button', accessibilityLabel: '关闭' })}
          style={[StyleSheet.absoluteFill, styles.mask, props.maskStyle]}
          onPress={pressMask}
        />
      </Animated.View>
      <View style={[styles.wrap, popup && styles.popup, props.styles?.wrap]} pointerEvents="box-none">
        <Animated.View
          ref={focus}
          role="dialog"
          aria-modal
          {...{ 'aria-describedby': props.textId }}
          tabIndex={-1}
          pointerEvents={visible ? 'box-none' : 'none'}
          style={[styles.box, props.style, motion]}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {children}
        </Animated.View>
      </View>
    </Portal>
  );
});

const styles = StyleSheet.create({
  mask: { backgroundColor: 'rgba(0,0,0,0.5)' },
  wrap: { flex: 1, justifyContent: 'center' },
  popup: { justifyContent: 'flex-end' },
  // A keyboard may leave it less room than it wants.
  box: { maxHeight: '100%' },
});
