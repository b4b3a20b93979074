import { attachmentsOf } from './attachments/attachmentsOf';
import { FormFileUpload } from './attachments/FormFileUpload';
import { FormIdCard } from './attachments/FormIdCard';
import { FormImage } from './attachments/FormImage';
import { FormPdfImage } from './attachments/FormPdfImage';
import { idCardImages, type IdCardSide } from './attachments/idCardImages';
import { FormAuthorizerList } from './authorizers/FormAuthorizerList';
import type { AnyField, FieldType } from './fields';

/** Fields for files and people, rows of the table that the form goes by. */
export const attachmentFields = {
  image: { Widget: FormImage, placement: 'block', submitted: attachmentsOf },
  idCard: {
    Widget: FormIdCard,
    placement: 'block',
    submitted: (shown: unknown, { idCardTypes }: AnyField & { idCardTypes?: readonly IdCardSide[] }) =>
      idCardImages(shown, idCardTypes),
  },
  fileUpload: { Widget: FormFileUpload, placement: 'row' },
  'pdf&image': { Widget: FormPdfImage, placement: 'block' },
  multipleSelect: { Widget: FormAuthorizerList, placement: 'row' },
} satisfies Record<string, FieldType>;
