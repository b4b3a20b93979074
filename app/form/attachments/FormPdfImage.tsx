import type { WidgetProps } from '../fields';
import { PICTURE_OR_PDF } from '../upload/pickFiles';
import { AttachmentGrid } from './AttachmentGrid';
import { attachmentsOf, type FileAttachment } from './FileAttachment';
import { FieldHint } from './FieldHint';

interface FormPdfImageProps extends WidgetProps<FileAttachment[]> {
  maxSize?: number;
  /** Shown under the files. */
  placeholder?: string;
}

/** A field for pictures and PDFs. */
export function FormPdfImage({ value, maxSize = 2, placeholder, onChange }: FormPdfImageProps) {
  return (
    <>
      <AttachmentGrid
        files={attachmentsOf(value)}
        edit={{
          sources: PICTURE_OR_PDF,
          maxSize,
          multiple: true,
          label: '上传文件',
          hint: `最多 ${maxSize} 个`,
          onChange,
        }}
      />
      <FieldHint text={placeholder} />
    </>
  );
}
