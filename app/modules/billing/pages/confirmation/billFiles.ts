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
    /** Nothing for a bill that has none. */
    'billing.billFiles': (query: { billId: string }) => BillSignFiles | undefined;
  }
}

/** What was signed online, and what was uploaded of a confirmation on paper. */
interface BillSignFiles {
  billESignFiles: SignedFile[];
  billBaseFiles: SignedFile[];
}

type Confirmed = Pick<OpenBill, 'status' | 'tenantStatus' | 'confirmType'>;

const isSignedOnline = ({ status, tenantStatus, confirmType }: Confirmed) =>
  confirmType === 'ELECTRONIC' || (tenantStatus === 'CONFIRMED' && status !== 'CONFIRMED');

/** The confirmation of the bill with that id, which is the bill itself or that of its service fee. */
export async function loadBillFiles(
  bill: Confirmed | Promise<Confirmed>,
  billId: string,
  filetype: BillFile['filetype'],
  /** What they are where neither an extension nor the address tells. */
  defaultType = 'pdf',
): Promise<BillFile[]> {
  const [confirmed, signed] = await Promise.all([bill, api.billing.billFiles({ billId })]);
  const files = toList<SignedFile>(signed?.[isSignedOnline(confirmed) ? 'billESignFiles' : 'billBaseFiles']);
  return files.map(({ fileId, fileUrl, extension: stored }) => {
    const extension = stored || (isPdf({ fileName: fileNameOf('', fileUrl) }) ? 'pdf' : defaultType);
    return { fileId, url: fileUrl, extension, fileName: `账单确认件.${extension}`, filetype };
  });
}
