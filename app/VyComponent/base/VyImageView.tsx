import { Image, type ImageContentFit } from 'expo-image';
import { memo } from 'react';
import { type ImageStyle, StyleSheet, View } from 'react-native';
import { images, type PictureName } from '../common/images/images';
import { StyleTransformDp, VyTextPropsEqual, type VyImageStyle } from './styleTransform';
import type { Room } from './TouchTarget';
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
  /** A picture's address, or an entry of the picture table. */
  source?: { uri?: string } | number | null;
  /** Stands in for an address that can't be drawn, and for a picture on its way. */
  defaultImg?: PictureName;
  resizeMode?: keyof typeof FIT;
  /** Degrees. */
  rotate?: number;
  blur?: number;
  style?: VyImageStyle;
  onPress?: () => void;
  /** See `VyTouch`. */
  room?: Room;
  /** A press shows the picture full-screen. */
  viewImage?: boolean;
  /** Draws a private file as well, which has to be pressed otherwise. */
  showPrivate?: boolean;
  accessibilityLabel?: string;
}

export const VyImageView = memo(function VyImageView({
  onPress,
  viewImage,
  room,
  ...picture
}: VyImageViewProps) {
  if (!onPress && !viewImage) return <Picture {...picture} />;
  return <PressablePicture {...picture} onPress={onPress} viewImage={viewImage} room={room} />;
}, VyTextPropsEqual);

type PictureProps = Omit<VyImageViewProps, 'onPress' | 'viewImage' | 'room'>;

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
  const stand = images[defaultImg];
  if (!uri) return <Image {...common} source={stand} />;
  return (
    <Image
      {...common}
      source={{ uri }}
      // Or the picture of the record before would stay in a list until this one has come.
      recyclingKey={uri}
      placeholder={stand}
      placeholderContentFit={common.contentFit}
    />
  );
}

function PressablePicture({ onPress, viewImage, room, accessibilityLabel, ...picture }: VyImageViewProps) {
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
    <VyTouch accessibilityLabel={accessibilityLabel} room={room} onPress={press}>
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
