import { api } from '@/api/api';
import { dictionary } from '@/form/choosers/dictionary';
import type { FormValues } from '@/form/fields';
import { type Fields, when } from '@/form/fieldTypes';
import { FormScreen } from '@/kit/screen/FormScreen';
import { useParams } from '@/kit/screen/useParams';
import type { RefuseEnterRequest } from '../records/EnterHandover';

interface RefuseEnterParams {
  serviceDeviceId: string;
  deviceName?: string;
  serialNumber?: string;
  qrCode?: string;
  /** The result of the label check. */
  deviceLog?: string;
  /** Whether the screen was opened from the web page that shows the result of the label check. */
  fromQRCodeLanding?: boolean;
}

declare module '@/services/screens' {
  interface Screens {
    RefuseEnter: RefuseEnterParams;
  }
}

/** The reason that needs an explanation. */
const OTHER = 'OTHER';

const fieldsFor =
  ({ deviceName, serialNumber, qrCode }: Partial<RefuseEnterParams>) =>
  ({ refuseType }: FormValues) =>
    ({
      deviceName: { title: '设备名称', editable: false, defaultValue: deviceName },
      ...when(qrCode, { qrCode: { title: '二维码ID', editable: false, defaultValue: qrCode } }),
      serialNumber: { title: '设备编号', editable: false, defaultValue: serialNumber, splitLine: true },
      refuseType: {
        title: '拒绝原因',
        valueType: 'picker',
        placeholder: '请选择',
        required: true,
        ...dictionary('refuseEnterRemarks'),
      },
      ...when(refuseType === OTHER, { refuseEnterDesc: { title: '详细说明', required: true } }),
      uploadFileModels: { title: '上传图片', valueType: 'image', maxSize: 5, multiple: true },
    }) satisfies Fields;

/** Refuses a device that has arrived on the site, with a reason. */
export function RefuseEnter() {
  const device = useParams<'RefuseEnter'>();
  const { serviceDeviceId, deviceLog, fromQRCodeLanding } = device;
  return (
    <FormScreen
      title="拒绝进场"
      id={serviceDeviceId}
      idKey="serviceDeviceId"
      fields={fieldsFor(device)}
      request={({ refuseType, refuseEnterDesc, uploadFileModels }: Partial<RefuseEnterRequest>) => ({
        refuseType,
        refuseEnterRemarks: (refuseType === OTHER && refuseEnterDesc) || null,
        refuseEnterDesc,
        uploadFileModels,
        deviceLog,
      })}
      save={api.enter.refuse}
      saveTitle="确认"
      onSaved={() => {
        // Also closes the page with the result and the scanner, which are below this screen.
        $pop(fromQRCodeLanding ? 3 : 1);
      }}
    />
  );
}
