import { useRef } from 'react';
import { attachmentsOf, type FileAttachment, toAttachment } from '@/form/attachments/FileAttachment';
import type { PictureSource } from '@/form/upload/pickFiles';
import { useUploadFile } from '@/form/upload/useUploadFile';

export interface UploaderProps {
  /** A list of files; anything else counts as none. */
  value?: unknown;
  onChange?: (change: { value: FileAttachment[] }) => void;
  maxFiles?: number;
  /** Where pictures are taken from. */
  type?: PictureSource;
  /** A press on a picture puts another one in its place. */
  replaceable?: boolean;
}

/** What the uploaders do with their files. */
export function useUploader({ value, onChange, maxFiles = 1, type, replaceable = false }: UploaderProps) {
  const { uploadImage } = useUploadFile();
  const files = Array.isArray(value) ? attachmentsOf(value) : [];
  // An upload takes its time: its pictures join those that are there by then.
  const current = useRef({ files, onChange });
  current.current = { files, onChange };

  const upload = async (
    limit: number,
    merge: (held: FileAttachment[], sent: FileAttachment[]) => FileAttachment[],
  ) => {
    try {
      const sent = (await uploadImage({ type, maxFiles: limit })).map(toAttachment);
      current.current.onChange?.({ value: merge(current.current.files, sent) });
    } catch (failure) {
      // The user has been told, or has changed their mind.
      $warn('[useUploader]', failure);
    }
  };

  return {
    files,
    isMax: files.length >= maxFiles,
    onAddPress: () => upload(maxFiles - files.length, (held, sent) => [...held, ...sent]),
    onDeletePress: (index: number) => onChange?.({ value: files.filter((_, at) => at !== index) }),
    onFilePress: replaceable
      ? (index: number) =>
          upload(1, (held, sent) =>
            held.flatMap(file => (file.fileId === files[index]?.fileId ? sent : file)),
          )
      : undefined,
  };
}
