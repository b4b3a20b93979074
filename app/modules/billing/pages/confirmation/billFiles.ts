import { api } from '@/api/api';
import { toList } from '@/api/normalizeReply';
import { isPdf } from '@/form/attachments/FileAttachment';
import { fileNameOf } from '@/services/documents/fileName';
import type { BillFile, OpenBill } from '../Bill';

interface SignedFile {
  fileId?: string;
  fileUrl?: string;
  extension?: string;
}

declare module '@/api/Calls' {
  interface Calls {
    /** Returns undefined for a bill without files. */
    'billing.billFiles': (query: { billId: string }) => BillSignFiles | undefined;
  }
}

/** The files that were signed online, and the uploaded files of a confirmation on paper. */
interface BillSignFiles {
  billESignFiles: SignedFile[];
  billBaseFiles: SignedFile[];
}

type Confirmed = Pick<OpenBill, 'status' | 'tenantStatus' | 'confirmType'>;

const isSignedOnline = ({ status, tenantStatus, confirmType }: Confirmed) =>
  confirmType === 'ELECTRONIC' || (tenantStatus === 'CONFIRMED' && status !== 'CONFIRMED');

/** Loads the confirmation files for `billId`: the id of the bill itself, or of the bill for its service fee. */
export async function loadBillFiles(
  bill: Confirmed | Promise<Confirmed>,
  billId: string,
  filetype: BillFile['filetype'],
  /** The file type to assume if neither the extension nor the address shows it. */
  defaultType = 'pdf',
): Promise<BillFile[]> {
  const [confirmed, signed] = await Promise.all([bill, api.billing.billFiles({ billId })]);
  const files = toList<SignedFile>(signed?.[isSignedOnline(confirmed) ? 'billESignFiles' : 'billBaseFiles']);
  return files.map(({ fileId, fileUrl, extension: stored }) => {
    const extension = stored || (isPdf({ fileName: fileNameOf('', fileUrl) }) ? 'pdf' : defaultType);
    return { fileId, url: fileUrl, extension, fileName: `账单确认件.${extension}`, filetype };
  });
}
