import type { FileAttachment } from '../upload/UploadResult';

export const isPdf = ({ extension, fileName }: FileAttachment): boolean =>
  extension?.toLowerCase() === 'pdf' || !!fileName?.toLowerCase().includes('pdf');
