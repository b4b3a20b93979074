import type { PagedResult, PagedQuery } from '@/api/Calls';
import { usePicker } from '@/form/choosers/PickerProvider';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { hasTimesheets, workStatusColor } from '@/modules/component/operator/operators';
import { phoneEncrypt } from '@/services/formats';

declare module '@/api/Calls' {
  interface Calls {
    'deskSchedule.listTenantDevice': (
      query: PagedQuery & { tenantId: string },
    ) => PagedResult<DeskScheduleDevice>;
  }
}

interface ReportingOperator {
  operatorId: string;
  operatorName?: string;
  operatorPhone?: string;
}

/** A merchant's machine that an order has brought to a building site. */
export interface DeskScheduleDevice {
  projectName?: string;
  workOrderDeviceStatus?: string;
  workOrderDeviceStatusDesc?: string;
  serialNumber?: string;
  preEntryTime?: string;
  workBaseInfoId?: string;
  entryTime?: string;
  leaseBeginTime?: string;
  tenantOrderCode?: string;
  operators?: ReportingOperator[];
}

const operatorText = ({ operatorName, operatorPhone }: ReportingOperator) =>
  `${operatorName || '-'} ${phoneEncrypt(operatorPhone) || '-'}`;

/** A machine with its operators, and a button to fill in their timesheets. */
export function DeskScheduleDeviceCard({ device }: { device: DeskScheduleDevice }) {
  const { showSimplePicker } = usePicker();
  const { workBaseInfoId, entryTime, leaseBeginTime, operators = [] } = device;

  const open = ({ operatorId }: ReportingOperator) =>
    $navigate('DeskScheduleDetails', { operatorId, workBaseInfoId, entryTime, leaseBeginTime });

  const fillIn = () => {
    const [only, ...others] = operators;
    if (!only) return $toast('没有机手不允许填写');
    if (!others.length) return open(only);
    showSimplePicker({
      tip: '请选择一个机手',
      data: operators.map(one => ({ ...one, operatorName: one.operatorName || '-' })),
      itemKey: 'operatorName',
      itemValue: 'operatorId',
      onChange: picked => open(picked as ReportingOperator),
    });
  };

  return (
    <InfoCard
      horizontalLayout
      header={{
        image: 'operater_list_icon',
        title: device.projectName,
        titleNumberOfLines: 2,
        subTitle: `设备编号：${device.serialNumber || '-'}`,
        status: {
          name: device.workOrderDeviceStatusDesc,
          color: workStatusColor(device.workOrderDeviceStatus),
        },
      }}
      content={[
        { name: '订单编号：', value: device.tenantOrderCode },
        { name: '预计进场时间：', value: device.preEntryTime },
        { name: '机手：', value: operators.map(operatorText) },
      ]}
      footer={
        hasTimesheets(device) ? [{ title: '填写台班单', size: 'option_d_btn', onPress: fillIn }] : undefined
      }
    />
  );
}
