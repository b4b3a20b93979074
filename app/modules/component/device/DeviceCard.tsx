import type { StyleProp, ViewStyle } from 'react-native';
import type { InfoCardHeader } from '@/kit/InfoCard/CardHeader';
import { deviceTags, type LeaseDeviceLine, quantityRows } from './deviceLine';
import { DeviceTermsCard } from './DeviceTermsCard';

interface DeviceCardProps extends Pick<InfoCardHeader, 'options' | 'rightIcon' | 'rightOnPress'> {
  dataSource?: LeaseDeviceLine;
  style?: StyleProp<ViewStyle>;
}

/** A device that a customer wants, with its prices and quantities. */
export const DeviceCard = ({ dataSource: line = {}, ...rest }: DeviceCardProps) => (
  <DeviceTermsCard
    {...rest}
    device={line}
    title={line.deviceName}
    label={deviceTags(line)}
    rows={quantityRows(line)}
  />
);
