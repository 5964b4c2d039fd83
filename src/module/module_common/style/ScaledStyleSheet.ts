/*
 * Turns styles written for the design's width into styles for this device. Each named style is
 * first merged with the part for the running platform, then its listed numeric sizes are scaled
 * and rounded, and the result goes to React Native's own style sheet. The window's width is read
 * when a style is created, so a style made once does not follow a later resize.
 */
import { CommonConstants } from '@common/enum/CommonConstants';
import { platformName } from '@common/host/nativeModules';
import { type ImageStyle, StyleSheet as PlatformStyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { absoluteFill } from './absoluteFill';
import { getWindowWidth, isAndroid, isPad } from './device';

type AnyStyle = ViewStyle | TextStyle | ImageStyle;
type PlatformParts = { ios?: AnyStyle; android?: AnyStyle; web?: AnyStyle };
type NamedStyles<Names> = { [Name in keyof Names]: AnyStyle & PlatformParts };

/**
 * Just these properties are scaled. Numbers such as flex, opacity or zIndex are not lengths and
 * must stay out of the list.
 */
const scaleProps = new Set(
  `borderBottomEndRadius borderBottomLeftRadius borderBottomRightRadius borderBottomStartRadius borderBottomWidth
  borderEndWidth borderLeftWidth borderRadius borderRightWidth borderStartWidth borderTopEndRadius borderTopLeftRadius
  borderTopRightRadius borderTopStartRadius borderTopWidth borderWidth bottom end fontSize height left letterSpacing
  lineHeight margin marginBottom marginEnd marginHorizontal marginLeft marginRight marginStart marginTop marginVertical
  maxHeight maxWidth minHeight minWidth padding paddingBottom paddingEnd paddingHorizontal paddingLeft paddingRight
  paddingStart paddingTop paddingVertical right start textShadowRadius top width`.split(/\s+/),
);

/**
 * With a design width of 375 and a base of 414, 15 gives 17. A result of zero becomes 1 or -1 by
 * the sign of the size, so -0.4 gives -1, while a true 0 stays 0.
 */
function scale(size: number, base: number, design: number): number {
  const scaled = Math.round((size * base) / design);
  // A hairline must not vanish on a narrow phone.
  return scaled === 0 && size !== 0 ? Math.sign(size) : scaled;
}

/** A size of the 375-point design on this device; tablets keep the design's own sizes. */
export function adapterSize(size: number, base = getWindowWidth(), design = CommonConstants.DESIGN_WIDTH): number {
  return isPad() ? size : scale(size, base, design);
}

export class ScaledStyleSheet {
  static create<Names extends NamedStyles<Names>>(
    sheet: Names & NamedStyles<any>,
    base = getWindowWidth(),
    design = CommonConstants.DESIGN_WIDTH,
  ): { [Name in keyof Names]: Omit<Names[Name], keyof PlatformParts> } {
    // Android is asked for first because isAndroid also covers systems whose platform name may
    // differ.
    const part = isAndroid() ? 'android' : platformName();
    const scaled: Record<string, AnyStyle> = {};
    for (const [name, style] of Object.entries<AnyStyle & PlatformParts>(sheet)) {
      const { ios, android, web, ...common } = style;
      // The platform's part comes last and so wins over the common fields. Merging before scaling
      // lets its sizes be scaled as well.
      const merged = { ...common, ...{ ios, android, web }[part] };
      // A window without a width would shrink every listed size to 1 or -1, so the design's sizes
      // are kept then.
      scaled[name] = isPad() || base <= 0 ? merged : ScaledStyleSheet.scaleSize(merged, design, base);
    }
    return PlatformStyleSheet.create(scaled) as any;
  }

  /** Only the style's own sizes change, not those of records inside it. */
  static scaleSize<Style extends AnyStyle>(
    style: Style,
    design = CommonConstants.DESIGN_WIDTH,
    base = getWindowWidth(),
  ): Style {
    // Percentages and other texts pass through unchanged. Note that design comes before base here,
    // the reverse of create.
    const entries = Object.entries(style).map(([name, value]) => [
      name,
      typeof value === 'number' && scaleProps.has(name) ? scale(value, base, design) : value,
    ]);
    return Object.fromEntries(entries);
  }
}

/** What every screen makes its styles with: the design's sizes in, this device's sizes out. */
export const StyleSheet = {
  absoluteFill,
  flatten: PlatformStyleSheet.flatten,
  create: ScaledStyleSheet.create,
};

export const createStyle = <Style extends AnyStyle & PlatformParts>(style: Style) => StyleSheet.create({ style }).style;
