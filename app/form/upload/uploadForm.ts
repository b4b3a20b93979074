import type { DeviceFile } from '@/platform/DeviceFile';

/** Documents whose media type many phones don't know. */
const MEDIA_TYPES: Record<string, string> = {
  pdf: 'application/pdf',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  rar: 'application/octet-stream',
  zip: 'application/zip',
  '7z': 'application/x-7z-compressed',
};

/** The default media type. Android can't send a part without one. */
const UNKNOWN = 'application/octet-stream';

const after = (mark: string, text: string) => text.slice(text.lastIndexOf(mark) + 1);

/** Name and media type as they are sent. */
export function fileNameAndType({ uri, name, type }: DeviceFile): { name: string; type: string } {
  const fileName = name || after('/', uri);
  const extension = after('.', fileName.includes('.') ? fileName : uri).toLowerCase();
  if (type === 'image') return { name: fileName, type: `image/${extension}` };
  return { name: fileName, type: type || MEDIA_TYPES[extension] || UNKNOWN };
}

/** The `FormData` of React Native takes the URI of a file in place of its content. */
const byAddress = (file: object) => file as Blob;

/** The multipart body of one file. The strategy says who may read it later. */
export function uploadForm(file: DeviceFile, strategy: string): FormData {
  const { uri, content } = file;
  const { name, type } = fileNameAndType(file);
  const form = new FormData();
  form.append('fileName', name);
  form.append('file', content ? new File([content], name, { type }) : byAddress({ uri, name, type }));
  form.append('type', strategy);
  return form;
}
