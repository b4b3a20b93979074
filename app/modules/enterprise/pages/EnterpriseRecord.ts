import { enumTable } from '@/config/enums/enumTable';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { Enterprise } from '@/modules/component/party/Enterprise';

/** Everything that is kept of a company. */
export interface EnterpriseRecord extends Enterprise {
  /** Whether its particulars were compared with the public registry. */
  verifyState?: string;
  verifyStateDesc?: string;
  /** The legal person's identity card. The server keeps the portrait as its back, and the emblem as its front. */
  idCardBack?: FileAttachment[];
  idCardFront?: FileAttachment[];
  registeredCapital?: string;
  registeredCapitalDesc?: string;
  /** In 10 000 yuan, as is what it owns. */
  paidInCapital?: number;
  totalAssets?: number;
  registerYears?: number;
  /** In percent. */
  ratioOfLiabilities?: number;
}

export const STATUS = enumTable({
  HAVE_CHECK: { label: '已校验', color: 'green' },
  TO_CHECK: { label: '待校验', color: 'brown' },
});

/** What was compared with the registry can't be changed any more. */
export const isRegistryChecked = ({ verifyState }: Partial<EnterpriseRecord>) =>
  verifyState === STATUS.HAVE_CHECK.value;
