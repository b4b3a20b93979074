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
  /** The record's status, at the right end of the title row. */
  status?: TagRecord;
  /** The avatar's picture: its name in the app, or its source. Without it, the avatar shows letters. */
  image?: PictureName | VyImageViewProps['source'];
  /** Returns the letters of the avatar. By default, they are the first ones of the title. */
  avatarRender?: (title: string) => ReactNode;
  avatarSlice?: number;
  subTitle?: ReactNode;
  subTitleStyle?: StyleProp<TextStyle>;
  subTitleNumberOfLines?: number;
  /** Shown between title and subtitle. */
  subViewRender?: ReactNode;
  label?: readonly Tag[];
  /** The field that holds a tag's text; `name` by default. */
  headerLabelField?: string;
  /** The colour of tags that have none of their own. */
  labelColor?: string;
  labelTitle?: (title: string) => string;
  hollow?: boolean;
  /** The menu of what can be done with the record. */
  options?: readonly CardOption[];
  /** The icon of a button at the end of the title row. */
  rightIcon?: PictureName;
  rightLabel?: string;
  rightOnPress?: () => void;
}

interface CardHeaderProps {
  header: InfoCardHeader;
  showAvatar: boolean;
  avatarStyle?: StyleProp<ViewStyle>;
  selectable: boolean;
  /** The button that folds the card. */
  toggle?: ReactNode;
}

/** The head of a card: avatar, title, subtitle and tags. */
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

/** Aligns rows with the title instead of the avatar. */
export const underTitle = { paddingLeft: px2dp(64) };

const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingHorizontal: px2dp(12) },
  column: { flex: 1 },
  // Puts the hit area around the menu above the texts below. Otherwise, a press slightly beside the menu would open the
  // record.
  titleRow: { zIndex: 1, minHeight: px2dp(22), flexDirection: 'row', alignItems: 'center' },
  tall: { alignItems: 'flex-start' },
  // Aligned with the first line of a long title.
  before: { height: px2dp(22), justifyContent: 'center' },
  // Not the shorthand `flex`, as a `titleStyle` may change single values to make room for `titleRightView`.
  title: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    // Otherwise, browsers never make the title narrower than its longest word, such as a long number.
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
