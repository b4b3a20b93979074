import { sumBy } from 'es-toolkit';
import { labelOf } from '@/config/enums/enumTable';
import { DELIVERY_METHOD } from '@/config/enums/leaseEnums';
import type { CostRow } from '@/modules/business/pages/opportunities/editor/CostRow';
import { divisionsOf } from '@/services/places/divisions';
import type { Call } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { customerSigner } from '../contracts/customerSigner';
import { subjectOf } from '../contracts/subjects';
import { customerOf } from '../customers/customerRecord';
import { companyTags } from '../enterprises/Company';
import { dictText } from '../referenceData/dictionaries';
import { merchantOf } from '../merchants/merchants';
import type { CustomerOrder } from '../orders/Order';
import { orderCode } from '../orders/orderRecord';
import { merchantsRegionOf, salesRegionsOf } from '../people/salesRegions';
import { findUser } from '../people/users';
import { defeatReasonOf } from './defeatReasons';
import type { Opportunity } from './Opportunity';
import type { SubletOrder } from './SubletOrder';

const codeOf = (id: string | undefined) => id && `SJ${id}`;

const BEARERS: Record<string, string | undefined> = { PARTY_A: '出租方', PARTY_B: '承租方' };

const costRecord = ({ money, ...cost }: CostRow) => ({
  ...cost,
  money: money == null ? undefined : Number(money),
  undertakeObjectCode: cost.undertakeObject,
  undertakeObjectDesc: BEARERS[cost.undertakeObject ?? ''],
});

/**
 * The valid order of an opportunity. If an enterprise takes over a person's order, the person's is valid until the
 * enterprise has signed. A cancelled order is returned only if there is no other. Machines that are added belong to the
 * order that exists.
 */
function validOrderOf({ customerOrders, leagueOrders }: Model, { id, relationBusinessId = id }: Opportunity) {
  const orders: CustomerOrder[] = [...customerOrders.all, ...leagueOrders.all].filter(
    ({ opportunityId }) => opportunityId === relationBusinessId,
  );
  const open = orders.filter(({ status }) => status !== 'CANCEL');
  return (
    open.find(({ replacedOrderId, signDate }) => replacedOrderId && signDate) ??
    open.find(({ replacedOrderId }) => !replacedOrderId) ??
    open[0] ??
    orders[0]
  );
}

/** An opportunity as lists and details show it. */
export function opportunityRecord(call: Call, opportunity: Opportunity) {
  const { model } = call;
  const { id, customerId, projectId, subjectId, salesBdId, statusCode, defeat } = opportunity;
  const customer = customerOf(call, customerId);
  const project = model.projects.get(projectId);
  const subject = subjectId ? subjectOf(subjectId) : undefined;
  const salesBdName = findUser({ id: salesBdId }).realName;
  const order = validOrderOf(model, opportunity);
  const isScheduled = where(model.subletOrders.all, { opportunityId: id }).length > 0;
  return {
    ...opportunity,
    code: codeOf(id),
    businessInfoCode: codeOf(id),
    relationBusinessCode: codeOf(opportunity.relationBusinessId),
    status: statusCode,
    statusName: dictText('BUSINESS_STATUS', statusCode),
    businessTypeDesc: dictText('BUSINESS_TYPE', opportunity.businessType),
    transferEnterpriseOrderTagDesc: opportunity.needTransferEnterpriseOrder ? '需转企业订单' : undefined,
    showCooperationMode: isScheduled,
    profitEstimate: isScheduled ? { id } : undefined,
    customerOrderId: order?.id,
    customerOrderCode: orderCode(order?.id),

    customerName: customer.name,
    customerNature: customer.nature,
    tags: customer.tags,
    subjectName: subject?.name,
    taxpayerQualificationType: subject?.taxpayerQualificationType,
    contractId: where(model.customerContracts.all, { customerId, subjectId: subjectId ?? 'none' })[0]?.id,
    ...customerSigner(model, customerId, subjectId),

    projectName: project.projectName,
    projectAddr: project.projectAddr,
    ...divisionsOf(opportunity.provinceCode ? opportunity : project.projectAddr),
    entryDate: opportunity.devices.map(({ entryDate = '' }) => entryDate).sort()[0],
    constructionContentTypeDescList: opportunity.constructionContentTypes.map(code =>
      dictText('CONSTRUCTION_CONTENT', code),
    ),
    deliveryMethodDesc: labelOf(DELIVERY_METHOD, opportunity.deliveryMethod),
    devices: opportunity.devices.map(line => ({
      ...line,
      tags: line.threeOrTwoPreferentialPolicy ? ['三免两减半'] : [],
    })),
    costs: opportunity.costs.map(costRecord),

    salesBdName,
    customerBdName: salesBdName,
    regionName: salesRegionsOf(salesBdId).store?.name,
    creator: findUser({ id: opportunity.creatorId }).realName,
    belongScheduleUserName: isScheduled ? '调度中心 许宁' : undefined,
    defeatCauseTypeName: defeat && defeatReasonOf(defeat.reasonId)?.defeatName,
    unionDefeatCause: defeat?.content,
  };
}

