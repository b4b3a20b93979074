import { omit } from 'es-toolkit';
import type { SuspensionType } from '@/config/enums/suspensionEnums';
import type { SuspensionTerms } from '@/modules/suspension/Suspension';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { time } from '../../model/clock';
import { refuse, requirePermission } from '../../refuse';
import { readableSuspension } from './customerSuspensions';
import type { TenantSuspension } from './Suspension';
import { suspensionWithStatus, requireTerms, termsOf } from './suspending';
import { deviceGroups, suspensionOfTenant } from './suspensionRecords';

const codes = Authority.applySuspension.tenant;

/** Checks the form of a merchant's suspension. Devices may be removed, but not added. */
function readForm(
  { deviceIds }: TenantSuspension,
  form: SuspensionTerms & { type: SuspensionType; serviceDeviceIds: string[] },
) {
  const terms = termsOf(form);
  requireTerms(terms);
  if (terms.type === 'SPRING_FESTIVAL') refuse('春节报停由平台统一处理');
  if (!terms.deviceIds.every(id => deviceIds.includes(id))) refuse('报停设备不属于该商户报停');
  return terms;
}

const details = (call: Call, { id }: { id: string }) =>
  omit(suspensionOfTenant(call, call.model.tenantSuspensions.get(id)), ['id']);

/** Suspensions that merchants are asked to agree to. */
export const tenantSuspensions = area({
  title: '商户报停',
  handlers: {
    'suspension.tenantPage': (call, { status, tenantCondition, ...query }) => {
      requirePermission(call.user, codes.tab);
      const rows = where(call.model.tenantSuspensions.all, { status });
      const records = rows.map(suspension => suspensionOfTenant(call, suspension));
      return paginate(search(records, tenantCondition, ['tenantName', 'tenantCode', 'code']), query);
    },
    'suspension.relatedTenantList': (call, { id }) => {
      const { id: customerSuspensionId } = readableSuspension(call, id);
      const related = where(call.model.tenantSuspensions.all, { customerSuspensionId });
      return related.map(suspension => suspensionOfTenant(call, suspension));
    },
    'suspension.tenantDetail': details,
    'suspension.tenantRenewDetail': details,
    'suspension.tenantDeviceList': (call, { id }) =>
      deviceGroups(call, call.model.tenantSuspensions.get(id).deviceIds),

    'suspension.tenantSubmit': (call, { tenantSuspensionId, ...form }) => {
      requirePermission(call.user, codes.create);
      const suspension = suspensionWithStatus(
        call.model.tenantSuspensions.get(tenantSuspensionId),
        'PENDING',
      );
      Object.assign(suspension, readForm(suspension, form), { status: 'WAIT_CONFIRM' });
    },
    'suspension.tenantUpdate': (call, { tenantSuspensionId, ...form }) => {
      requirePermission(call.user, codes.edit);
      const suspension = suspensionWithStatus(
        call.model.tenantSuspensions.get(tenantSuspensionId),
        'WAIT_CONFIRM',
      );
      Object.assign(suspension, readForm(suspension, form));
    },
    'suspension.tenantRenew': (call, { id, customerSuspensionId, ...form }) => {
      requirePermission(call.user, codes.recreate);
      const former = suspensionWithStatus(call.model.tenantSuspensions.get(id), 'REJECT', 'CANCEL');
      const { id: renewedId } = call.model.tenantSuspensions.add({
        ...readForm(former, form),
        customerSuspensionId,
        tenantOrderId: former.tenantOrderId,
        status: 'WAIT_CONFIRM',
        createTime: time(),
      });
      return { id: renewedId };
    },
    'suspension.tenantCancel': (call, { id }) => {
      requirePermission(call.user, codes.cancel);
      suspensionWithStatus(call.model.tenantSuspensions.get(id), 'PENDING', 'WAIT_CONFIRM').status = 'CANCEL';
    },
  },
});
