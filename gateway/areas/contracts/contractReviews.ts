import { REVIEW_TYPE, USER_NATURE_TYPE } from '@/config/enums/contractReview';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import type { DataOf } from '../../declaredHandlers';
import { paginate, where } from '../../lists';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { customerOf } from '../customers/customerRecord';
import { merchantRecord } from '../merchants/merchantRecord';
import type { ContractReview } from './ContractReview';
import { decideReview, openReviews } from './workflow';

const codes = Authority.contractApprove;

type Nature = 'ENTERPRISE' | 'PERSONAL';

/** The permissions to see reviews and to decide them, by kind of signer. */
const RIGHTS = {
  ENTERPRISE: { look: codes.enterpriseContractApprove, decide: codes.enterpriseContractApproveBtn },
  PERSONAL: { look: codes.personContractApprove, decide: codes.personContractApproveBtn },
};

function customerParty(call: Call, contractId: string) {
  const { customerId, attachments } = call.model.customerContracts.get(contractId);
  const customer = customerOf(call, customerId);
  return {
    party: customer,
    nature: customer.nature,
    bankAccount: customer.invoiceBankAccount,
    bankName: customer.invoiceBankName,
    headBankName: customer.invoiceHeadBankName,
    bankNum: customer.invoiceBankNum,
    bankProvinceName: customer.invoiceBankProvinceName,
    bankCityName: customer.invoiceBankCityName,
    salesBdName: customer.salesBdName,
    paperContractLicense: attachments,
  };
}

function merchantParty(call: Call, contractId: string) {
  const { merchantId, attachments } = call.model.tenantContracts.get(contractId);
  const merchant = merchantRecord(call, call.model.merchants.get(merchantId));
  return {
    party: merchant,
    nature: merchant.property,
    bankAccount: merchant.toPublicBankAccount ?? merchant.bankAccount,
    bankName: merchant.subbranchBank ?? merchant.bankName,
    headBankName: merchant.headOfficeBank,
    bankNum: merchant.bankNumber,
    bankProvinceName: merchant.bankProvinceName,
    bankCityName: merchant.bankCityName,
    salesBdName: merchant.merchantsBdName,
    paperContractLicense: attachments,
  };
}

const reviewRow =
  (call: Call) =>
  ({ side, contractId, ...review }: ContractReview) => {
    const { party, ...rest } = (side === 'CUSTOMER' ? customerParty : merchantParty)(call, contractId);
    return {
      ...review,
      ...rest,
      auditTypeDesc: REVIEW_TYPE[review.auditType].label,
      userNatureType: side,
      userNatureTypeDesc: USER_NATURE_TYPE[side].label,
      enterpriseName: party.enterpriseName,
      unifiedSocialCreditCode: party.unifiedSocialCreditCode,
      legalPerson: party.legalPerson,
      contractSignerName: party.contractSignerName,
      contractSignerPhone: party.contractSignerPhone,
      contractSignerIdNumber: party.contractSignerIdNumber,
      authorizationLetter: party.authorizationLetter,
    };
  };

const pageOf =
  (nature: Nature) =>
  (call: Call, { auditType, ...query }: DataOf<'contractApprove.personPage'>) => {
    requirePermission(call.user, RIGHTS[nature].look);
    const waiting = where(openReviews(call.model), { auditType });
    return paginate(where(waiting.map(reviewRow(call)), { nature }), query);
  };

const decisionOn =
  (nature: Nature, isRejection: boolean) => (call: Call, form: { id: string; rejectReason?: string }) => {
    requirePermission(call.user, RIGHTS[nature].decide);
    if (isRejection) requireFields(form, { rejectReason: '驳回原因' });
    const review = call.model.contractReviews.get(form.id);
    if (reviewRow(call)(review).nature !== nature) refuse('记录不存在或已被删除');
    decideReview(call.model, form.id, form.rejectReason);
  };

/** Reviews of the people who sign contracts, and of contracts that were signed on paper. */
export const contractReviews = area({
  title: '合同审核',
  handlers: {
    'contractApprove.enterprisePage': pageOf('ENTERPRISE'),
    'contractApprove.personPage': pageOf('PERSONAL'),
    'contractApprove.enterpriseApprove': decisionOn('ENTERPRISE', false),
    'contractApprove.personApprove': decisionOn('PERSONAL', false),
    'contractApprove.enterpriseReject': decisionOn('ENTERPRISE', true),
    'contractApprove.personReject': decisionOn('PERSONAL', true),
  },
});
