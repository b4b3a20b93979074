import type { Carrier } from '@/modules/site/records/LogisticsVehicle';
import type { Call } from '../../Area';
import { where } from '../../lists';
import { merchantName } from '../merchants/Merchant';
import { orderCode } from '../orders/orderRecord';
import { merchantsRegionOf } from '../people/salesRegions';
import { findUser } from '../people/users';
import type { SiteApply } from './EnterApply';
import { orderFacts, siteOrderOf } from './orderOfSite';
import type { SiteNotice } from './SiteNotice';
import { vehiclesOf } from './vehicleRecord';

const DISPATCHER = '许宁';

/** The fields that entry and exit applications have in common. */
export function applyFacts(call: Call, apply: SiteApply) {
  const { orderId, creatorId, createTime, deliverBdId, otherContacts = [] } = apply;
  const { deliveryAddress, firstContactsName, firstContactsPhone } = apply;
  return {
    ...orderFacts(call, orderId),
    deliveryAddress,
    firstContactsName,
    firstContactsPhone,
    otherContacts,
    deliverBdId,
    deliverBdName: deliverBdId && findUser({ id: deliverBdId }).realName,
    dispatchBdName: DISPATCHER,
    creator: findUser({ id: creatorId }).realName,
    createTime,
  };
}

const CARRIERS: Record<Carrier, string> = { PLATFORM: '平台物流', TENANT: '商户物流', CUSTOMER: '客户物流' };

/** The fields that entry and exit notices have in common. */
export function noticeFacts(call: Call, notice: SiteNotice, apply: SiteApply) {
  const { model } = call;
  const { merchantId, logisticsMethod, createTime } = notice;
  const merchant = model.merchants.get(merchantId);
  const { opportunityId } = siteOrderOf(model, apply.orderId);
  const [tenantOrder] = where(model.tenantOrders.all, { merchantId, opportunityId });
  const logistics = vehiclesOf(model, [notice]);
  return {
    ...applyFacts(call, apply),
    tenantId: merchantId,
    tenantCode: `SH${merchantId}`,
    tenantName: merchantName(model, merchant),
    tenantOrderId: tenantOrder?.id,
    tenantOrderCode: orderCode(tenantOrder?.id),
    merchantsBdName: findUser({ id: merchant.merchantsBdId }).realName,
    regionName: merchantsRegionOf(merchant.merchantsBdId)?.name,
    logisticsMethod,
    logisticsMethodDesc: CARRIERS[logisticsMethod],
    hasPlatformLogisticsInfo: logisticsMethod === 'PLATFORM' && logistics.length > 0,
    logistics,
    creator: DISPATCHER,
    createTime,
  };
}
