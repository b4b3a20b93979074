import { Image, type ImageContentFit } from 'expo-image';
import { memo } from 'react';
import { type ImageStyle, StyleSheet, View } from 'react-native';
import { images, type PictureName } from '../common/images/images';
import { StyleTransformDp, VyTextPropsEqual, type VyImageStyle } from './styleTransform';
import type { HitArea } from './TouchTarget';
import { VyText } from './VyText';
import { VyTouch } from './VyTouch';
import { useImageViewer } from './picture/ImageViewerContext';
import { isPrivateFile, pictureAddress } from './picture/pictureAddress';

const FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
} satisfies Record<string, ImageContentFit>;

export interface VyImageViewProps {
  name?: PictureName;
  /** The address of a picture, or a bundled one. */
  source?: { uri?: string } | number | null;
  /** The placeholder while the picture loads, or if its address is invalid. */
  defaultImg?: PictureName;
  resizeMode?: keyof typeof FIT;
  /** Degrees. */
  rotate?: number;
  blur?: number;
  style?: VyImageStyle;
  onPress?: () => void;
  /** See `VyTouch`. */
  hitArea?: HitArea;
  /** A press shows the picture full-screen. */
  viewImage?: boolean;
  /** Also shows private files, which otherwise have to be pressed. */
  showPrivate?: boolean;
  accessibilityLabel?: string;
}

export const VyImageView = memo(function VyImageView({
  onPress,
  viewImage,
  hitArea,
  ...picture
}: VyImageViewProps) {
  if (!onPress && !viewImage) return <Picture {...picture} />;
  return <PressablePicture {...picture} onPress={onPress} viewImage={viewImage} hitArea={hitArea} />;
}, VyTextPropsEqual);

type PictureProps = Omit<VyImageViewProps, 'onPress' | 'viewImage' | 'hitArea'>;

function Picture({
  name = 'default2',
  source,
  defaultImg = 'default',
  resizeMode = 'contain',
  rotate,
  blur,
  style,
  showPrivate,
  accessibilityLabel,
}: PictureProps) {
  const { tintColor, ...box } = StyleSheet.flatten<ImageStyle>(StyleTransformDp(style)) ?? {};
  const common = {
    contentFit: FIT[resizeMode],
    tintColor: tintColor as string | undefined,
    blurRadius: blur,
    accessibilityLabel,
    style: [rotate !== undefined && { transform: [{ rotate: `${rotate}deg` }] }, box],
  };

  if (source == null) return <Image {...common} source={images[name]} />;
  if (typeof source === 'number') return <Image {...common} source={source} />;
  if (!showPrivate && isPrivateFile(source.uri)) return <View style={box} />;
  const uri = pictureAddress(source.uri);
  const placeholder = images[defaultImg];
  if (!uri) return <Image {...common} source={placeholder} />;
  return (
    <Image
      {...common}
      source={{ uri }}
      // Otherwise a recycled list row would show the previous record's picture until this one has loaded.
      recyclingKey={uri}
      placeholder={placeholder}
      placeholderContentFit={common.contentFit}
    />
  );
}

function PressablePicture({ onPress, viewImage, hitArea, accessibilityLabel, ...picture }: VyImageViewProps) {
  const viewer = useImageViewer();
  const { source } = picture;
  const uri = source && typeof source === 'object' ? source.uri : undefined;
  const hidden = !picture.showPrivate && isPrivateFile(uri);
  const url = hidden ? undefined : pictureAddress(uri);

  const press = () => {
    if (viewImage && url) viewer?.showImageViewer([{ url }]);
    onPress?.();
  };

  return (
    <VyTouch accessibilityLabel={accessibilityLabel} hitArea={hitArea} onPress={press}>
      <Picture {...picture} />
      {hidden && (
        <View style={styles.cover}>
          <VyText style={styles.download}>下载</VyText>
        </View>
      )}
    </VyTouch>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  download: { color: '#3399FF', textDecorationLine: 'underline' },
});
