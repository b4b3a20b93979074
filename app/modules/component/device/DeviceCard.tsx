import type { StyleProp, ViewStyle } from 'react-native';
import type { InfoCardHeader } from '@/kit/InfoCard/CardHeader';
import { deviceTags, type LeaseDeviceLine, quantityRows } from './deviceLine';
import { DeviceSheet } from './DeviceSheet';

interface DeviceCardProps extends Pick<InfoCardHeader, 'options' | 'rightIcon' | 'rightOnPress'> {
  dataSource?: LeaseDeviceLine;
  style?: StyleProp<ViewStyle>;
}

/** A device that a customer wants, with its prices and quantities. */
export const DeviceCard = ({ dataSource: line = {}, ...rest }: DeviceCardProps) => (
  <DeviceSheet
    {...rest}
    device={line}
    title={line.deviceName}
    label={deviceTags(line)}
    rows={quantityRows(line)}
  />
);
