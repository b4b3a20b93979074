import type { RecordSection } from '@/kit/screen/RecordSections';
import type { ContractRecord } from './ContractView';

/** The section with the contract as a PDF, and the signed files. */
export const documentSection = (
  { id, contractAttachmentList }: ContractRecord,
  pdfTemplate: string,
): RecordSection => ({
  title: '合同附件',
  rows: [
    { name: '合同附件', value: { id, title: '合同附件.pdf', pdfTemplate }, type: 'pdf' },
    { name: '签约附件', value: contractAttachmentList, type: 'pdf&image' },
  ],
});
