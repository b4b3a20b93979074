import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { Banner } from '@/app-components/Banner';
import { type Fields, when } from '@/form/fieldTypes';
import type { WidgetProps } from '@/form/fields';
import { IconTextButton } from '@/form/IconTextButton';
import type { QrScanResult } from '@/modules/component/device/deviceLabel';
import { EmptyView } from '@/kit/display/EmptyView';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { DeviceOperator } from '@/modules/component/operator/DeviceOperator';
import { FormScreen } from '@/kit/screen/FormScreen';
import { MissingParameter } from '@/kit/screen/MissingParameter';
import { useParamsKey } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyText } from '@/VyComponent/base/VyText';
import type { LoadedDevice } from '../records/EnterNoticeDevice';
import { type DeviceToLoad, departureScan } from './addMachine';
import { type CardValues, isWetLine, loadedDevice, departureCheck, cardValues } from './loadedDevice';

declare module '@/services/screens' {
  interface Screens {
    AddDeviceCard: DeviceToLoad;
  }
}

function Operators({ value, onChange }: WidgetProps<DeviceOperator[]>) {
  const { tenantId = '' } = useParams<'AddDeviceCard'>();
  const choose = () =>
    $navigate('SelectBot', {
      tenantId,
      operatorsList: value ?? [],
      setOperators: people => onChange?.(people),
    });
  return (
    <>
      {!value?.length && <EmptyView wh={80} tip="未选择机手" />}
      {value?.map(({ operatorName, operatorPhone }, index) => (
        <VyText key={index} style={styles.operator}>
          {[operatorName, operatorPhone].filter(Boolean).join('\u00a0')}
        </VyText>
      ))}
      <IconTextButton text="添加机手" onPress={choose} />
    </>
  );
}

const fieldsOf = (isScanned: boolean, isWet: boolean) =>
  ({
    ...when(!isScanned, {
      serialNumber: {
        title: '设备编号',
        required: true,
        maxLength: 30,
        rules: [{ pattern: /\S/, message: '设备编号信息未完善' }],
        footer: '可用设备唯一编号/车牌号/自编号作为确认该设备的编号',
      },
    }),
    ...when(isWet, {
      operators: {
        title: '机手信息',
        valueType: 'custom',
        required: true,
        requiredTips: '需添加机手！',
        content: Operators,
      },
    }),
    enterDeviceRemarks: { section: '其他信息', title: '随车配件/工具', maxLength: 50 },
    uploadFileModels: { title: '上传图片', valueType: 'image', maxSize: 10, multiple: true },
  }) satisfies Fields;

/** Adds or edits one machine on a vehicle. Users scan its label or type its number. */
export function AddDeviceCard() {
  const key = useParamsKey();
  const card = useParams<'AddDeviceCard'>();
  if (!card.device) return <MissingParameter title="添加装车设备" text="请先选择要装车的设备型号" />;
  return <Card key={key} card={card as DeviceToLoad} />;
}

function Card({ card }: { card: DeviceToLoad }) {
  const { device: line, data, serviceDeviceId, scaQrcodeDate, callbackDevice } = card;
  const [label, setLabel] = useState<QrScanResult>({ qrcode: scaQrcodeDate, boundData: card.boundData });
  const isScanned = !!label.qrcode;

  const scanOther = () =>
    $push('QRCodeScanner', {
      ...departureScan,
      typeInstead: false,
      onSuccess: ({ qrcode, boundData }) => {
        setLabel({ qrcode, boundData });
        $goBack();
      },
    });

  return (
    <FormScreen
      title={isScanned ? '确认设备信息' : `${data ? '编辑' : '添加'}装车设备`}
      header={
        <>
          <Banner type="info">您正在添加一台{line.deviceName}</Banner>
          {isScanned && <Scanned label={label} onChange={scanOther} />}
        </>
      }
      id={data && serviceDeviceId}
      idKey="serviceDeviceId"
      load={data && (() => Promise.resolve(cardValues(data)))}
      fields={fieldsOf(isScanned, isWetLine(line))}
      request={(values: CardValues) => loadedDevice(card, label, values)}
      // Not part of `save`: if the response to this check is lost, nothing can have been saved.
      confirm={async device => {
        const check = departureCheck(card, device);
        if (check) await api.enter.preAddCheck(check);
        return true;
      }}
      save={(device: LoadedDevice) => Promise.resolve(callbackDevice(device))}
      saveTitle={data ? '保存' : '确认添加'}
      onSaved={() => $goBack()}
    />
  );
}

const Scanned = ({
  label: { qrcode, boundData },
  onChange,
}: {
  label: QrScanResult;
  onChange: () => void;
}) => (
  <View style={styles.scanned}>
    <InfoCard
      horizontalLayout
      header={{
        title: `二维码ID：${qrcode?.qrcodeNo}`,
        image: { uri: boundData?.deviceBaseDetailVO?.images?.[0]?.url },
      }}
      content={[
        { name: '设备型号：', value: boundData?.deviceBaseName },
        { name: '设备编号：', value: boundData?.deviceNo },
      ]}
      footer={[{ title: '更换设备', theme: 'tertiary', onPress: onChange }]}
    />
  </View>
);

const styles = StyleSheet.create({
  operator: { lineHeight: px2dp(28) },
  scanned: { marginTop: px2dp(8), marginHorizontal: px2dp(8) },
});
