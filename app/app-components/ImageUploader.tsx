import { Image, type ImageSource } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { AttachmentTile, TILE, TilePicture } from '@/form/attachments/AttachmentTile';
import { Node } from './Node';
import { Style } from './Style';
import { type UploaderProps, useUploader } from './useUploader';

export interface ImageUploaderProps extends UploaderProps {
  disabled?: boolean;
  /** An example of what to upload, such as an identity card. With it, the tiles have the shape of a card. */
  source?: ImageSource | number;
  /** The name of the upload tile for screen readers. */
  label?: string;
}

/**
 * The uploaded pictures as tiles, and a tile to add another one.
 * @deprecated Use a field of the type `image`.
 */
export function ImageUploader({
  disabled = false,
  source,
  label = '上传图片',
  ...uploader
}: ImageUploaderProps) {
  const { files, isMax, onAddPress, onDeletePress, onFilePress } = useUploader(uploader);
  const size = source ? CARD : TILE;
  return (
    <View style={styles.tiles}>
      {files.map((file, index) => (
        <AttachmentTile
          key={file.fileId ?? index}
          label={file.fileName ?? label}
          size={size}
          onPress={onFilePress && (() => void onFilePress(index))}
          onRemove={disabled || uploader.replaceable ? undefined : () => onDeletePress(index)}
        >
          <TilePicture uri={file.sourceURL ?? file.url} />
        </AttachmentTile>
      ))}
      {!disabled && !isMax && (
        <AttachmentTile label={label} size={size} onPress={() => void onAddPress()}>
          <View style={styles.add}>
            {source ? <Image source={source} style={styles.card} /> : <Node style={styles.plus}>+</Node>}
          </View>
        </AttachmentTile>
      )}
    </View>
  );
}

const CARD = { width: 120, height: 80 };

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  add: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Style.colors.BACKGROUND },
  card: { width: 48, height: 48 },
  plus: { fontSize: 40, lineHeight: 40, fontWeight: '300', color: Style.colors.TEXT_SECONDARY },
});
