import { CommonConstants } from '@common/enum/CommonConstants';
import { Guid } from '@common/helper/value/Guid';
import { nativeModules, platformName } from '@common/host/nativeModules';
import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';
import { getWebUAInfo } from './userAgent';

const { DESIGN_WIDTH } = CommonConstants;
const appWindow = () => Dimensions.get('window');
const display = () => Dimensions.get('screen');

/** Whether a browser draws the page: also in the phone preview, where `isWeb` says no. */
export const isBrowser = Platform.OS === 'web';

export const isWeb = () => platformName() === 'web';
export const isIOS = () => platformName() === 'ios';
/** HarmonyOS runs the Android app and counts as Android. */
export function isAndroid(): boolean {
  if (isWeb() || isIOS()) return false;
  return platformName() === 'android' || Boolean(nativeModules.AppActionModule?.isHarmonyOs?.());
}

/** On a desk the app is no wider than a phone. */
const isTablet = () => (Platform as { isPad?: boolean }).isPad === true || (!isIOS() && getWindowWidth() >= 600);
export const isIosPad = () => isIOS() && (Platform as { isPad?: boolean }).isPad === true;
export const isPad = () => (isWeb() && Boolean(getWebUAInfo()?.iPad)) || isTablet();
const isIosPhone = () => isIOS() && !isIosPad() && !Platform.isTV;
export const isIphone5SCE = () => isIosPhone() && getWindowHeight() === 568;
export const isIphone678P = () => isIosPhone() && getWindowHeight() === 736;

const NOTCHED_IPHONE_SIDES = [812, 896, 844, 926, 780];
export function isIphoneX(): boolean {
  if (!isIOS()) return false;
  if (nativeModules.AppActionModule?.getNativeSafeAreaInsets?.()?.bottom > 0) return true;
  const { width, height } = appWindow();
  return isIosPhone() && (NOTCHED_IPHONE_SIDES.includes(height) || NOTCHED_IPHONE_SIDES.includes(width));
}

/** As the phone tells it at the start. Views take `useStatusBarHeight`: Android may have said 0 too early. */
export function getStatusBarHeight(): number {
  if (isIOS()) return isIphoneX() ? 44 : 20;
  return isAndroid() ? (StatusBar.currentHeight ?? 0) : 0;
}

/** By the width, the greatest height that the window has had: in browsers an open keyboard takes its part. */
const heights: Record<number, number> = {};

function fullHeight() {
  const { width, height } = appWindow();
  if (!isBrowser) return height;
  heights[width] = Math.max(height, heights[width] ?? 0);
  return heights[width];
}
// Who turns a phone and begins to write may ask for a size only then.
if (isBrowser) Dimensions.addEventListener('change', fullHeight);

/** The shorter side, so that turning the device changes no size. */
export const getWindowWidth = () => Math.min(appWindow().width, fullHeight());
export const getWindowWidthIgnoreDir = getWindowWidth;
/** What the height of covers and banners follows: on a tablet held sideways they leave room below them. */
export const getCoverWidth = () => Math.min(getWindowWidth(), 0.75 * fullHeight());
export const getWindowHeight = () => appWindow().height;
export const getWindowScale = () => PixelRatio.get();
export const getWindowWidthPx = () => getWindowWidth() * getWindowScale();
export const getWidthScale = () => getWindowWidth() / DESIGN_WIDTH;
export const remWidth = (n: number) => (50 * n * getWindowWidth()) / DESIGN_WIDTH;
export const remWidth750 = (n: number) => remWidth(n) / 2;
export const getScreenWidth = () => display().width;
export const getScreenHeight = () => display().height;
export const getScreenScale = () => display().scale;

export function getCriticalWidth(): number {
  return [1024, 768, 414, 375, 360].find((width) => getWindowWidth() >= width) ?? 320;
}

/** How the school's server knows this browser. */
export function getDeviceID(): string {
  const id = Guid.NewGuid().ToString();
  try {
    const known = localStorage.getItem('DeviceID');
    if (known) return known;
    localStorage.setItem('DeviceID', id);
  } catch {
    // A browser may be told to keep nothing; its users log in all the same.
  }
  return id;
}
