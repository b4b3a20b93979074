import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordChanged } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import type { AuthorizedSigner } from '@/modules/component/signers/AuthorizedSigner';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { claimText } from '../claimText';
import type { EnterDeviceListParams } from '../devices/enterDevices';
import { type Direction, DIRECTIONS } from '../direction';
import type { ConfirmOrderUploadRequest } from '../records/SiteConfirmation';
import type { SiteDevice } from '../records/SiteDevice';
import { DeviceCount, DevicesHandedOver } from './DevicesHandedOver';
import { readOnlyInput } from './handoverFields';

interface UploadConfirmOrderParams extends Pick<
  EnterDeviceListParams,
  'customerId' | 'customerOrderId' | 'partyBName' | 'projectName' | 'projectAddr'
> {
  /** 'enter' by default. */
  type?: Direction;
  enterApplyId?: string;
  exitApplyId?: string;
  data: SiteDevice[];
}

declare module '@/services/screens' {
  interface Screens {
    UploadConfirmOrder: UploadConfirmOrderParams;
  }
}

interface PaperWay {
  send: (applyId: string, confirmation: ConfirmOrderUploadRequest) => Promise<unknown>;
  rows: (device: SiteDevice) => InfoCardItem[];
}

const WAYS: Record<Direction, PaperWay> = {
  enter: {
    send: (enterApplyId, confirmation) =>
      api.enterConfirm.uploadConfirmOrder({ ...confirmation, enterApplyId }),
    rows: device => [
      { name: '进场起租时间：', value: device.leaseBeginTime },
      { name: '随机附件：', value: device.enterDeliverRemarks },
      { name: '运行时间：', value: device.enterUsageTime },
      { name: '设备交付备注：', value: device.enterDeliverDesc },
    ],
  },
  exit: {
    send: (exitApplyId, confirmation) => api.exitConfirm.uploadConfirmOrder({ ...confirmation, exitApplyId }),
    rows: device => [
      { name: '实际退租时间：', value: device.leaseEndTime },
      { name: '退场随机附件：', value: device.exitDeliverRemarks },
      { name: '运行时间：', value: device.exitUsageTime },
      { name: '设备验收情况：', value: device.exitDeliverDesc },
      { name: '设备索赔：', value: claimText(device, { by: 'compensateReason', none: '-' }) },
    ],
  },
};

const signerOption = (signer: AuthorizedSigner) => ({
  value: signer.firstContactsId,
  label: [signer.firstContactsName, signer.firstContactsPhone].filter(Boolean).join(''),
});

const fieldsFor = (word: string, customerOrderId: string) =>
  ({
    lessee: readOnlyInput('承租方'),
    projectName: readOnlyInput('工程项目名称'),
    address: readOnlyInput('详细地址'),
    customerConfirmId: {
      title: '客户确认人',
      valueType: 'picker',
      required: true,
      load: async () => (await api.enter.firstContract({ customerOrderId, hideType: 1 })).map(signerOption),
    },
    confirmFormFiles: {
      title: `纸质${word}确认单`,
      valueType: 'image',
      required: true,
      maxSize: 5,
      multiple: true,
    },
  }) satisfies Fields;

/** Uploads photos of the confirmation that the customer has signed on paper, for the dispatcher to review. */
export function UploadConfirmOrder() {
  const {
    type = 'enter',
    data: devices = [],
    ...apply
  } = useParams<'UploadConfirmOrder'>({ type: DIRECTIONS, data: [] });
  const { word, ids } = DIRECTIONS[type];
  const { send, rows } = WAYS[type];
  const { customerId = '', customerOrderId = '', [ids.apply]: applyId = '' } = apply;
  return (
    <FormScreen
      title="上传确认单"
      load={() =>
        Promise.resolve({
          lessee: apply.partyBName,
          projectName: apply.projectName,
          address: apply.projectAddr?.address,
        })
      }
      fields={fieldsFor(word, customerOrderId)}
      request={({ customerConfirmId, confirmFormFiles }: Partial<ConfirmOrderUploadRequest>) => ({
        customerId,
        customerConfirmId,
        confirmFormFiles,
        serviceDeviceIds: devices.map(({ serviceDeviceId }) => serviceDeviceId),
      })}
      save={(confirmation: ConfirmOrderUploadRequest) => send(applyId, confirmation)}
      saveTitle="提交"
      onSaved={() => {
        $toast('提交成功！');
        recordChanged(applyId);
        $goBack();
      }}
    >
      {devices.length > 0 && (
        <>
          <DeviceCount title={`${word}设备清单`} count={devices.length} />
          <View style={styles.devices}>
            <DevicesHandedOver
              devices={devices}
              head={({ qrCode }) => (qrCode ? { caption: '二维码ID', number: qrCode } : undefined)}
              rows={device => [
                { name: '设备编号：', value: device.serialNumber, visible: !!device.qrCode },
                { name: '设备服务单：', value: device.code },
                { name: '设备型号：', value: device.deviceName },
                ...rows(device),
              ]}
            />
          </View>
        </>
      )}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  devices: { paddingVertical: px2dp(12), borderRadius: px2dp(8), backgroundColor: color.white },
});
