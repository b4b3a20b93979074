import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { compact, omit } from 'es-toolkit';
import { api } from '@/api/api';
import { SectionTitle } from '@/kit/display/SectionTitle';
import { FormScreen } from '@/kit/screen/FormScreen';
import { LoadState } from '@/kit/screen/LoadState';
import { recordChanged } from '@/kit/screen/recordChanges';
import { remountOnNewParams } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import type { Screens } from '@/services/screens';
import type { DepartedDevice, LoadedDevice } from '../records/EnterNoticeDevice';
import type { Carrier, NoticeKey } from '../records/LogisticsVehicle';
import { addMachine } from './addMachine';
import { DepartureLine } from './DepartureLine';
import { vehicleChoice, vehicleFields, vehicleRequest } from './vehicleForm';

interface DepartedVehicle {
  enterNoticeId: string;
  logisticsId: string;
  tenantId: string;
}

declare module '@/services/screens' {
  interface Screens {
    ChangeLogisticsDevice: DepartedVehicle;
  }
}

/** All numbers of a machine. No other machine on the vehicle may have any of them. */
const numbersOf = ({ serialNumber, deviceCode, deviceNumber }: DepartedDevice) =>
  compact([serialNumber, deviceCode, deviceNumber]);

/** The machines on the vehicle. Each change is saved at once. */
function LoadedMachines({ enterNoticeId, logisticsId, tenantId }: DepartedVehicle) {
  const request = useRequest(() => api.enterNotice.editLogisticsInfo({ logisticsId, enterNoticeId }), {
    refreshOnWindowFocus: true,
  });
  if (!request.data) return <LoadState request={request} />;

  const { serviceDevices: lines } = request.data;
  const onBoard = lines.flatMap(({ serviceDevices }) => serviceDevices);
  const otherNumbers = (id?: string) =>
    onBoard.filter(({ serviceDeviceId }) => serviceDeviceId !== id).flatMap(numbersOf);
  const send = async (change: Promise<unknown>, done: string) => {
    await change;
    $toast(done);
    recordChanged(enterNoticeId);
  };
  return (
    <>
      {lines.map(line => {
        const card = { device: line, tenantId, enterNoticeId };
        return (
          <DepartureLine
            key={line.enterNoticeDeviceId}
            line={line}
            remaining={line.remainNum ?? 0}
            devices={line.serviceDevices}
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
                          deviceInfoNo: otherNumbers(device.serviceDeviceId),
                          callbackDevice: changed =>
                            send(api.enterNotice.updateDevice(changed), '修改成功！'),
                        }),
                    },
                  ]
            }
            onAdd={
              (line.remainNum ?? 0) > 0
                ? () =>
                    void addMachine({
                      ...card,
                      serviceDeviceId: line.remainServiceDeviceIds[0],
                      deviceInfoNo: otherNumbers(),
                      callbackDevice: (device: LoadedDevice) =>
                        send(
                          api.enterNotice.addDevice({
                            enterNoticeId,
                            logisticsId,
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
    </>
  );
}

/** Edits a vehicle that has already left, and the machines on it. */
export const ChangeLogisticsDevice = remountOnNewParams(function ChangeLogisticsDevice() {
  const { enterNoticeId = '', tenantId = '', logisticsId = '' } = useParams<'ChangeLogisticsDevice'>();
  const navigation = useNavigation<NavigationProp<Pick<Screens, 'ChangeLogisticsDevice'>>>();
  const noticeKey: NoticeKey = { fulfillId: enterNoticeId, fulfillType: 'ENTER_NOTICE' };
  return (
    <FormScreen
      title="修改物流与设备"
      id={logisticsId}
      idKey="logisticsId"
      load={async () => {
        const reply = await api.enterNotice.editLogisticsInfo({ logisticsId, enterNoticeId });
        const vehicle = omit(reply, ['serviceDevices']);
        return { ...vehicle, carrier: vehicle.logisticsMethod, logisticsInfo: vehicleChoice(vehicle) };
      }}
      // No default time of arrival: the vehicle is already on the road, and a guess would be saved as a fact.
      fields={(values: { logisticsMethod?: Carrier; carrier?: Carrier }) =>
        vehicleFields(values, noticeKey, values.carrier)
      }
      request={values => {
        const sent = vehicleRequest(values);
        const newLogisticsId = 'logisticsId' in sent ? sent.logisticsId : logisticsId;
        return { ...sent, ...noticeKey, logisticsId, newLogisticsId };
      }}
      save={api.enterNotice.saveLogistics}
      saveTitle="保存物流信息"
      onSaved={(_reply, { newLogisticsId = logisticsId }) => {
        $toast('保存成功！');
        // Another vehicle of the platform may have taken over the machines.
        navigation.setParams({ logisticsId: newLogisticsId });
        recordChanged(enterNoticeId);
      }}
    >
      <SectionTitle title="添加装车设备明细" />
      <LoadedMachines key={logisticsId} {...{ enterNoticeId, logisticsId, tenantId }} />
    </FormScreen>
  );
});
