import { StyleSheet } from 'react-native';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { underTitle } from '@/kit/InfoCard/CardHeader';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { DeviceModelRow } from './DeviceModel';

/** A device model in the list, with its merchant. */
export const DeviceModelCard = ({ device }: { device: DeviceModelRow }) => (
  <InfoCard
    footerLine
    onPress={() => $navigate('DeviceDetails', { id: device.id, tenantId: device.tenantId })}
    header={{
      image: 'device_default_icon',
      title: device.deviceCategory,
      titleNumberOfLines: 2,
      titleRightView: (
        <VyText selectable={false} style={styles.time}>
          {device.updateTime}
        </VyText>
      ),
      label: device.params,
      labelColor: 'brown',
      hollow: true,
    }}
    content={[
      { name: '总台量', value: device.totalCount },
      { name: '所在地', value: device.cityArea },
      { name: '商户名称', value: device.tenantName },
      { name: '商户BD', value: device.merchantsBdName },
    ]}
    contentStyle={underTitle}
  />
);

const styles = StyleSheet.create({ time: { color: color.text_tertiary, fontSize: FontSize.fs_12 } });
