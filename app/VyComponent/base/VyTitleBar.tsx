import { useCallback } from 'react';
import { StatusBar, type StatusBarStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BAR_HEIGHT, BarContent, type BarContentProps } from './titleBar/BarContent';
import { type GradientColors, VyGradients } from './VyGradients';
import { useWhileFocused } from './useWhileFocused';

export const STATUS_BAR_STYLE = {
  /** The title bar, with its colour behind the status bar as well. */
  cover: 'COVER_STATUS',
  /** The title bar. The area behind the status bar is transparent. */
  normal: 'NORMAL',
  /** The title bar without a background. */
  transparent: 'TRANSPARENT',
  /** Shows nothing, and only sets the colour of the status bar's text. */
  only_status: 'ONLY_SET_STATUS',
  /** Only a spacer as high as the status bar. */
  only_safe_view: 'ONLY_SAFE_VIEW',
} as const;

type TitleBarType = (typeof STATUS_BAR_STYLE)[keyof typeof STATUS_BAR_STYLE];

export const RED_GRADIENT: GradientColors = ['#D92500', '#EE4C00'];

export interface VyTitleBarProps extends BarContentProps {
  type?: TitleBarType;
  /** The colour of the status bar's text while the screen is in front. */
  barStyle?: StatusBarStyle;
  safeAreaColor?: string;
  /** White text on the red gradient. */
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
