import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { isWeb } from '@common/style/device';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { SplitLinePosition } from '@common/view/bar/SplitLine';
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, type Ref, useContext } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

/** The same on every screen: pages count with it. */
export const HEAD_VIEW_HEIGHT = 56;

interface HeaderViewProps {
  /** A `title` among the page's parameters wins. */
  title?: string;
  /** The text beside the arrow; an empty one leaves the arrow alone. */
  back?: string;
  onBack?(): void;
  isHideBack?: boolean;
  isWhiteBack?: boolean;
  rightView?: ReactNode;
  /** The least width of both side areas in design points, so that the title stays in the middle. */
  edgeWidth?: number;
  isShowBottomLine?: boolean;
  /** Takes its place but is not seen, until a page that was given its `_ref` fades it in. */
  isTransparent?: boolean;
  /** Shows it in a browser too, which has a bar of its own. */
  isShowHeadForce?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  _ref?: Ref<View>;
  children?: ReactNode;
}

export function HeaderView({
  title,
  back = '返回',
  onBack = () => globalRouter.goBack(),
  isHideBack,
  isWhiteBack,
  rightView,
  edgeWidth = 0,
  isShowBottomLine,
  isTransparent,
  isShowHeadForce,
  containerStyle,
  textStyle,
  _ref,
  children,
}: HeaderViewProps) {
  const params = useContext(NavigationRouteContext)?.params as { title?: string } | undefined;
  const isTab = useContext(NavigationContext)?.getState().type === 'tab';
  if (isTab || (isWeb() && !isShowHeadForce)) return null;

  const backWidth = isHideBack ? 0 : 40 + 15 * back.length;
  const side = { minWidth: adapterSize(Math.max(45, edgeWidth, backWidth)) };
  return (
    <View ref={_ref} style={[styles.header, isTransparent && styles.transparent, containerStyle]}>
      {isHideBack ? (
        <View style={side} />
      ) : (
        <Touchable accessibilityLabel={back || '返回'} style={[styles.back, side]} onPress={() => onBack()}>
          <Picture
            source={isWhiteBack ? globalImages.module_common_back_white : globalImages.module_common_back}
            style={styles.arrow}
          />
          <Text style={[styles.backText, textStyle]}>{back}</Text>
        </Touchable>
      )}
      <Text accessibilityRole="header" numberOfLines={1} style={[styles.title, textStyle]}>
        {params?.title ?? title}
      </Text>
      <View style={[styles.right, side]}>{rightView}</View>
      {isShowBottomLine && <SplitLinePosition />}
      {children}
    </View>
  );
}

const styles = {
  ...StyleSheet.create({
    transparent: { opacity: 0 },
    back: { alignSelf: 'stretch', paddingLeft: 15, flexDirection: 'row', alignItems: 'center' },
    arrow: { width: 8, height: 16 },
    backText: { marginLeft: 6, fontSize: 15, color: globalColors.titleColor },
    title: { flex: 1, textAlign: 'center', fontSize: 17, fontWeight: '500', color: globalColors.titleColor },
    right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  }),
  header: {
    height: HEAD_VIEW_HEIGHT,
    zIndex: 10,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'white',
  } satisfies ViewStyle,
};
