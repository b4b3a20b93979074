import type { ReactNode, Ref } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { PictureName } from '@/VyComponent/common/images/images';

interface SectionTitleProps {
  title?: string;
  /** Shown in grey after the title. */
  desc?: string;
  /** A link with an icon, at the right end. Only shown if there is an `onPress`. */
  tips?: string;
  tipsIconName?: PictureName;
  onPress?: () => void;
  /** Points the icon up if the section is `visible`, otherwise down. */
  isFold?: boolean;
  visible?: boolean;
  /** Shown at the end of the row. */
  footerView?: ReactNode;
  style?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  /** The style of the red bar. */
  titleViewStyle?: StyleProp<ViewStyle>;
  tipsTextStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  descStyle?: StyleProp<TextStyle>;
  ref?: Ref<View>;
}

/** The title of a section of a page. */
export function SectionTitle({
  title,
  desc,
  tips,
  tipsIconName = 'option_icon_right_red',
  onPress,
  isFold = false,
  visible = false,
  footerView,
  style,
  titleTextStyle,
  titleViewStyle,
  tipsTextStyle,
  iconStyle,
  descStyle,
  ref,
}: SectionTitleProps) {
  const turn = visible ? -90 : 90;
  return (
    <View ref={ref} style={[styles.row, style]}>
      <View style={[styles.bar, titleViewStyle]} />
      <VyText accessibilityRole="header" style={[styles.title, titleTextStyle]}>
        {title}
        {!!desc && <VyText style={[styles.desc, descStyle]}>{`  ${desc}`}</VyText>}
      </VyText>
      <VyTouch style={styles.tips} onPress={onPress}>
        {onPress && (
          <>
            <VyText selectable={false} style={[styles.tipsText, tipsTextStyle]}>
              {tips}
            </VyText>
            <VyImageView
              name={tipsIconName}
              rotate={isFold ? turn : undefined}
              style={[styles.icon, isFold && styles.foldIcon, iconStyle]}
            />
          </>
        )}
      </VyTouch>
      {footerView}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: px2dp(51),
    paddingRight: px2dp(12),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: color.line_tertiary,
  },
  bar: { width: px2dp(4), height: px2dp(16), marginLeft: px2dp(12), backgroundColor: color.red },
  title: { flex: 1, marginLeft: px2dp(8), fontSize: FontSize.fs_15, fontWeight: '600' },
  desc: { color: '#999999', fontSize: FontSize.fs_13, fontWeight: '400' },
  tips: { flexDirection: 'row', alignItems: 'center' },
  tipsText: { fontSize: FontSize.fs_12 },
  icon: { width: px2dp(12), height: px2dp(12), marginLeft: px2dp(4) },
  foldIcon: { tintColor: '#999999' },
});
