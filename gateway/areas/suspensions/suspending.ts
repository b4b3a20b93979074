import { groupBy, pick } from 'es-toolkit';
import type { SuspensionType } from '@/config/enums/suspensionEnums';
import type { SuspensionTerms } from '@/modules/suspension/Suspension';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { refuse, requireFields } from '../../refuse';
import { merchantOrderOf } from '../site/orderOfSite';
import type { CustomerSuspension, TenantSuspension } from './Suspension';

/** Picks the terms of a suspension from the fields of its form. */
export const termsOf = (form: SuspensionTerms & { type: SuspensionType; serviceDeviceIds: string[] }) => ({
  ...pick(form, ['type', 'beginTime', 'endTime', 'takeHandle', 'reasonType', 'reasonExplain']),
  ...pick(form, ['repairReason', 'repairRemark', 'certificateFiles']),
  deviceIds: form.serviceDeviceIds,
});

type Terms = ReturnType<typeof termsOf>;

const NEEDED: Record<SuspensionType, { [Field in keyof Terms]?: string }> = {
  SPRING_FESTIVAL: {},
  REPAIR: { repairReason: '故障原因' },
  FORCE: { reasonExplain: '报停原因说明', certificateFiles: '报停凭证' },
  SELF_REASON: { reasonType: '报停原因', reasonExplain: '报停原因说明' },
};

export function requireTerms(terms: Terms): void {
  requireFields(terms, {
    beginTime: '报停起始时间',
    endTime: '报停结束时间',
    deviceIds: '报停设备',
    ...NEEDED[terms.type],
  });
  if (terms.endTime <= terms.beginTime) refuse('报停结束时间应晚于起始时间');
}

/** The suspension, if it has one of these statuses. Refuses the request otherwise, as the suspension has changed. */
export function suspensionWithStatus<Status extends string, Suspension extends { status: Status }>(
  suspension: Suspension,
  ...states: NoInfer<Status>[]
): Suspension {
  return states.includes(suspension.status) ? suspension : refuse('报停状态已变化，请刷新后重试');
}

/** Approves a customer's suspension, and creates one for each merchant who owns some of the devices. */
export function approve(model: Model, suspension: CustomerSuspension): void {
  suspensionWithStatus(suspension, 'CHECKING').status = 'WAIT_SIGN';
  const { id: customerSuspensionId, deviceIds, ...terms } = suspension;
  const orderOf = (deviceId: string) => merchantOrderOf(model, model.serviceDevices.get(deviceId))?.id ?? '';
  for (const [tenantOrderId, ids] of Object.entries(groupBy(deviceIds, orderOf))) {
    if (!tenantOrderId) continue;
    model.tenantSuspensions.add({
      ...termsOf({ ...terms, serviceDeviceIds: ids }),
      customerSuspensionId,
      tenantOrderId,
      status: 'PENDING',
      createTime: time(),
    });
  }
}

export function decideSuspension(suspension: TenantSuspension, rejectedReason?: string): void {
  Object.assign(suspensionWithStatus(suspension, 'WAIT_CONFIRM'), {
    status: rejectedReason ? 'REJECT' : 'CONFIRMED',
    rejectedReason,
  });
}
