import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CheckboxState } from '@/kit/choosing/listSelection';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { CheckButton } from '@/kit/display/CheckButton';

interface Machine {
  serviceDeviceId?: string;
  serialNumber?: string;
}

interface DeviceGroupCardProps<Device extends Machine> {
  /** Shown above the head and its checkbox. */
  above?: ReactNode;
  /** Shows what the devices have in common: their vehicle, or their model. */
  head: ReactNode;
  /** The name of the group's checkbox, for screen readers. */
  name?: string;
  devices?: readonly Device[] | null;
  device: (device: Device) => ReactNode;
  /** The checkbox of the whole group. Without it, nothing can be selected. */
  checkbox?: CheckboxState;
  checkboxOf?: (device: Device) => CheckboxState;
  /** Shown under the devices. */
  children?: ReactNode;
}

/** Devices that belong together. With `checkboxOf`, each has a checkbox of its own. */
export function DeviceGroupCard<Device extends Machine>({
  above,
  head,
  name,
  devices,
  device,
  checkbox,
  checkboxOf,
  children,
}: DeviceGroupCardProps<Device>) {
  const row = (content: ReactNode, own?: CheckboxState, label?: string) => (
    <View style={styles.row}>
      {checkbox && <View style={styles.boxes}>{own && <CheckButton {...own} label={label} />}</View>}
      <View style={styles.content}>{content}</View>
    </View>
  );
  return (
    <View style={styles.card}>
      {above}
      {row(head, checkbox, name)}
      {devices?.map((item, index) => (
        <Fragment key={item.serviceDeviceId ?? index}>
          {row(device(item), checkboxOf?.(item), item.serialNumber)}
        </Fragment>
      ))}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: px2dp(8),
    padding: px2dp(12),
    gap: px2dp(8),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  row: { flexDirection: 'row' },
  boxes: { width: px2dp(32), paddingTop: px2dp(2) },
  content: { flex: 1 },
});
