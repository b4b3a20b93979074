import type { StyleProp, ViewStyle } from 'react-native';
import type { InfoCardHeader } from '@/kit/InfoCard/CardHeader';
import { type ContractDeviceLine, parameterTags, rentRows } from './contractDevice';
import { DeviceSheet } from '../device/DeviceSheet';

interface ContractDeviceCardProps extends Pick<InfoCardHeader, 'rightIcon' | 'rightOnPress'> {
  dataSource?: ContractDeviceLine;
  style?: StyleProp<ViewStyle>;
}

/** A device of a contract, with its parameters and its rent. */
export const ContractDeviceCard = ({ dataSource: line = {}, ...rest }: ContractDeviceCardProps) => (
  <DeviceSheet
    {...rest}
    device={line}
    title={line.deviceCategoryName}
    label={parameterTags(line)}
    rows={rentRows(line)}
  />
);