/** The status of a merchant's part. After the approval it follows the merchant's order, except in a joint venture. */
function partStatus(
  { tenantOrders }: Model,
  subletId: string,
  { statusCode, cooperationMode }: Opportunity,
): string {
  if (cooperationMode === 'JOINT_VENTURE_MODE') return statusCode;
  const [order] = where(tenantOrders.all, { subletId });
  if (order && order.status !== 'CANCEL') return order.signDate ? 'SIGNED_CONTRACT' : 'WAIT_SIGN_CONTRACT';
  return statusCode.endsWith('_CONTRACT') ? 'APPROVED' : statusCode;
}

const partCode = (id: string) => `ZZ${id}`;

/** The merchant's part that machines were added to, and its order. */
function extendedPart({ subletOrders, tenantOrders }: Model, opportunityId: string | undefined) {
  const [part] = where(subletOrders.all, { opportunityId: opportunityId ?? 'none' });
  if (!part) return {};
  const [order] = where(tenantOrders.all, { subletId: part.id });
  return {
    relationBusinessId: part.id,
    relationBusinessCode: partCode(part.id),
    customerOrderId: order?.id,
    customerOrderCode: orderCode(order?.id),
  };
}

/** The part of an opportunity that a merchant supplies, as that merchant's BD sees it. */
export function subletRecord(call: Call, sublet: SubletOrder) {
  const { id, opportunityId, merchantId, devices } = sublet;
  const { model } = call;
  const opportunity = model.opportunities.get(opportunityId);
  const merchant = merchantOf(call, merchantId);
  const { merchantsBdId, enterpriseId } = model.merchants.get(merchantId);
  const code = partCode(id);
  return {
    ...opportunityRecord(call, {
      ...opportunity,
      devices,
      statusCode: partStatus(model, id, opportunity),
    }),
    ...extendedPart(model, opportunity.relationBusinessId),
    id,
    code,
    subBusinessInfoCode: code,
    businessId: opportunityId,
    subletDeviceNum: sumBy(devices, ({ num = 0 }) => num),
    tenantId: merchantId,
    tenantCode: `SH${merchantId}`,
    tenantName: merchant.tenantName,
    tenantContacts: merchant.contacts,
    tenantPhone: merchant.phone,
    siteContactName: opportunity.customerContacts,
    siteContactPhone: opportunity.customerContactsPhone,
    property: merchant.property,
    tags: enterpriseId
      ? companyTags(model, model.enterprises.get(enterpriseId).unifiedSocialCreditCode)
      : undefined,
    merchantsBdId,
    merchantsBdName: merchant.merchantsBdName,
    regionName: merchantsRegionOf(merchantsBdId)?.name,
    singerName: merchant.contractSignerName,
    singerPhone: merchant.contractSignerPhone,
    carrierLogisticsTypeDesc: opportunity.deliveryMethod === 'LESSEE' ? '承租方承运' : '出租方承运',
    contractId: where(model.tenantContracts.all, { merchantId, subjectId: opportunity.subjectId })[0]?.id,
  };
}
