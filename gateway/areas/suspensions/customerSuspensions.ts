import { omit } from 'es-toolkit';
import { SUSPENSION_APPROVAL_STATUS } from '@/config/enums/suspensionEnums';
import type { CustomerSuspensionRequest } from '@/modules/suspension/Suspension';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { time } from '../../model/clock';
import { refuse, requirePermission, requireFields, requireMobile } from '../../refuse';
import { findUser } from '../people/users';
import { signersOf } from '../site/siteContacts';
import { readableRows, requireReadable } from '../site/siteRights';
import { offeredDevices } from './offeredDevices';
import type { CustomerSuspension } from './Suspension';
import { suspensionWithStatus, requireTerms, termsOf } from './suspending';
import { suspensionOfCustomer, deviceGroups } from './suspensionRecords';
import { suspensionOf } from './suspendedDevices';

const codes = Authority.applySuspension.customer;

export function readableSuspension(call: Call, id: string): CustomerSuspension {
  const suspension = call.model.customerSuspensions.get(id);
  requireReadable(call, suspension.orderId);
  return suspension;
}

/** Checks the form of a suspension. `former` are the devices that the suspension already has, which may stay in it. */
function readForm(call: Call, form: CustomerSuspensionRequest, former: string[] = []) {
  const { customerOrderId: orderId, contactName, contactPhone } = form;
  requireReadable(call, orderId);
  requireFields(form, { contactName: '现场联系人', contactPhone: '联系电话' });
  requireMobile(contactPhone, '联系电话');
  const terms = termsOf(form);
  requireTerms(terms);
  const offered = offeredDevices(call.model, orderId, terms.type).map(({ id }) => id);
  if (!terms.deviceIds.every(id => offered.includes(id))) refuse('部分设备不可申请该类型报停，请刷新后重试');
  const isTaken = (id: string) => !former.includes(id) && suspensionOf(call.model, id).suspendedInSpring;
  if (terms.deviceIds.some(isTaken)) refuse('部分设备已提交春节报停');
  return { ...terms, orderId, contactName, contactPhone };
}

/** The state of the approval, with the codes of the approvers' own app. */
function approvalOf({ status, rejectedReason }: CustomerSuspension) {
  const code = status === 'CHECKING' ? 'WAIT_APPROVAL' : status === 'REJECT' ? 'APPROVAL_FAILED' : 'APPROVED';
  return {
    approvalStatus: code,
    approvalStatusDesc: SUSPENSION_APPROVAL_STATUS[code].label,
    approvalNode: '业务管理员 沈立',
    approvalOpinion: rejectedReason,
  } as const;
}

/** The signer to remind. Refuses people without an identity card number, as they can't sign. */
function signerOf(call: Call, id: string, contactId: string) {
  const { orderId } = suspensionWithStatus(readableSuspension(call, id), 'WAIT_SIGN');
  const signer = signersOf(call.model, orderId).find(one => one.contactId === contactId);
  return signer?.authorizerIdNumber ? signer : refuse('只能指定有身份证信息的授权签字人');
}

/** Suspensions of customers (报停): they pay no rent while their machines aren't in use. */
export const customerSuspensions = area({
  title: '客户报停',
  handlers: {
    'suspension.customerPage': (call, { statusCustomer: status, condition, ...query }) => {
      requirePermission(call.user, codes.tab);
      const rows = where(
        readableRows(call, call.model.customerSuspensions.all, ({ orderId }) => orderId),
        { status },
      );
      const records = rows.map(suspension => suspensionOfCustomer(call, suspension));
      return paginate(search(records, condition, ['customerName', 'customerCode', 'code']), query);
    },
    'suspension.customerDetail': (call, { id }) =>
      omit(suspensionOfCustomer(call, readableSuspension(call, id)), ['id']),
    'suspension.customerDeviceList': (call, { id }) =>
      deviceGroups(call, readableSuspension(call, id).deviceIds),

    'suspension.customerSuspensionTypes': () => undefined,
    'suspension.rentingDeviceList': (call, { customerOrderId, suspensionType }) => {
      requireReadable(call, customerOrderId);
      const devices = offeredDevices(call.model, customerOrderId, suspensionType);
      return deviceGroups(
        call,
        devices.map(({ id }) => id),
      );
    },

    'suspension.applySuspension': (call, form) => {
      requirePermission(call.user, Authority.customerOrder.applySuspension, codes.recreate);
      const { id } = call.model.customerSuspensions.add({
        ...readForm(call, form),
        status: 'WAIT_CHECK',
        applicantId: call.user.id,
        createTime: time(),
      });
      return { id };
    },
    'suspension.customerUpdate': (call, { id, ...form }) => {
      requirePermission(call.user, codes.edit);
      const suspension = suspensionWithStatus(readableSuspension(call, id), 'WAIT_CHECK');
      Object.assign(suspension, readForm(call, form, suspension.deviceIds));
      return { id };
    },
    'suspension.customerCancel': (call, { id }) => {
      requirePermission(call.user, codes.cancel);
      suspensionWithStatus(readableSuspension(call, id), 'WAIT_CHECK', 'WAIT_SIGN').status = 'CANCEL';
    },
    'suspension.customerDistributeDeliverBD': (call, { id, deliverBdId }) => {
      requirePermission(call.user, codes.distributeDeliverBD, codes.editDeliverBD);
      requireFields({ deliverBdId }, { deliverBdId: '交付BD' });
      const suspension = suspensionWithStatus(
        readableSuspension(call, id),
        'WAIT_CHECK',
        'CHECKING',
        'WAIT_SIGN',
      );
      suspension.deliverBdId = findUser({ id: deliverBdId }).id;
    },

    'suspension.initiateApprove': (call, { id }) => {
      requirePermission(call.user, codes.createApproval);
      suspensionWithStatus(readableSuspension(call, id), 'WAIT_CHECK').status = 'CHECKING';
    },
    'suspension.queryApprovalResult': (call, { id }) => {
      requirePermission(call.user, codes.approvalResult);
      return approvalOf(readableSuspension(call, id));
    },

    'suspension.customerGetSignUrl': (call, { id, contactId }) => {
      requirePermission(call.user, codes.remindSign);
      signerOf(call, id, contactId);
      return `${call.origin}/outside`;
    },
    'suspension.customerSendNoticeMsg': (call, { id, contactId }) => {
      requirePermission(call.user, codes.remindSign);
      signerOf(call, id, contactId);
    },
  },
});
