import { useCallback } from 'react';
import { StatusBar, type StatusBarStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BAR_HEIGHT, BarContent, type BarContentProps } from './titleBar/BarContent';
import { type GradientColors, VyGradients } from './VyGradients';
import { useWhileFocused } from './useWhileFocused';

export const STATUS_BAR_STYLE = {
  /** The bar, and its colour under the status bar. */
  cover: 'COVER_STATUS',
  /** The bar; what lies under the status bar shows through. */
  normal: 'NORMAL',
  /** The bar without a ground of its own. */
  transparent: 'TRANSPARENT',
  /** Nothing but the colour of the status bar's text. */
  only_status: 'ONLY_SET_STATUS',
  /** A spacer under the status bar. */
  only_safe_view: 'ONLY_SAFE_VIEW',
} as const;

type TitleBarType = (typeof STATUS_BAR_STYLE)[keyof typeof STATUS_BAR_STYLE];

export const RED_GRADIENT: GradientColors = ['#D92500', '#EE4C00'];

export interface VyTitleBarProps extends BarContentProps {
  type?: TitleBarType;
  /** The colour of the status bar's text while the screen is in front. */
  barStyle?: StatusBarStyle;
  safeAreaColor?: string;
  /** White on the red gradient. */
  isGradients?: boolean;
  gradientsColors?: GradientColors;
  UIStatusBarHeight?: number;
}

/** The bar at the top of a screen. It keeps its content clear of the phone's status bar. */
export function VyTitleBar({
  type = STATUS_BAR_STYLE.cover,
  barStyle = 'default',
  safeAreaColor = 'white',
  isGradients = false,
  gradientsColors = RED_GRADIENT,
  UIStatusBarHeight = BAR_HEIGHT,
  ...content
}: VyTitleBarProps) {
  const { top } = useSafeAreaInsets();
  useWhileFocused(useCallback(() => StatusBar.setBarStyle(barStyle), [barStyle]));
  if (type === STATUS_BAR_STYLE.only_status) return null;

  const ground = { backgroundColor: isGradients ? undefined : safeAreaColor };
  const hasBar = type !== STATUS_BAR_STYLE.only_safe_view;
  return (
    <VyGradients colors={isGradients ? gradientsColors : undefined}>
      <View style={[{ paddingTop: top }, type === STATUS_BAR_STYLE.cover && ground]}>
        {hasBar && (
          <View style={[{ height: UIStatusBarHeight }, type !== STATUS_BAR_STYLE.transparent && ground]}>
            <BarContent {...content} tint={isGradients ? 'white' : undefined} />
          </View>
        )}
      </View>
    </VyGradients>
  );
}
