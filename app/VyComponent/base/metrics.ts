import { PixelRatio, StatusBar } from 'react-native';
import { device } from '@/platform/device';
import { windowSize } from '@/platform/window';

/** The window's size when the app started. Folding a phone changes it: `platform/window` has the current size. */
export const { width: screenW, height: screenH } = windowSize();
export { screenH as deviceHeight, screenW as deviceWidth };

/** The window that the screens are designed for. */
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 667;
/** No phone is wider than this, not even with its display size set to small. */
const WIDEST = 530;

/**
 * Lengths keep the scale that the app started with. Tablets and unfolded phones use the design's own scale: with a
 * larger one, screens would be cut off after folding the phone.
 */
const scaledWidth = screenW > WIDEST ? DESIGN_WIDTH : screenW;
export const DEFAULT_DENSITY = 2;

export const pixelRatio = PixelRatio.get();
const fontScale = PixelRatio.getFontScale();

export const isAndroid = () => device.system === 'android';
export const isIOS = () => device.system === 'ios';
export const getPhoneModel = () => device.model;

export function isNewIphone(): boolean {
  const model = getPhoneModel();
  return model === 'iPhone X' || Number(/\d+/.exec(model)?.[0]) >= 10;
}

export const isIphoneX = () =>
  isIOS() && Math.min(screenW, screenH) === 375 && Math.max(screenW, screenH) === 812;

export function getStatusBarHeight(): number {
  if (isIOS()) return isIphoneX() || isNewIphone() ? 44 : 20;
  return StatusBar.currentHeight ?? 0;
}

export const statusBarHeight = getStatusBarHeight();
export const getBottomSpace = () => (isIphoneX() ? 34 : 0);

export function sizeHeaderWithSafeArea(): number {
  if (isAndroid()) return getStatusBarHeight() + 46;
  return isIphoneX() || isNewIphone() ? 90 : 64;
}

/** Converts a length of the 375-wide design to this phone. */
export const px2dp = (length: number) => Math.round(((length * scaledWidth) / DESIGN_WIDTH) * 100) / 100;

export const px = (length: number) =>
  isIOS() && pixelRatio >= 3 && length === 1 ? 1 : (scaledWidth / DESIGN_WIDTH) * length;

export const gstScaleHeight = (length: number) => (length * screenH) / DESIGN_HEIGHT;

export function setSpText(size: number, followFontScale = true): number {
  const scaled = size * Math.min(scaledWidth / DESIGN_WIDTH, screenH / DESIGN_HEIGHT);
  return followFontScale ? scaled : scaled / fontScale;
}

export function setSpText2(size: number): number {
  const scale = Math.min(
    (scaledWidth / DESIGN_WIDTH) * DEFAULT_DENSITY,
    (screenH / DESIGN_HEIGHT) * DEFAULT_DENSITY,
  );
  return (Math.round(size * scale + 0.5) / DEFAULT_DENSITY) * fontScale;
}
