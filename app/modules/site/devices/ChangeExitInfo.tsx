import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import { type Fields, when } from '@/form/fieldTypes';
import { COMPENSATE_OPTION } from '@/config/enums/exitEnums';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import { readOnlyInput, internalNote, placeFields, RETURN_WAYS } from '../confirmation/handoverFields';
import type { ExitDeviceInfo } from '../records/ExitHandover';
import { FieldWarnTip } from '../FieldWarnTip';

declare module '@/services/screens' {
  interface Screens {
    ChangeExitInfo: { serviceDeviceId: string };
  }
}

const claim = {
  compensateAmount: {
    title: '索赔金额',
    unit: '元',
    rules: [{ type: 'number', min: 0, max: 999999999.99, precision: 2 }],
  },
  compensateReason: { title: '索赔事由', required: true, maxLength: 50 },
} satisfies Fields;

const fieldsFor = ({ isCompensate }: FormValues, device: Partial<ExitDeviceInfo>) =>
  ({
    ...placeFields,
    preLeaseEndTime: readOnlyInput('计划退租时间'),
    leaseEndTime: {
      ...readOnlyInput('实际退租时间'),
      footer: () => <FieldWarnTip text="请仔细确认与实际一致，否则会影响计费或台班单填报。" />,
    },
    exitDeliverWay: {
      title: '验收方式',
      valueType: 'radioBlock',
      required: true,
      options: RETURN_WAYS,
      splitLine: true,
    },
    ...when(device.qrCode, { qrCode: { title: '二维码ID' } }),
    serialNumber: { title: '设备编号' },
    deviceName: { title: '设备型号' },
    exitDeliverRemarks: { title: '退场随机附件' },
    exitUsageTime: { title: '运行时间（h）' },
    exitDeliverDesc: { title: '设备验收情况', placeholder: '请输入，选填', maxLength: 100 },
    isCompensate: {
      title: '设备索赔',
      valueType: 'radio',
      options: [COMPENSATE_OPTION.NO, COMPENSATE_OPTION.YES],
      defaultValue: false,
      // Sent empty, so that the server deletes a former claim.
      sets: claims => (claims ? undefined : { compensateAmount: '', compensateReason: '' }),
    },
    ...when(isCompensate, claim),
    exitRemarks: {
      ...internalNote('exit'),
      footer: () => <FieldWarnTip text="记录退场情况，仅用于内部查阅，客户不可见。" />,
    },
    uploadFileModels: { title: '上传照片', valueType: 'image', maxSize: 10, multiple: true },
  }) satisfies Fields;

/** The fields of the form that are sent. */
const SENT_FIELDS = [
  'leaseEndTime',
  'exitDeliverWay',
  'qrCode',
  'serialNumber',
  'deviceName',
  'exitDeliverRemarks',
  'exitUsageTime',
  'exitDeliverDesc',
  'isCompensate',
  'compensateAmount',
  'compensateReason',
  'exitRemarks',
] as const satisfies (keyof ExitDeviceInfo)[];

/** Corrects the notes of a device's return. This is possible until the customer confirms its exit. */
export function ChangeExitInfo() {
  const { serviceDeviceId = '' } = useParams<'ChangeExitInfo'>();
  return (
    <FormScreen
      title="修改退场信息"
      id={serviceDeviceId}
      idKey="serviceDeviceId"
      load={() => api.exit.deviceDetail({ serviceDeviceId })}
      fill={device => ({
        ...pick(device, ['customerName', 'projectName', 'preLeaseEndTime', ...SENT_FIELDS]),
        address: device.projectAddr?.address,
        uploadFileModels: device.exitDeliverFiles,
      })}
      fields={fieldsFor}
      request={values => pick(values, [...SENT_FIELDS, 'uploadFileModels'])}
      save={api.exitConfirm.editExitInfo}
      onSaved={() => {
        $toast('已保存！');
        $goBack();
      }}
    />
  );
}
