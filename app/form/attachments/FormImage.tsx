import type { ReactNode } from 'react';
import type { WidgetProps } from '../fields';
import type { FileAttachment } from './FileAttachment';
import { FieldHint } from './FieldHint';
import { ImageUploadGrid, type ImageUploadGridProps } from './ImageUploadGrid';

interface FormImageProps
  extends
    WidgetProps<FileAttachment[] | string, FileAttachment[]>,
    Omit<ImageUploadGridProps, 'data' | 'onChange'> {
  /** Shown under the pictures. */
  placeholder?: ReactNode;
}

/** A field for pictures. */
export function FormImage({
  value,
  upload = true,
  maxSize = 1,
  placeholder = '支持jpg/jpeg/png/gif/bmp格式，单张图片大小请控制在10M以内',
  multiple,
  type,
  onChange,
}: FormImageProps) {
  return (
    <>
      <ImageUploadGrid {...{ upload, maxSize, multiple, type, onChange }} data={value} />
      {upload && <FieldHint text={placeholder} />}
    </>
  );
}
