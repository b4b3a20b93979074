import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import { ApprovalHead, MerchantHead } from './heads';
import { type FreeTerms, isPendingLegalApproval, type LegalApprovalRecord } from './LegalApprovalRecord';

const termsFields = ({ settlementPaymentType }: Partial<FreeTerms>, editable: boolean) => {
  const text = { valueType: 'textArea', numberOfLines: 2, editable } as const;
  return {
    otherValuationRemark: { ...text, title: '其他计费约定' },
    paymentTermsContent: {
      ...text,
      title: '其他计价方式',
      hidden: settlementPaymentType !== 'OTHER_PAY_DESCRIPTION',
    },
    specialAgreementContent: { ...text, title: '其他特殊约定', splitLine: true },
  } satisfies Fields;
};

/** The terms of the customer and of each merchant. A lawyer can edit them while the approval is pending. */
export function approvalFields(_: FormValues, approval: Partial<LegalApprovalRecord>) {
  const editable = isPendingLegalApproval(approval);
  return {
    head: { valueType: 'custom', content: ApprovalHead },
    ...termsFields(approval, editable),
    tenantBusinessList: {
      title: '转租商户',
      valueType: 'rows',
      hidden: !approval.tenantBusinessList?.length,
      fields: (part: FormValues) => ({
        head: { valueType: 'custom', content: MerchantHead },
        ...termsFields(part, editable),
      }),
    },
  } satisfies Fields;
}
