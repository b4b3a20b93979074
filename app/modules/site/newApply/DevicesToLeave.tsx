import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CustomWidgetProps } from '@/form/fields';
import { type ItemId, listSelection } from '@/kit/choosing/listSelection';
import { DeviceGroupCard } from '@/modules/component/deviceGroups/DeviceGroupCard';
import { ModelHead } from '@/modules/component/deviceGroups/ModelHead';
import { ServiceDeviceTile } from '@/modules/component/order/ServiceDeviceTile';
import { suspensionNote } from '@/modules/component/order/suspensionNote';
import { px2dp } from '@/VyComponent/base/metrics';
import type { ExitPreApplyInfo, RentedDevice } from '../records/NewExitApply';

/** The checkboxes of an order's devices on rent. The ids of the ticked ones are the value of the form field. */
export const exitSelection = (
  { applyDevices = [] }: Partial<ExitPreApplyInfo>,
  ticked: readonly ItemId[],
  change: (ticked: readonly ItemId[]) => void,
) =>
  listSelection<RentedDevice>(
    {
      items: applyDevices.flatMap(({ devices }) => devices),
      idOf: ({ serviceDeviceId }) => serviceDeviceId,
    },
    ticked,
    change,
  );

/** The devices of an order that can leave its site, grouped by model. */
export const DevicesToLeave = observer(function DevicesToLeave({
  value,
  form,
  onChange,
}: CustomWidgetProps<readonly ItemId[]>) {
  const order = (form.submitted.orderData ?? {}) as Partial<ExitPreApplyInfo>;
  const { checkboxFor } = exitSelection(order, value ?? [], ticked => onChange?.(ticked));
  return (
    <View style={styles.groups}>
      {order.applyDevices?.map((group, index) => (
        <DeviceGroupCard
          key={index}
          name={group.deviceName}
          head={<ModelHead model={group} />}
          devices={group.devices}
          checkbox={checkboxFor(group.devices)}
          checkboxOf={device => checkboxFor([device])}
          device={device => <RentedDeviceTile device={device} />}
        />
      ))}
    </View>
  );
});

/** Ticks elsewhere in the list don't render this again. */
const RentedDeviceTile = memo(function RentedDeviceTile({ device }: { device: RentedDevice }) {
  return (
    <ServiceDeviceTile
      number={device.serialNumber}
      isDedicated={!!device.qrCode}
      rows={[
        { name: '二维码ID：', value: device.qrCode, visible: !!device.qrCode },
        { name: '进场起租时间：', value: device.leaseBeginTime },
        { name: '进场随机附件：', value: device.enterDeliverRemarks },
        { name: '进场交付备注：', value: device.enterDeliverDesc },
        { value: device.files, type: 'imgList', visible: !!device.files?.length },
      ]}
      note={suspensionNote(device.suspensionDevice)}
    />
  );
});

const styles = StyleSheet.create({
  // The cards have margins of their own.
  groups: { gap: px2dp(8), marginHorizontal: px2dp(-8) },
});
