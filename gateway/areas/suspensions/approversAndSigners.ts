import { area, type OutsideAction } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import type { CustomerSuspension, TenantSuspension } from './Suspension';
import { approve, decideSuspension, suspensionWithStatus } from './suspending';

const siteOf = ({ customerOrders, opportunities, projects }: Model, orderId: string) =>
  projects.get(opportunities.get(customerOrders.get(orderId).opportunityId).projectId).projectName;

/** An action on customers' suspensions with that status. */
const customerSuspensionAction = (
  label: string,
  status: CustomerSuspension['status'],
  run: (model: Model, suspension: CustomerSuspension) => void,
): OutsideAction => ({
  label,
  choices: model =>
    where(model.customerSuspensions.all, { status }).map(({ id, orderId }) => ({
      value: id,
      label: `BT${id} ${siteOf(model, orderId)}`,
    })),
  run: (model, id) => run(model, suspensionWithStatus(model.customerSuspensions.get(id), status)),
});

/** An action on merchants' suspensions. */
const tenantSuspensionAction = (
  label: string,
  wanted: Partial<TenantSuspension>,
  run: (suspension: TenantSuspension) => void,
): OutsideAction => ({
  label,
  choices: model =>
    where(model.tenantSuspensions.all, wanted).map(({ id, customerSuspensionId }) => ({
      value: id,
      label: `BT${id} ${siteOf(model, model.customerSuspensions.get(customerSuspensionId).orderId)}`,
    })),
  run: (model, id) => run(model.tenantSuspensions.get(id)),
});

const REFUSED = '报停时间与现场情况不符，请核实后重新发起';

/** Actions of the people who approve and sign customers' suspensions, and of the merchants who agree to them. */
export const approversAndSigners = area({
  title: '报停审批与签署',
  handlers: {},
  outside: [
    customerSuspensionAction('报停审批通过', 'CHECKING', approve),
    customerSuspensionAction('报停审批不通过', 'CHECKING', (_model, suspension) =>
      Object.assign(suspension, { status: 'REJECT', rejectedReason: REFUSED }),
    ),
    customerSuspensionAction(
      '客户签署报停',
      'WAIT_SIGN',
      (_model, suspension) => (suspension.status = 'SIGNED'),
    ),
    // The app has no button for this.
    tenantSuspensionAction(
      '春节报停提交至商户',
      { status: 'PENDING', type: 'SPRING_FESTIVAL' },
      suspension => {
        suspension.status = 'WAIT_CONFIRM';
      },
    ),
    tenantSuspensionAction('商户确认报停', { status: 'WAIT_CONFIRM' }, suspension =>
      decideSuspension(suspension),
    ),
    tenantSuspensionAction('商户拒绝报停', { status: 'WAIT_CONFIRM' }, suspension =>
      decideSuspension(suspension, REFUSED),
    ),
  ],
});
