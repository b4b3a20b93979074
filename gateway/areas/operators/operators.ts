import type { OperatedDevice } from '@/modules/component/operator/operators';
import type { Area, Call } from '../../Area';
import { type PageQuery, page, search, where } from '../../lists';
import { fullAddress } from '../../model/addresses';
import { refuse, requireFields, requireIdCardNumber, requireMobile } from '../../refuse';
import { merchantName } from '../merchants/Merchant';
import type { MachineOperator, OperatorJob } from './MachineOperator';

const AUTH = { UN_VERIFIED: '未实名', VERIFIED: '已实名', ALREADY_CREATED_ACCOUNT: '已开户' };
const JOB = { WAITING_FOR_APPROACH: '待进场', COMPLETE_APPROACH: '已进场', COMPLETE_EXIT: '已退场' };

interface OperatorForm extends Pick<MachineOperator, 'name' | 'phone' | 'idCardNumber'> {
  operatorId?: string;
  tenantList: { tenantId: string }[];
}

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

const jobRow =
  ({ model }: Call) =>
  (job: OperatorJob): OperatedDevice => {
    const { projectName, projectAddr } = model.projects.get(job.projectId);
    const hasArrived = job.status !== 'WAITING_FOR_APPROACH';
    return {
      projectName,
      deliveryPlace: fullAddress(projectAddr),
      deviceName: job.deviceName,
      serialNumber: job.serialNumber,
      preEntryTime: job.begin,
      preLeaveTime: job.end,
      workOrderDeviceStatus: job.status,
      workOrderDeviceStatusDesc: JOB[job.status],
      workBaseInfoId: job.id,
      ...(hasArrived && { entryTime: job.begin, leaseBeginTime: job.begin }),
    };
  };

/** As the merchant's page lists it: with who drives it. */
const merchantJobRow = (call: Call) => (job: OperatorJob) => {
  const {
    id: operatorId,
    name: operatorName,
    phone: operatorPhone,
  } = call.model.operators.get(job.operatorId);
  return {
    ...jobRow(call)(job),
    tenantOrderCode: `SZ${job.id}`,
    operators: [{ operatorId, operatorName, operatorPhone }],
  };
};

/** On a site they still owe the merchant their shift sheets. */
const mayLeave = ({ model }: Call, operatorId: string, tenantId: string) =>
  where(model.operatorJobs.all, { operatorId, tenantId, status: 'COMPLETE_APPROACH' }).length === 0;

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

/** Those who drive the machines. */
export const operators: Area = {
  title: '机手',
  handlers: {
    'deskSchedule.listTenantDevice': (call, { tenantId, ...query }: PageQuery & { tenantId: string }) =>
      page(where(call.model.operatorJobs.all, { tenantId }).map(merchantJobRow(call)), query),

    'operator.list': (call, { operatorInfo, ...query }: PageQuery & { operatorInfo?: string }) =>
      page(search(call.model.operators.all.map(operatorRow(call)), operatorInfo, ['name', 'phone']), query),

    'operator.details': (call, { operatorId }: { operatorId: string }) => {
      const operator = call.model.operators.get(operatorId);
      return {
        ...operatorRow(call)(operator),
        operatorCode: `JS${operator.id}`,
        operatorTenantRelationList: merchantsOf(call, operator),
      };
    },

    'operator.listDevice': (
      call,
      {
        operatorId,
        status,
        projectName,
        ...query
      }: PageQuery & Partial<OperatorJob> & { projectName?: string },
    ) => {
      const jobs = where(call.model.operatorJobs.all, { operatorId, status }).map(jobRow(call));
      return page(search(jobs, projectName, ['projectName']), query);
    },

    'operator.operatorCanunbind': (
      call,
      { operatorId, tenantId }: { operatorId: string; tenantId: string },
    ) => mayLeave(call, operatorId, tenantId),

    'operator.operatorAdd': (call, form: OperatorForm) => {
      call.model.operators.add({ ...readForm(call, form), realNameAuth: 'UN_VERIFIED', credentials: [] });
    },

    'operator.operatorEdit': (call, form: OperatorForm) => {
      const fields = readForm(call, form);
      const { id, tenantIds } = call.model.operators.get(form.operatorId);
      const left = tenantIds.filter(tenantId => !fields.tenantIds.includes(tenantId));
      if (!left.every(tenantId => mayLeave(call, id, tenantId)))
        refuse('该机手存在未添加台班单，不能解除关联商户');
      call.model.operators.change(id, fields);
    },
  },
};
