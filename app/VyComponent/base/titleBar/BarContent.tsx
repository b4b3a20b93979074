import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { permitted } from '@/stores/permitted';
import type { PictureName } from '../../common/images/images';
import { px2dp } from '../metrics';
import { type MenuOption, OptionMenu } from '../OptionMenu';
import { StyleTransformDp, type VyImageStyle, type VyStyle } from '../styleTransform';
import { color, FontSize } from '../theme';
import { VyImageView } from '../VyImageView';
import { VyText } from '../VyText';

export const BAR_HEIGHT = 46;

export interface TitleBarOption extends MenuOption {
  /** Offered only to users who hold this permission code. */
  code?: string;
}

export interface BarContentProps {
  title?: string;
  /** Drawn instead of the title. */
  titleComponent?: () => ReactNode;
  titleWidth?: number;
  leftIcon?: PictureName;
  leftOnPress?: () => void;
  /** How many screens the back button closes. */
  pop?: number;
  disableLeft?: boolean;
  /** Without it there is no right icon. */
  rightOnPress?: (() => void) | false;
  rightIcon?: PictureName;
  /** Says what the right icon does, for screen readers. */
  rightLabel?: string;
  rightIconTintColor?: string;
  rightComponent?: ReactNode;
  /** The entries of the "more" menu. Empty ones are skipped, so that callers can write `condition && entry`. */
  options?: (TitleBarOption | false | null | undefined)[];
  optionsIcon?: PictureName;
  optionIconStyle?: VyImageStyle;
  /** Called with the entry's position in the menu as shown. */
  optionOnPress?: (index: number) => void;
  style?: VyStyle;
}

/** Back button, title and actions. */
export const BarContent = observer(function BarContent({
  title,
  titleComponent,
  titleWidth,
  leftIcon = 'nav_bar_back',
  leftOnPress = $goBack,
  pop,
  disableLeft = false,
  rightOnPress,
  rightIcon = 'nav_bar_search',
  rightLabel,
  rightIconTintColor,
  rightComponent,
  options = [],
  optionsIcon = 'new_more',
  optionIconStyle,
  optionOnPress,
  style,
  tint,
}: BarContentProps & { tint?: string }) {
  const offered = permitted(options);
  return (
    <View style={[styles.row, StyleTransformDp(style)]}>
      <View style={styles.titleArea}>
        <View style={[styles.title, { width: titleWidth ?? (offered.length && rightOnPress ? 191 : 263) }]}>
          {titleComponent ? (
            titleComponent()
          ) : (
            <VyText
              numberOfLines={1}
              selectable={false}
              accessibilityRole="header"
              style={[styles.text, tint && { color: tint }]}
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
          onPress={() => (pop ? $pop(pop) : leftOnPress())}
          style={{ ...styles.icon, tintColor: tint }}
        />
      )}
      <View style={styles.right}>
        {offered.length > 0 && (
          <OptionMenu options={offered} iconStyle={optionIconStyle} onSelect={optionOnPress}>
            <VyImageView name={optionsIcon} style={{ ...styles.icon, tintColor: tint ?? 'black' }} />
          </OptionMenu>
        )}
        {rightOnPress ? (
          <VyImageView
            name={rightIcon}
            accessibilityLabel={rightLabel}
            onPress={rightOnPress}
            style={{ ...styles.icon, tintColor: rightIconTintColor ?? tint }}
          />
        ) : (
          rightComponent
        )}
      </View>
    </View>
  );
});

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
  text: { color: color.text_primary, fontWeight: 'bold', fontSize: FontSize.fs_16 },
  icon: { width: px2dp(24), height: px2dp(24) },
  right: { flexDirection: 'row', alignItems: 'center', gap: px2dp(12) },
});
