import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { SectionTitle } from '@/modules/component/display/SectionTitle';
import { FormScreen } from '@/modules/component/screen/FormScreen';
import { LoadState } from '@/modules/component/screen/LoadState';
import { recordChanged } from '@/modules/component/screen/recordChanges';
import { useOpening } from '@/modules/component/screen/useOpening';
import { useParams } from '@/modules/component/screen/useParams';
import { useRequest } from '@/modules/component/screen/useRequest';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import type { LoadedDevice } from '../records/NoticeLine';
import type { Carrier, VehicleOwner } from '../records/Vehicle';
import { addToLine } from './addToLine';
import { LoadingLine } from './LoadingLine';
import { shownVehicle, vehicleFields, vehicleRequest } from './vehicleForm';

declare module '@/services/screens' {
  interface Screens {
    ChangeLogisticsDevice: { enterNoticeId: string; logisticsId: string; tenantId: string };
  }
}

const title = '修改物流与设备';

/** A vehicle that has left already: which one it is, and what it carries. */
export const ChangeLogisticsDevice = () => <Departed key={useOpening()} />;

function Departed() {
  const { enterNoticeId = '', tenantId = '', logisticsId: first = '' } = useParams<'ChangeLogisticsDevice'>();
  /** Another one of the platform may take over the load. */
  const current = useRef(first);
  const owner: VehicleOwner = { fulfillId: enterNoticeId, fulfillType: 'ENTER_NOTICE' };
  const request = useRequest(() =>
    api.enterNotice.editLogisticsInfo({ logisticsId: current.current, enterNoticeId }),
  );
  if (!request.data) {
    return (
      <View style={styles.screen}>
        <VyTitleBar title={title} />
        <LoadState request={request} />
      </View>
    );
  }

  const { serviceDevices: lines, ...vehicle } = request.data;
  const onBoard = lines.flatMap(({ serviceDevices }) => serviceDevices);
  const numbersBut = (id?: string) =>
    onBoard
      .filter(({ serviceDeviceId }) => serviceDeviceId !== id)
      .map(({ serialNumber = '' }) => serialNumber);
  const reload = () => {
    recordChanged(enterNoticeId);
    return request.refresh();
  };
  /** Each change of the load is sent at once. */
  const send = async (change: Promise<unknown>, done: string) => {
    await change;
    $toast(done);
    await reload();
  };

  return (
    <FormScreen
      title={title}
      load={() => Promise.resolve({ ...vehicle, logisticsInfo: shownVehicle(vehicle) })}
      fields={(values: { logisticsMethod?: Carrier }) =>
        vehicleFields(values, owner, vehicle.logisticsMethod)
      }
      request={values => {
        const sent = vehicleRequest(values);
        const logisticsId = current.current;
        const newLogisticsId = 'logisticsId' in sent ? sent.logisticsId : logisticsId;
        return { ...sent, ...owner, logisticsId, newLogisticsId };
      }}
      save={api.enterNotice.saveLogistics}
      saveTitle="保存物流信息"
      onSaved={async (_reply, { newLogisticsId }) => {
        $toast('保存成功！');
        current.current = newLogisticsId as string;
        await reload();
      }}
    >
      <SectionTitle title="添加装车设备明细" />
      {lines.map(line => {
        const card = { device: line, tenantId, enterNoticeId };
        return (
          <LoadingLine
            key={line.enterNoticeDeviceId}
            line={line}
            remaining={line.remainNum}
            devices={line.serviceDevices.map(device => ({
              ...device,
              serialNumber: device.serialNumber ?? '',
              uploadFileModels: device.files,
            }))}
            buttons={device =>
              device.qrCode
                ? []
                : [
                    {
                      name: '编辑',
                      onPress: () =>
                        $navigate('AddDeviceCard', {
                          ...card,
                          serviceDeviceId: device.serviceDeviceId,
                          data: device,
                          deviceInfoNo: numbersBut(device.serviceDeviceId),
                          callbackDevice: changed =>
                            send(api.enterNotice.updateDevice(changed), '修改成功！'),
                        }),
                    },
                  ]
            }
            onAdd={
              line.remainNum > 0
                ? () =>
                    void addToLine({
                      ...card,
                      serviceDeviceId: line.remainServiceDeviceIds[0],
                      deviceInfoNo: numbersBut(),
                      callbackDevice: (device: LoadedDevice) =>
                        send(
                          api.enterNotice.addDevice({
                            enterNoticeId,
                            logisticsId: current.current,
                            serviceDevices: [device],
                          }),
                          '添加成功！',
                        ),
                    })
                : undefined
            }
          />
        );
      })}
    </FormScreen>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
