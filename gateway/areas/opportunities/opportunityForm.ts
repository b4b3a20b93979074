import { pick } from 'es-toolkit';
import type { OpportunityForm } from '@/modules/business/pages/opportunities/editor/opportunityRequest';
import { divisionsOf } from '@/services/places/divisions';
import type { Call } from '../../Area';
import { refuse, requireFields, requireMobile } from '../../refuse';
import { subjectOf } from '../contracts/subjects';
import { readableCustomer } from '../customers/customerRights';
import { requireEntry } from '../referenceData/dictionaries';
import type { OpportunityTerms } from './Opportunity';

const TERMS = [
  'customerId',
  'projectId',
  'subjectId',
  'needTransferEnterpriseOrder',
  'customerContacts',
  'customerContactsPhone',
  'address',
  'constructionContentTypes',
  'projectContent',
  'deliveryMethod',
  'devices',
  'costs',
  'settlementInvoiceTerms',
  'valuation',
] as const satisfies readonly (keyof OpportunityTerms)[];

/** Checks the submitted form and returns its terms. A draft may lack what the dispatcher needs. */
export function readOpportunityForm(call: Call, sent: OpportunityForm, isDraft: boolean): OpportunityTerms {
  const form = sent as OpportunityTerms;
  requireFields(form, {
    customerId: '客户',
    projectId: '工程名称',
    customerContacts: '客户联系人',
    customerContactsPhone: '联系人电话',
    constructionContentTypes: '施工内容',
    deliveryMethod: '设备交付方式',
    devices: '设备',
  });
  requireMobile(form.customerContactsPhone, '联系人电话');
  form.constructionContentTypes.forEach(code => requireEntry('CONSTRUCTION_CONTENT', code, '施工内容'));
  requireFields(form.settlementInvoiceTerms ?? {}, { invoiceType: '开票类型' });
  readableCustomer(call, form.customerId);
  call.model.projects.get(form.projectId);
  if (form.subjectId) subjectOf(form.subjectId);

  for (const line of form.devices) {
    requireFields(line, { deviceCategoryId: '设备品类', entryDate: '预计进场时间' });
    if (line.taxRate == null) refuse('设备税率不能为空');
  }
  if (!isDraft) {
    requireFields(form, { subjectId: '平台主体' });
    requireFields(form.settlementInvoiceTerms, { settlementPaymentType: '结算付款方式' });
  }
  return { ...pick(form, [...TERMS]), ...divisionsOf(form) };
}
