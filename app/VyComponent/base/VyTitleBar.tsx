import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback } from 'react';
import { StatusBar, type StatusBarStyle, StyleSheet, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PictureName } from '../common/images/images';
import { px2dp } from './metrics';
import { StyleTransformDp, type VyStyle } from './styleTransform';
import { color, FontSize } from './theme';
import { type GradientColors, VyGradients } from './VyGradients';
import { VyImageView } from './VyImageView';
import { VyText } from './VyText';
import { WhileFocused } from './WhileFocused';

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

export type TitleBarType = (typeof STATUS_BAR_STYLE)[keyof typeof STATUS_BAR_STYLE];

export const BAR_HEIGHT = 46;
export const RED_GRADIENT: GradientColors = ['#D92500', '#EE4C00'];

export interface VyTitleBarProps {
  title?: string;
  /** Drawn instead of the title. */
  titleComponent?: () => ReactNode;
  titleWidth?: number;
  type?: TitleBarType;
  /** The colour of the status bar's text while the screen is in front. */
  barStyle?: StatusBarStyle;
  safeAreaColor?: string;
  /** White on the red gradient. */
  isGradients?: boolean;
  gradientsColors?: GradientColors;
  UIStatusBarHeight?: number;
  leftIcon?: PictureName;
  leftOnPress?: () => void;
  /** How many screens the back button leaves. */
  pop?: number;
  disableLeft?: boolean;
  /** The right icon shows only with it. */
  rightOnPress?: (() => void) | false;
  rightIcon?: PictureName;
  rightIconTintColor?: string;
  rightComponent?: ReactNode;
  style?: VyStyle;
}

/** The bar at the top of a screen. It keeps its content clear of the phone's status bar. */
export const VyTitleBar = observer(function VyTitleBar({
  type = STATUS_BAR_STYLE.cover,
  barStyle = 'default',
  safeAreaColor = 'white',
  isGradients = false,
  gradientsColors = RED_GRADIENT,
  UIStatusBarHeight = BAR_HEIGHT,
  ...content
}: VyTitleBarProps) {
  const { top } = useSafeAreaInsets();
  const setStatusBar = useCallback(() => StatusBar.setBarStyle(barStyle), [barStyle]);
  const statusBar = <WhileFocused run={setStatusBar} />;
  if (type === STATUS_BAR_STYLE.only_status) return statusBar;

  const ground = { backgroundColor: isGradients ? undefined : safeAreaColor };
  const hasBar = type !== STATUS_BAR_STYLE.only_safe_view;
  return (
    <VyGradients colors={isGradients ? gradientsColors : undefined}>
      {statusBar}
      <View style={[{ paddingTop: top }, type === STATUS_BAR_STYLE.cover && ground]}>
        {hasBar && (
          <View style={[{ height: UIStatusBarHeight }, type !== STATUS_BAR_STYLE.transparent && ground]}>
            <BarContent {...content} tint={isGradients ? 'white' : undefined} />
          </View>
        )}
      </View>
    </VyGradients>
  );
});

type BarContentProps = Omit<
  VyTitleBarProps,
  'type' | 'barStyle' | 'safeAreaColor' | 'isGradients' | 'gradientsColors' | 'UIStatusBarHeight'
> & { tint?: string };

function BarContent({
  title,
  titleComponent,
  titleWidth = 263,
  leftIcon = 'nav_bar_back',
  leftOnPress = $goBack,
  pop,
  disableLeft = false,
  rightOnPress,
  rightIcon = 'nav_bar_search',
  rightIconTintColor,
  rightComponent,
  style,
  tint,
}: BarContentProps) {
  return (
    <View style={[styles.row, StyleTransformDp(style)]}>
      <View style={styles.titleArea}>
        <View style={[styles.title, { width: titleWidth }]}>
          {titleComponent ? (
            titleComponent()
          ) : (
            <VyText
              numberOfLines={1}
              selectable={false}
              accessibilityRole="header"
              style={[TitleBarStyle.TitleText, tint && { color: tint }]}
            >
              {title}
            </VyText>
          )}
        </View>
      </View>
      {disableLeft ? (
        <View style={styles.icon} />
      ) : (
        <VyImageView
          name={leftIcon}
          accessibilityLabel="返回"
          hitSlop={WIDE}
          onPress={() => (pop ? $pop(pop) : leftOnPress())}
          style={{ ...styles.icon, tintColor: tint }}
        />
      )}
      <View style={styles.right}>
        {rightOnPress ? (
          <VyImageView
            name={rightIcon}
            hitSlop={NEAR}
            onPress={rightOnPress}
            style={{ ...styles.icon, tintColor: rightIconTintColor ?? tint }}
          />
        ) : (
          rightComponent
        )}
      </View>
    </View>
  );
}

const WIDE = { top: 30, bottom: 30, left: 30, right: 30 };
const NEAR = { top: 10, bottom: 10, left: 10, right: 10 };

const titleText: TextStyle = { color: color.text_primary, fontWeight: 'bold', fontSize: FontSize.fs_16 };
export const TitleBarStyle = { TitleText: titleText, TitleView: { backgroundColor: 'white' } };

const styles = StyleSheet.create({
  row: {
    height: BAR_HEIGHT,
    paddingHorizontal: px2dp(15),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  titleArea: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  title: { alignItems: 'center' },
  icon: { width: px2dp(24), height: px2dp(24) },
  right: { flexDirection: 'row', alignItems: 'center', gap: px2dp(12) },
});
