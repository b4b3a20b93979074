import { useRef } from 'react';
import { attachmentsOf, type FileAttachment, toAttachment } from '@/form/attachments/FileAttachment';
import type { PictureSource } from '@/form/upload/pickFiles';
import { useUploadFile } from '@/form/upload/useUploadFile';

export interface UploaderProps {
  /** A list of files; anything else counts as none. */
  value?: unknown;
  onChange?: (change: { value: FileAttachment[] }) => void;
  maxFiles?: number;
  /** Where pictures come from, such as the camera. */
  type?: PictureSource;
  /** A press on a picture lets the user replace it. */
  replaceable?: boolean;
}

/** The logic that the uploaders share. */
export function useUploader({ value, onChange, maxFiles = 1, type, replaceable = false }: UploaderProps) {
  const { uploadImage } = useUploadFile();
  const files = Array.isArray(value) ? attachmentsOf(value) : [];
  // The files may change during an upload, so new ones are added to those that are there at its end.
  const current = useRef({ files, onChange });
  current.current = { files, onChange };

  const upload = async (
    limit: number,
    merge: (existing: FileAttachment[], sent: FileAttachment[]) => FileAttachment[],
  ) => {
    try {
      const sent = (await uploadImage({ type, maxFiles: limit })).map(toAttachment);
      current.current.onChange?.({ value: merge(current.current.files, sent) });
    } catch (failure) {
      // The user has already seen the error message, or cancelled the upload.
      $warn('[useUploader]', failure);
    }
  };

  return {
    files,
    isMax: files.length >= maxFiles,
    onAddPress: () => upload(maxFiles - files.length, (existing, sent) => [...existing, ...sent]),
    onDeletePress: (index: number) => onChange?.({ value: files.filter((_, at) => at !== index) }),
    onFilePress: replaceable
      ? (index: number) =>
          upload(1, (existing, sent) =>
            existing.flatMap(file => (file.fileId === files[index]?.fileId ? sent : file)),
          )
      : undefined,
  };
}
