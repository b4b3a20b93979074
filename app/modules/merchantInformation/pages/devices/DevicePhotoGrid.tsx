import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AttachmentTile, TilePicture } from '@/form/attachments/AttachmentTile';
import { FieldHint } from '@/form/attachments/FieldHint';
import { type FileAttachment, toAttachment } from '@/form/attachments/FileAttachment';
import { useUploads } from '@/form/attachments/useUploads';
import type { WidgetProps } from '@/form/fields';
import { PICTURE_SOURCES, pickFiles } from '@/form/upload/pickFiles';
import { px2dp } from '@/VyComponent/base/metrics';
import { useImageViewer } from '@/VyComponent/base/picture/ImageViewerContext';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { type DevicePhotos, NO_PHOTOS, PHOTO_DIRECTIONS, type DevicePhotoDirection } from './devicePhotos';

const DIRECTIONS = Object.keys(PHOTO_DIRECTIONS) as DevicePhotoDirection[];
const EMPTY: FileAttachment = { url: '', extension: '' };

/** A slot for a photo of each side of the device. */
export function DevicePhotoGrid({ value, disabled = false, onChange }: WidgetProps<DevicePhotos>) {
  const photos = value ?? {};
  // Several uploads may finish before the next render.
  const latest = useRef(photos);
  latest.current = photos;
  const viewer = useImageViewer();
  const taken = DIRECTIONS.flatMap(direction => photos[direction] ?? []).filter(({ url }) => url);
  // Opens the viewer that can zoom, as the nameplate has small print.
  const open = (photo: FileAttachment) =>
    viewer?.showImageViewer(
      taken.map(({ sourceURL, url = '' }) => ({ url: sourceURL ?? url })),
      taken.indexOf(photo),
    );
  return (
    <>
      {!disabled && <FieldHint text="单张照片大小控制在10M以内" />}
      <View style={styles.grid}>
        {DIRECTIONS.map(direction => (
          <PhotoSlot
            key={direction}
            caption={PHOTO_DIRECTIONS[direction]}
            photo={photos[direction]}
            disabled={disabled}
            onChange={photo =>
              onChange?.((latest.current = { ...NO_PHOTOS, ...latest.current, [direction]: photo }))
            }
            onOpen={open}
          />
        ))}
      </View>
    </>
  );
}

interface PhotoSlotProps {
  caption: string;
  photo?: FileAttachment;
  disabled: boolean;
  onChange: (photo: FileAttachment) => void;
  onOpen: (photo: FileAttachment) => void;
}

function PhotoSlot({ caption, photo, disabled, onChange, onOpen }: PhotoSlotProps) {
  const { waiting, isSending, isChoosing, pick, retry, drop } = useUploads(([result]) => {
    if (result) onChange(toAttachment(result));
  });
  const [picked] = waiting;
  const tile = () => {
    if (picked || isChoosing) {
      return (
        <AttachmentTile
          label={caption}
          size={SIZE}
          state={isSending || isChoosing ? 'sending' : 'failed'}
          onPress={retry}
          onRemove={picked && (() => drop(picked))}
        >
          {picked && <TilePicture uri={picked.uri} />}
        </AttachmentTile>
      );
    }
    if (photo?.url) {
      return (
        <AttachmentTile
          label={caption}
          size={SIZE}
          onPress={() => onOpen(photo)}
          onRemove={disabled ? undefined : () => onChange(EMPTY)}
        >
          <TilePicture uri={photo.sourceURL ?? photo.url} />
        </AttachmentTile>
      );
    }
    return (
      <AttachmentTile
        label={disabled ? `${caption}，无` : `添加${caption}照片`}
        size={SIZE}
        onPress={disabled ? undefined : () => void pick(() => pickFiles(PICTURE_SOURCES.all, 1))}
      >
        <View style={styles.empty}>
          {disabled ? <VyText>-</VyText> : <VyImageView name="form_icon_camera" style={styles.camera} />}
        </View>
      </AttachmentTile>
    );
  };
  return (
    <View style={styles.slot}>
      {tile()}
      <VyText style={styles.caption}>{caption}</VyText>
    </View>
  );
}

const SIZE = { width: px2dp(72), height: px2dp(72) };

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: px2dp(12), paddingVertical: px2dp(4) },
  slot: { alignItems: 'center', gap: px2dp(4) },
  caption: { fontSize: FontSize.fs_12, color: color.text_secondary },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.line_tertiary },
  camera: { width: px2dp(20), height: px2dp(15) },
});
