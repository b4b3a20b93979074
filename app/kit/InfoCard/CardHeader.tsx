import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { subtitleStyle } from '@/form/listStyles';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView, type VyImageViewProps } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import type { PictureName } from '@/VyComponent/common/images/images';
import { ColorTag } from '../display/ColorTag';
import { type Tag, type TagRecord, TagRow } from '../display/TagRow';
import { CardMenu, type CardOption } from './CardMenu';
import { CornerIcon } from './CornerIcon';

export interface InfoCardHeader {
  title?: string | null;
  titleStyle?: StyleProp<TextStyle>;
  titleNumberOfLines?: number;
  titleOnPress?: () => void;
  titleLeftView?: ReactNode;
  titleRightView?: ReactNode;
  /** Where the record stands, at the right end of the title's row. */
  status?: TagRecord;
  /** In place of the letters: a picture's name, or where a picture is. */
  image?: PictureName | VyImageViewProps['source'];
  /** The letters of the avatar; otherwise the title's first ones. */
  avatarRender?: (title: string) => ReactNode;
  avatarSlice?: number;
  subTitle?: ReactNode;
  subTitleStyle?: StyleProp<TextStyle>;
  subTitleNumberOfLines?: number;
  /** Between title and subtitle. */
  subViewRender?: ReactNode;
  label?: readonly Tag[];
  /** The field that holds a tag's text, `name` unless told otherwise. */
  headerLabelField?: string;
  /** Of tags without a colour of their own. */
  labelColor?: string;
  labelTitle?: (title: string) => string;
  hollow?: boolean;
  /** The menu of what can be done with the record. */
  options?: readonly CardOption[];
  /** A picture to press, at the end of the title's row. */
  rightIcon?: PictureName;
  rightLabel?: string;
  rightOnPress?: () => void;
}

interface CardHeaderProps {
  header: InfoCardHeader;
  showAvatar: boolean;
  avatarStyle?: StyleProp<ViewStyle>;
  selectable: boolean;
  /** Folds the card. */
  toggle?: ReactNode;
}

/** Who or what a card is about. */
export function CardHeader({ header, showAvatar, avatarStyle, selectable, toggle }: CardHeaderProps) {
  const { title, titleNumberOfLines = 1, subTitle, subTitleNumberOfLines = 1 } = header;
  const { options, rightIcon, rightOnPress, label, status } = header;
  return (
    <View style={styles.header}>
      {showAvatar && <Avatar header={header} style={avatarStyle} />}
      <View style={styles.column}>
        <View style={[styles.titleRow, titleNumberOfLines > 1 && styles.tall]}>
          {header.titleLeftView && <View style={styles.before}>{header.titleLeftView}</View>}
          <VyText
            accessibilityRole={header.titleOnPress ? 'link' : undefined}
            selectable={selectable && !header.titleOnPress}
            numberOfLines={titleNumberOfLines}
            style={[styles.title, header.titleStyle]}
            onPress={header.titleOnPress}
          >
            {title}
          </VyText>
          {header.titleRightView}
          {status && <ColorTag title={status.name} color={status.color ?? undefined} style={styles.status} />}
          {toggle}
          {options && <CardMenu options={options} />}
          {rightIcon && rightOnPress && (
            <CornerIcon name={rightIcon} label={header.rightLabel} onPress={rightOnPress} />
          )}
        </View>
        {header.subViewRender}
        {isValidElement(subTitle)
          ? subTitle
          : !!subTitle && (
              <VyText
                selectable={selectable}
                numberOfLines={subTitleNumberOfLines}
                style={[styles.subTitle, header.subTitleStyle]}
              >
                {subTitle}
              </VyText>
            )}
        {label && (
          <TagRow
            tags={label}
            textField={header.headerLabelField}
            color={header.labelColor}
            hollow={header.hollow}
            renderTitle={header.labelTitle}
          />
        )}
      </View>
    </View>
  );
}

function Avatar({ header, style }: { header: InfoCardHeader; style?: StyleProp<ViewStyle> }) {
  const { image, title, avatarSlice = 2 } = header;
  const name = String(title ?? '');
  if (image) {
    const picture = typeof image === 'string' ? { name: image } : { source: image };
    return (
      <View style={[styles.avatar, styles.pictured, style]}>
        <VyImageView {...picture} resizeMode="cover" style={styles.picture} />
      </View>
    );
  }
  return (
    <View style={[styles.avatar, style]}>
      <VyText selectable={false} style={styles.letters}>
        {header.avatarRender ? header.avatarRender(name) : name.slice(0, avatarSlice)}
      </VyText>
    </View>
  );
}

const AVATAR = px2dp(44);

/** For rows that begin under the title, not under the avatar. */
export const underTitle = { paddingLeft: px2dp(64) };

const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingHorizontal: px2dp(12) },
  column: { flex: 1 },
  // The room around its menu lies over the texts below: a near miss would open the record there.
  titleRow: { zIndex: 1, minHeight: px2dp(22), flexDirection: 'row', alignItems: 'center' },
  tall: { alignItems: 'flex-start' },
  // Beside the first line of a long title.
  before: { height: px2dp(22), justifyContent: 'center' },
  // Not `flex`, so that a title can be told to leave room beside it.
  title: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    // Browsers keep room for the longest word otherwise, which may be a long number.
    minWidth: 0,
    fontSize: FontSize.fs_16,
    lineHeight: px2dp(22),
    fontWeight: 'bold',
  },
  status: { marginLeft: px2dp(8), marginRight: 0, marginBottom: 0 },
  subTitle: { ...subtitleStyle, marginTop: px2dp(4) },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    marginRight: px2dp(8),
    borderRadius: AVATAR / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: color.red,
  },
  pictured: { backgroundColor: color.white },
  picture: { width: '100%', height: '100%' },
  letters: { color: color.white, fontSize: FontSize.fs_13 },
});
