import type { OpportunityForm } from '@/modules/business/pages/opportunities/editor/opportunityRequest';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { time } from '../../model/clock';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { ofReadableCustomers, readableCustomer } from '../customers/customerRights';
import { CANCEL_PAGES, cancelReasons } from '../orders/cancelReasons';
import { dictText } from '../referenceData/dictionaries';
import { salesRegions } from '../people/salesRegions';
import { usersWithRole } from '../people/users';
import { costCatalog } from './costCatalog';
import { defeatReasonOf, defeatReasons } from './defeatReasons';
import { estimateOf } from './estimateOf';
import { legalApproval } from './legalApproval';
import { readOpportunityForm } from './opportunityForm';
import { opportunityRecord, subletRecord } from './opportunityRecord';
import { profitEstimate, taxRules } from './pages';
import { dispatcherAndApprover, markLost, opportunityWithStatus } from './workflow';
import { taxRateTable } from './taxRateTable';

const codes = Authority.customerBusiness;

/** The rows whose BD works in the region. Without a region, all rows. */
const inRegion = <Row>(rows: Row[], bdOf: (row: Row) => string, regionId?: string) => {
  const region = salesRegions.find(({ id }) => id === regionId);
  return region ? rows.filter(row => region.userIds.includes(bdOf(row))) : rows;
};

function add(call: Call, form: OpportunityForm, statusCode: string): string {
  requirePermission(call.user, codes.addBusiness, codes.addBusinessMore);
  const terms = readOpportunityForm(call, form, statusCode === 'FOLLOWING_UP');
  const clue = form.clueId ? call.model.clues.get(form.clueId) : undefined;
  if (clue && ['CONVERTED', 'COMPLETION', 'DEFEAT'].includes(clue.clueStatus)) refuse('该线索已转化为商机');
  if (clue?.clueStatus === 'INVALID') refuse('该线索已设为无效线索，如需继续跟进，请添加新商机');
  const { id } = call.model.opportunities.add({
    ...terms,
    salesBdId: (clue ?? call.model.customers.get(terms.customerId)).salesBdId,
    creatorId: call.user.id,
    createTime: time(),
    updateTime: time(),
    statusCode,
    businessType: 'ORDINARY',
    cooperationMode: 'SUBLET_MODE',
  });
  if (clue) Object.assign(clue, { clueStatus: 'CONVERTED', opportunityId: id });
  return id;
}

function edit(
  call: Call,
  id: string | undefined,
  form: OpportunityForm,
  from: string[],
  statusCode?: string,
): void {
  requirePermission(call.user, codes.editBusiness);
  const opportunity = opportunityWithStatus(call.model, id, ...from);
  readableCustomer(call, opportunity.customerId);
  const terms = readOpportunityForm(call, form, opportunity.statusCode === 'FOLLOWING_UP' && !statusCode);
  if (terms.projectId !== opportunity.projectId) refuse('工程不能修改');
  call.model.opportunities.change(opportunity.id, {
    ...terms,
    updateTime: time(),
    statusCode: statusCode ?? opportunity.statusCode,
  });
}

const approvalOf = ({ model }: Call, { id }: { id: string }) => {
  const { statusCode, approvalOpinion } = model.opportunities.get(id);
  return {
    approvalStatus: statusCode,
    approvalStatusDesc: dictText('BUSINESS_STATUS', statusCode),
    approvalNode: statusCode === 'WAIT_APPROVAL' ? '大区总经理 方卫东' : '风控经理 沈立',
    approvalOpinion,
  };
};

/** Opportunities, from their creation to their approval. */
export const opportunities = area({
  title: '商机',
  handlers: {
    'business.list': (call, { customerId, regionId, customerName, ...query }) => {
      requirePermission(call.user, Authority.menu.business);
      const readable = ofReadableCustomers(call, call.model.opportunities.all, customerId);
      const { salesBdId, status: statusCode } = query;
      const rows = where(
        inRegion(readable, row => row.salesBdId, regionId),
        { salesBdId, statusCode },
      );
      const records = rows.map(row => opportunityRecord(call, row));
      return paginate(search(records, customerName, ['customerName', 'code']), query);
    },

    'business.detail': (call, { id }) => {
      // The external CRM links here as well.
      requirePermission(call.user, Authority.menu.business, codes.viewBusiness);
      const opportunity = call.model.opportunities.get(id);
      readableCustomer(call, opportunity.customerId);
      return opportunityRecord(call, opportunity);
    },
    'business.estimateDetail': (call, { businessId }) => {
      const opportunity = call.model.opportunities.get(businessId);
      readableCustomer(call, opportunity.customerId);
      return estimateOf(call, opportunity);
    },

    'business.subletList': (call, { regionId, tenantName, ...query }) => {
      // The merchant's own page has this list, too, for everybody who may see opportunities.
      requirePermission(call.user, Authority.menu.business, Authority.merchantBusiness.viewBusiness);
      const records = call.model.subletOrders.all.map(sublet => subletRecord(call, sublet));
      const { merchantsBdId, status, tenantId } = query;
      const rows = where(
        inRegion(records, row => row.merchantsBdId, regionId),
        { merchantsBdId, status, tenantId },
      );
      return paginate(search(rows, tenantName, ['tenantName', 'code']), query);
    },

    'business.subletDetail': (call, { id }) => {
      requirePermission(call.user, Authority.menu.business);
      return subletRecord(call, call.model.subletOrders.get(id));
    },

    'business.add': (call, form) => add(call, form, 'FOLLOWING_UP'),
    'business.commitAdd': (call, form) => add(call, form, 'WAIT_SCHEDULE'),
    'business.edit': (call, { id, ...form }) =>
      edit(call, id, form, ['FOLLOWING_UP', 'WAIT_SCHEDULE', 'IN_SCHEDULING']),
    'business.commitEdit': (call, { id, ...form }) => edit(call, id, form, ['FOLLOWING_UP'], 'WAIT_SCHEDULE'),

    'business.getCostList': () => costCatalog,
    'business.getTaxRateList': () => taxRateTable,
    'business.getDefeatList': (_call, { optionalType = '' }) =>
      CANCEL_PAGES.includes(optionalType) ? cancelReasons : defeatReasons,

    'business.defeat': ({ model, user }, form) => {
      requirePermission(user, codes.businessDefeated);
      requireFields(form, { defeatId: '一级战败原因', content: '补充说明' });
      const { id, defeatId, defeatSubId, content } = form;
      if (defeatReasonOf(defeatId)?.children && !defeatSubId) refuse('二级战败原因不能为空');
      opportunityWithStatus(model, id, 'FOLLOWING_UP');
      markLost(model, id, { reasonId: defeatSubId ?? defeatId, content });
    },

    'business.deliver': (call, { ids, salesBdId }) => {
      requirePermission(call.user, codes.viewBusiness);
      if (!usersWithRole('SALES_BD').some(({ id }) => id === salesBdId)) refuse('请选择销售BD');
      for (const id of ids) {
        const opportunity = call.model.opportunities.get(id);
        readableCustomer(call, opportunity.customerId);
        opportunity.salesBdId = salesBdId;
      }
    },

    'business.initiateApproval': ({ model }, { id }) => {
      opportunityWithStatus(model, id, 'ESTIMATE_WAIT_APPROVAL');
      model.opportunities.change(id, { statusCode: 'WAIT_APPROVAL' });
    },
    'business.approvalProgress': approvalOf,
    'business.approvalResult': approvalOf,
    ...legalApproval,
  },
  pages: { '/profitMeasureDetail/:id': profitEstimate, '/taxrate': taxRules },
  outside: dispatcherAndApprover,
});
