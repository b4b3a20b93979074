import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import { useParams } from '@/kit/screen/useParams';
import { formatDate } from '@/services/dates';
import { devicesIn, type ExitOfDevices } from '../devices/exitDevices';
import { FieldWarnTip } from '../FieldWarnTip';
import type { ExitConfirmRequest } from '../records/ExitHandover';
import type { DeviceGroup } from '../records/SiteDevice';
import { readOnlyInput, internalNote, placeFields, RETURN_WAYS, RUNNING_HOURS } from './handoverFields';
import { HandoverScreen } from './HandoverScreen';

interface DevicesToReturn extends ExitOfDevices {
  /** The devices that the user has chosen. */
  deviceList: DeviceGroup[];
}

declare module '@/services/screens' {
  interface Screens {
    ExitConfirm: DevicesToReturn;
  }
}

const fields = {
  ...placeFields,
  preLeaseEndTime: readOnlyInput('计划退租时间'),
  leaseEndTime: {
    ...readOnlyInput('实际退租时间'),
    footer: () => (
      <FieldWarnTip text="实际退租时间与客户计划退租时间一致，如有问题，请取消退场后重新发起流程。" />
    ),
  },
  exitDeliverWay: {
    title: '验收方式',
    valueType: 'radioBlock',
    required: true,
    options: RETURN_WAYS,
    defaultValue: 'SCENE',
  },
  exitRemarks: internalNote('exit'),
} satisfies Fields;

const optional = { placeholder: '请输入，选填', maxLength: 100 };

/** Asks the customer to confirm that devices may leave the site, as their lease has ended. */
export function ExitConfirm() {
  const { exitApplyId = '', deviceList = [], ...apply } = useParams<'ExitConfirm'>({ deviceList: [] });
  const { customerId, preLeaseEndTime } = apply;
  return (
    <HandoverScreen
      direction="exit"
      applyId={exitApplyId}
      load={() => Promise.resolve(deviceList)}
      loadReady={async () =>
        devicesIn(await api.exit.deviceList({ exitApplyId, customerId, status: 'WAITING_QUIT' }))
      }
      fields={fields}
      start={() => ({
        ...pick(apply, ['customerName', 'projectName', 'preLeaseEndTime']),
        address: apply.projectAddr?.address,
        leaseEndTime: preLeaseEndTime,
      })}
      fieldsOf={(_device, fees) => ({
        exitDeliverRemarks: { ...optional, title: '退场随机附件' },
        exitUsageTime: { ...optional, title: '运行时间(h)', rules: RUNNING_HOURS },
        exitDeliverDesc: { ...optional, title: '设备验收情况' },
        ...fees,
      })}
      check={() => {
        if (formatDate(preLeaseEndTime) > formatDate(new Date()))
          throw new Error('未到退租日期，不可发起退场确认');
      }}
      save={({ common, devices, ...launch }) =>
        api.exitConfirm.exitConfirmLaunch({
          exitApplyId,
          ...pick(common, ['leaseEndTime', 'exitDeliverWay', 'exitRemarks']),
          ...launch,
          // The server requires a list of pictures, even if it's empty.
          devices: devices.map(device => ({ ...device, uploadFileModels: device.uploadFileModels ?? [] })),
        } as ExitConfirmRequest)
      }
    />
  );
}
