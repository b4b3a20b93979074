import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import { ApprovalHead, MerchantHead } from './heads';
import { type FreeTerms, awaitsLawyer, type LegalApprovalRecord } from './LegalApprovalRecord';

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

/** The terms that a lawyer may reword while the approval is pending: the customer's, and those of each merchant. */
export function approvalFields(_: FormValues, approval: Partial<LegalApprovalRecord>) {
  const editable = awaitsLawyer(approval);
  return {
    head: { valueType: 'own', content: ApprovalHead },
    ...termsFields(approval, editable),
    tenantBusinessList: {
      title: '转租商户',
      valueType: 'rows',
      hidden: !approval.tenantBusinessList?.length,
      fields: (part: FormValues) => ({
        head: { valueType: 'own', content: MerchantHead },
        ...termsFields(part, editable),
      }),
    },
  } satisfies Fields;
}
