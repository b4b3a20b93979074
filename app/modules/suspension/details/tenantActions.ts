import { api } from '@/api/api';
import type { ActionType } from '@/config/enums/suspensionEnums';
import type { Action } from '@/kit/screen/Action';
import { Authority } from '@/stores/Authority';
import type { TenantStatus, TenantSuspension } from '../Suspension';
import { cancelSuspension } from './cancelSuspension';

const codes = Authority.applySuspension.tenant;

const isFestival = ({ type }: TenantSuspension) => type === 'SPRING_FESTIVAL';

/** Excludes suspensions for the festival, which we settle with all merchants at once. */
const hasStatus =
  (...states: TenantStatus[]) =>
  (suspension: TenantSuspension) =>
    !isFestival(suspension) && states.includes(suspension.status);

const formOf = ({ id, type, customerSuspensionId }: TenantSuspension, actionType: ActionType) => ({
  id,
  type,
  customerSuspensionId,
  actionType,
});

const openForm = (actionType: ActionType) => (suspension: TenantSuspension) =>
  $navigate('TenantApplySuspensionEdit', formOf(suspension, actionType));

/** The actions for a merchant's suspension. */
export const tenantActions: Action<TenantSuspension>[] = [
  {
    name: '修改',
    icon: 'new_option_icon_edit',
    code: codes.edit,
    when: hasStatus('WAIT_CONFIRM'),
    run: openForm('EDIT'),
  },
  cancelSuspension(['商户', '客户'], {
    code: codes.cancel,
    when: suspension => suspension.status === 'PENDING' || hasStatus('WAIT_CONFIRM')(suspension),
    cancel: api.suspension.tenantCancel,
  }),
  {
    name: '提交至商户',
    bar: 'main',
    code: codes.create,
    when: hasStatus('PENDING'),
    run: openForm('CREATE'),
  },
  {
    name: '重新发起',
    bar: 'main',
    code: codes.recreate,
    when: hasStatus('REJECT', 'CANCEL'),
    // Replaces the screen of the old suspension, so that going back skips it.
    run: suspension => $replace('TenantApplySuspensionEdit', formOf(suspension, 'RECREATE')),
  },
];
