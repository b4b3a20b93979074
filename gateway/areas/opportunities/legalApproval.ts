import { pick } from 'es-toolkit';
import type { Area, Call } from '../../Area';
import { paginate, search } from '../../lists';
import { requirePermission, requireFields } from '../../refuse';
import { ofReadableCustomers, readableCustomer } from '../customers/customerRights';
import { dictText } from '../referenceData/dictionaries';
import { findUser } from '../people/users';
import type { Opportunity } from './Opportunity';
import { opportunityRecord, subletRecord } from './opportunityRecord';
import { decideOpportunity } from './workflow';
import type { FreeTerms, SubletOrder } from './SubletOrder';

const CODE = 'BUSINESS_APPROVAL';
const STATES = ['WAIT_APPROVAL', 'APPROVED', 'APPROVAL_FAILED'];

const freeTerms = ({ valuation, settlementInvoiceTerms: settlement }: Opportunity): FreeTerms => ({
  otherValuationRemark: valuation.otherValuationRemark,
  ...pick(settlement, ['paymentTermsContent', 'specialAgreementContent']),
});

const approvalRecord = (call: Call, opportunity: Opportunity) => ({
  ...pick(opportunityRecord(call, opportunity), ['id', 'code', 'customerName', 'salesBdName', 'entryDate']),
  ...pick(opportunity, ['cooperationMode', 'approvalOpinion']),
  districtName: call.model.projects.get(opportunity.projectId).projectAddr.districtName,
  legalApprovalStatus: opportunity.statusCode,
  legalApprovalStatusDesc: dictText('BUSINESS_STATUS', opportunity.statusCode),
});

const approvalPartRecord = (call: Call, opportunity: Opportunity) => (sublet: SubletOrder) => {
  const record = subletRecord(call, sublet);
  return {
    ...pick(record, ['id', 'code', 'tenantName', 'merchantsBdName']),
    merchantsBdPhone: findUser({ id: record.merchantsBdId }).mobile,
    settlementPaymentType: opportunity.settlementInvoiceTerms.settlementPaymentType,
    ...(sublet.terms ?? freeTerms(opportunity)),
  };
};

const partsOf = ({ model }: Call, id: string) =>
  model.subletOrders.all.filter(({ opportunityId }) => opportunityId === id);

/** Our lawyers approve or reject the terms of an opportunity. */
export const legalApproval: Area['handlers'] = {
  'businessApproval.list': (call, { code, ...query }) => {
    requirePermission(call.user, CODE);
    const rows = ofReadableCustomers(call, call.model.opportunities.all)
      .filter(({ statusCode }) => STATES.includes(statusCode))
      .map(opportunity => approvalRecord(call, opportunity));
    return paginate(search(rows, code, ['code']), query);
  },

  'businessApproval.detail': (call, { id }) => {
    requirePermission(call.user, CODE);
    const opportunity = call.model.opportunities.get(id);
    readableCustomer(call, opportunity.customerId);
    return {
      ...approvalRecord(call, opportunity),
      salesBdPhone: findUser({ id: opportunity.salesBdId }).mobile,
      settlementPaymentType: opportunity.settlementInvoiceTerms.settlementPaymentType,
      ...freeTerms(opportunity),
      tenantBusinessList: partsOf(call, id).map(approvalPartRecord(call, opportunity)),
    };
  },

  'businessApproval.approval': (call, { id, approvalPass, ...form }) => {
    requirePermission(call.user, CODE);
    if (!approvalPass) requireFields(form, { approvalOpinion: '审批意见' });
    const { customerId, valuation, settlementInvoiceTerms } = call.model.opportunities.get(id);
    readableCustomer(call, customerId);
    decideOpportunity(call.model, id, approvalPass, form.approvalOpinion ?? '');
    const { otherValuationRemark, ...settlement } = termsOf(form);
    call.model.opportunities.change(id, {
      valuation: { ...valuation, otherValuationRemark },
      settlementInvoiceTerms: { ...settlementInvoiceTerms, ...settlement },
    });
    for (const part of partsOf(call, id)) {
      const sent = form.tenantBusinessList?.find(one => one.id === part.id);
      if (sent) call.model.subletOrders.change(part.id, { terms: termsOf(sent) });
    }
  },
};

const termsOf = (sent: FreeTerms): FreeTerms =>
  pick(sent, ['otherValuationRemark', 'paymentTermsContent', 'specialAgreementContent']);
