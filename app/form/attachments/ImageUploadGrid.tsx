import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyText } from '@/VyComponent/base/VyText';
import { PICTURE_SOURCES, type PictureSource } from '../upload/pickFiles';
import { AttachmentGrid } from './AttachmentGrid';
import { attachmentsOf, type FileAttachment } from './FileAttachment';

export interface ImageUploadGridProps {
  data?: readonly FileAttachment[] | string | null;
  /** Pictures can be added and removed. */
  upload?: boolean;
  maxSize?: number;
  /** Lets the user pick several pictures at once. */
  multiple?: boolean;
  type?: PictureSource;
  onChange?: (pictures: FileAttachment[]) => void;
}

/** Pictures as tiles, read-only or editable. */
export function ImageUploadGrid({
  data,
  upload = false,
  maxSize = 2,
  multiple = false,
  type = 'all',
  onChange,
}: ImageUploadGridProps) {
  const pictures = attachmentsOf(data);
  if (!upload && pictures.length === 0) return <VyText style={styles.none}>-</VyText>;
  return (
    <AttachmentGrid
      files={pictures}
      edit={
        upload
          ? {
              sources: PICTURE_SOURCES[type],
              maxSize,
              multiple,
              label: '上传图片',
              hint: `最多${maxSize}张`,
              onChange,
            }
          : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  none: { marginLeft: px2dp(8) },
});
