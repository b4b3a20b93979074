import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import { type Fields, when } from '@/form/fieldTypes';
import { isTimeout } from '@/modules/component/order/isTimeout';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import {
  readOnlyInput,
  HANDOVER_WAYS,
  internalNote,
  lateReason,
  leaseBegin,
  placeFields,
  RUNNING_HOURS,
} from '../confirmation/handoverFields';
import type { EnterDeviceInfo, EnterHandoverEntry, EnterInfoEditRequest } from '../records/EnterHandover';
import { FieldWarnTip } from '../FieldWarnTip';

declare module '@/services/screens' {
  interface Screens {
    ChangeEnterInfo: { serviceDeviceId: string };
  }
}

const fieldsFor = (_values: FormValues, device: Partial<EnterDeviceInfo>) =>
  ({
    ...placeFields,
    preEntryTime: readOnlyInput('预期进场时间'),
    leaseBeginTime: leaseBegin('请仔细确认与实际一致，否则会影响计费或台班单填报。'),
    enterDeliverWay: {
      title: '交付方式',
      valueType: 'radio',
      required: true,
      options: HANDOVER_WAYS,
      splitLine: true,
    },
    ...when(device.qrCode, { qrCode: readOnlyInput('二维码ID') }),
    serialNumber: readOnlyInput('设备编号'),
    deviceName: readOnlyInput('设备型号'),
    enterDeliverRemarks: { title: '进场随机附件' },
    enterUsageTime: {
      title: '运行时间（h）',
      rules: RUNNING_HOURS,
    },
    enterDeliverDesc: { title: '设备交付备注', valueType: 'textArea', maxLength: 100 },
    ...when(isTimeout(device.arriveTime, device.preEntryTime), lateReason),
    enterRemarks: {
      ...internalNote('enter'),
      footer: () => <FieldWarnTip text="记录进场情况，仅用于内部查阅，客户不可见。" />,
    },
    uploadFileModels: { title: '上传照片', valueType: 'image', maxSize: 10, multiple: true },
  }) satisfies Fields;

interface Correction extends Omit<EnterInfoEditRequest, 'devices'>, EnterHandoverEntry {
  enterRemarks?: string;
  qrCode?: string;
  serialNumber?: string;
  deviceName?: string;
}

/** The fields of the form that are sent. */
const SENT_FIELDS = [
  'leaseBeginTime',
  'enterDeliverWay',
  'qrCode',
  'serialNumber',
  'deviceName',
  'enterDeliverRemarks',
  'enterUsageTime',
  'enterDeliverDesc',
  'timeoutReason',
  'enterRemarks',
] as const satisfies (keyof EnterDeviceInfo)[];

/** Corrects the notes of a device's handover. This is possible until the customer confirms them. */
export function ChangeEnterInfo() {
  const { serviceDeviceId = '' } = useParams<'ChangeEnterInfo'>();
  return (
    <FormScreen
      title="修改进场信息"
      id={serviceDeviceId}
      idKey="serviceDeviceId"
      load={() => api.enter.deviceDetail({ serviceDeviceId })}
      fill={device => ({
        ...pick(device, ['customerName', 'projectName', 'preEntryTime', ...SENT_FIELDS]),
        address: device.projectAddr?.address,
        uploadFileModels: device.deliverFiles,
      })}
      fields={fieldsFor}
      request={values => pick(values, [...SENT_FIELDS, 'uploadFileModels'])}
      save={({ leaseBeginTime, enterDeliverWay, ...device }: Correction) =>
        api.enterConfirm.editEnterInfo({
          leaseBeginTime,
          enterDeliverWay,
          enterRemarks: device.enterRemarks,
          devices: [device],
        })
      }
      onSaved={() => {
        $toast('已保存！');
        $goBack();
      }}
    />
  );
}
