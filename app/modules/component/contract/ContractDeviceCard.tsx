import type { StyleProp, ViewStyle } from 'react-native';
import type { InfoCardHeader } from '@/kit/InfoCard/CardHeader';
import { DeviceTermsCard } from '../device/DeviceTermsCard';
import { type ContractDeviceLine, parameterTags, rentRows } from './contractDevice';

interface ContractDeviceCardProps extends Pick<InfoCardHeader, 'rightIcon' | 'rightOnPress'> {
  dataSource?: ContractDeviceLine;
  style?: StyleProp<ViewStyle>;
}

/** A device of a contract, with its parameters and its rent. */
export const ContractDeviceCard = ({ dataSource: line = {}, ...rest }: ContractDeviceCardProps) => (
  <DeviceTermsCard
    {...rest}
    device={line}
    title={line.deviceCategoryName}
    label={parameterTags(line)}
    rows={rentRows(line)}
  />
);
