import { omit } from 'es-toolkit';
import type { OperatedDevice } from '@/modules/component/operator/operators';
import type { DeskScheduleDevice } from '@/modules/merchantInformation/pages/merchants/tabs/DeskScheduleDeviceCard';
import type { OperatorForm } from '@/modules/merchantInformation/pages/operators/Operator';
import { area, type Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { refuse, requireFields, requireIdCardNumber, requireMobile } from '../../refuse';
import { machinesWithoutTimesheet } from '../timesheets/Timesheet';
import { workBase } from '../timesheets/workBase';
import { merchantName } from '../merchants/Merchant';
import type { ServiceDevice } from '../site/ServiceDevice';
import type { MachineOperator } from './MachineOperator';

const AUTH = { UN_VERIFIED: '未实名', VERIFIED: '已实名', ALREADY_CREATED_ACCOUNT: '已开户' };
const JOB = { WAITING_FOR_APPROACH: '待进场', COMPLETE_APPROACH: '已进场', COMPLETE_EXIT: '已退场' };

const merchantsOf = ({ model }: Call, { tenantIds }: MachineOperator) =>
  tenantIds.map(tenantId => ({
    tenantId,
    tenantName: merchantName(model, model.merchants.get(tenantId)),
  }));

const operatorRow = (call: Call) => (operator: MachineOperator) => ({
  ...operator,
  realNameAuthDesc: AUTH[operator.realNameAuth],
  correlationTenantInfo: merchantsOf(call, operator)
    .map(({ tenantName }) => tenantName)
    .join('、'),
});

/** The status of a machine's timesheets, which begin when it has come and end when it has left. */
const jobOf = ({ status }: ServiceDevice): keyof typeof JOB => {
  if (['ALREADY_DEPART', 'ALREADY_ARRIVE', 'WAITING_CONFIRM_APPROACH'].includes(status))
    return 'WAITING_FOR_APPROACH';
  return status === 'COMPLETE_EXIT' ? 'COMPLETE_EXIT' : 'COMPLETE_APPROACH';
};

/** The machines of an operator or a merchant, without those that were turned back. */
const machines = ({ model }: Call, { operatorId, tenantId }: { operatorId?: string; tenantId?: string }) =>
  model.serviceDevices.all.filter(
    ({ status, subletId, operators }) =>
      status !== 'REFUSE_APPROACH' &&
      (!operatorId || operators.some(one => one.operatorId === operatorId)) &&
      (!tenantId || model.subletOrders.get(subletId).merchantId === tenantId),
  );

/** A machine on a site, with its operators. */
const jobRow =
  (call: Call) =>
  (device: ServiceDevice): DeskScheduleDevice & OperatedDevice => {
    const workOrderDeviceStatus = jobOf(device);
    return {
      ...workBase(call, device),
      workOrderDeviceStatus,
      workOrderDeviceStatusDesc: JOB[workOrderDeviceStatus],
      entryTime: device.enter.arriveTime,
      operators: device.operators,
    };
  };

/** An operator can't leave a merchant while a timesheet for today is missing. */
function mayLeave(call: Call, operatorId: string, tenantId: string): boolean {
  const owing = machinesWithoutTimesheet(call.model);
  return !machines(call, { operatorId, tenantId }).some(device => owing.includes(device));
}

function readForm({ model }: Call, { operatorId, tenantList, name, phone, idCardNumber }: OperatorForm) {
  const fields = { name, phone, idCardNumber, tenantIds: tenantList.map(({ tenantId }) => tenantId) };
  requireFields(fields, { name: '姓名', phone: '电话', idCardNumber: '身份证号码', tenantIds: '所属商户' });
  requireMobile(phone, '电话');
  requireIdCardNumber(idCardNumber);
  fields.tenantIds.forEach(tenantId => model.merchants.get(tenantId));
  const twin = where(model.operators.all, { phone }).find(({ id }) => id !== operatorId);
  if (twin) refuse('该手机号已被其他机手使用，请核对后重新填写');
  return fields;
}

/** Machine operators (机手). */
export const operators = area({
  title: '机手',
  handlers: {
    'deskSchedule.listTenantDevice': (call, { tenantId, ...query }) =>
      paginate(machines(call, { tenantId }).map(jobRow(call)), query),

    'operator.list': (call, { operatorInfo, ...query }) =>
      paginate(
        search(call.model.operators.all.map(operatorRow(call)), operatorInfo, ['name', 'phone']),
        query,
      ),

    'operator.details': (call, { operatorId }) => {
      const operator = call.model.operators.get(operatorId);
      return {
        ...omit(operatorRow(call)(operator), ['id']),
        operatorCode: `JS${operator.id}`,
        operatorTenantRelationList: merchantsOf(call, operator),
      };
    },

    'operator.listDevice': (call, { operatorId, status, projectName, ...query }) => {
      const jobs = machines(call, { operatorId }).map(jobRow(call));
      const wanted = where(jobs, { workOrderDeviceStatus: status });
      return paginate(search(wanted, projectName, ['projectName']), query);
    },

    'operator.operatorCanunbind': (call, { operatorId, tenantId }) => mayLeave(call, operatorId, tenantId),

    'operator.operatorAdd': (call, form) => {
      call.model.operators.add({ ...readForm(call, form), realNameAuth: 'UN_VERIFIED', credentials: [] });
    },

    'operator.operatorEdit': (call, form) => {
      const fields = readForm(call, form);
      const { id, tenantIds } = call.model.operators.get(form.operatorId);
      const left = tenantIds.filter(tenantId => !fields.tenantIds.includes(tenantId));
      if (!left.every(tenantId => mayLeave(call, id, tenantId)))
        refuse('该机手存在未添加台班单，不能解除关联商户');
      call.model.operators.change(id, fields);
    },
  },
});
