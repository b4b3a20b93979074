import { labelOf } from '@/config/enums/enumTable';
import {
  CUSTOMER_APPLY_SUSPENSION_STATUS,
  REASON_TYPE,
  REPAIR_REASON,
  SUSPENSION_TYPE,
  TAKE_HANDLE,
  TENANT_APPLY_SUSPENSION_STATUS,
} from '@/config/enums/suspensionEnums';
import type * as App from '@/modules/suspension/Suspension';
import type { Call } from '../../Area';
import { where } from '../../lists';
import { signedDocumentFile } from '../files/signedDocuments';
import { merchantRecord } from '../merchants/merchantRecord';
import { orderCode } from '../orders/orderRecord';
import { findUser } from '../people/users';
import { groupByLine } from '../site/deviceRecord';
import { supplierOf } from '../site/exitWorkflow';
import { orderFacts } from '../site/orderOfSite';
import type { CustomerSuspension, TenantSuspension } from './Suspension';
import { suspensionOf } from './suspendedDevices';

/** The devices by line of their order, each with its suspensions. */
export const deviceGroups = ({ model }: Call, deviceIds: string[]): App.SuspensionDeviceGroup[] =>
  groupByLine(model, where(model.serviceDevices.all, { id: deviceIds })).map(group => {
    const devices = group.devices.map(device => ({
      ...device,
      ...suspensionOf(model, device.serviceDeviceId),
    }));
    return {
      ...group,
      num: devices.length,
      devices,
      serviceDevices: devices,
      composeServiceDevices: devices,
    };
  });

/** The fields that suspensions of customers and of merchants have in common. */
function common(call: Call, suspension: CustomerSuspension | TenantSuspension, isSigned: boolean) {
  const { id, type, deviceIds, takeHandle, reasonType, repairReason } = suspension;
  const document = { id, pdfTemplate: 'SUSPENSION_PROTOCOL' };
  return {
    code: `BT${id}`,
    typeDesc: SUSPENSION_TYPE[type].label,
    takeHandleDesc: labelOf(TAKE_HANDLE, takeHandle),
    reasonTypeDesc: labelOf(REASON_TYPE, reasonType),
    repairReasonDesc: labelOf(REPAIR_REASON, repairReason),
    protocolFiles: isSigned ? [signedDocumentFile(call.origin, document)] : [],
    devices: deviceGroups(call, deviceIds),
  };
}

const nameOf = (userId?: string) => userId && findUser({ id: userId }).realName;

export function suspensionOfCustomer(call: Call, suspension: CustomerSuspension): App.CustomerSuspension {
  const { id, orderId, status, applicantId, deliverBdId } = suspension;
  return {
    ...suspension,
    ...orderFacts(call, orderId),
    ...common(call, suspension, status === 'SIGNED'),
    statusCustomer: status,
    statusCustomerDesc: CUSTOMER_APPLY_SUSPENSION_STATUS[status].label,
    applicantName: findUser({ id: applicantId }).realName,
    deliverBdName: nameOf(deliverBdId),
    relatedTenantNum: where(call.model.tenantSuspensions.all, { customerSuspensionId: id }).length,
  };
}

export function suspensionOfTenant(call: Call, suspension: TenantSuspension): App.TenantSuspension {
  const { model } = call;
  const { status, customerSuspensionId, tenantOrderId } = suspension;
  const original = model.customerSuspensions.get(customerSuspensionId);
  const { merchantId } = model.tenantOrders.get(tenantOrderId);
  const merchant = merchantRecord(call, model.merchants.get(merchantId));
  const statusDesc = TENANT_APPLY_SUSPENSION_STATUS[status].label;
  return {
    ...suspension,
    ...orderFacts(call, original.orderId),
    ...common(call, suspension, status === 'CONFIRMED'),
    tenantId: merchantId,
    tenantName: merchant.name,
    tenantCode: merchant.code,
    regionName: merchant.regionName,
    tenantOrderCode: orderCode(tenantOrderId) ?? '',
    customerSuspensionCode: `BT${customerSuspensionId}`,
    status,
    statusDesc,
    statusTenant: status,
    statusTenantDesc: statusDesc,
    merchantsBdName: merchant.merchantsBdName,
    deliverBdName: nameOf(original.deliverBdId),
    tenantSignerName: merchant.contractSignerName,
    tenantSignerPhone: merchant.contractSignerPhone,
    originalBeginTime: original.beginTime,
    originalEndTime: original.endTime,
    // A merchant doesn't see the devices of others.
    originalServiceDeviceIds: original.deviceIds.filter(
      id => supplierOf(model, model.serviceDevices.get(id)) === merchantId,
    ),
  };
}
