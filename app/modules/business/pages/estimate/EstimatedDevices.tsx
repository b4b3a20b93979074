import { StyleSheet, View } from 'react-native';
import { toList } from '@/api/normalizeReply';
import { EmptyView } from '@/kit/display/EmptyView';
import { SectionTitle } from '@/kit/display/SectionTitle';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import type { BusinessEstimateRecord, EstimatedDevice } from './BusinessEstimateRecord';

const SIDES = [
  {
    title: '客端租赁信息',
    side: '客端',
    deal: '租赁',
    image: 'device_default_icon',
    devicesOf: ({ customerDevices }: BusinessEstimateRecord) => customerDevices,
    nameOf: ({ deviceCategoryName }: EstimatedDevice) => deviceCategoryName,
  },
  {
    title: '商端转租信息',
    side: '商端',
    deal: '转租',
    image: undefined,
    devicesOf: ({ tenantDevices }: BusinessEstimateRecord) => tenantDevices,
    nameOf: ({ tenantName }: EstimatedDevice) => tenantName,
  },
] as const;

/** Lists the machines that the customer rents, then the merchants that supply them, with the prices of both. */
export const EstimatedDevices = ({ estimate }: { estimate: BusinessEstimateRecord }) => (
  <VyScroll contentContainerStyle={styles.page}>
    {SIDES.map(({ title, side, deal, image, devicesOf, nameOf }) => {
      const devices = toList<EstimatedDevice>(devicesOf(estimate));
      return (
        <View key={title}>
          <SectionTitle title={title} />
          {!devices.length && <EmptyView tip="暂无数据" style={styles.empty} />}
          {devices.map((device, index) => (
            <InfoCard
              key={index}
              horizontalLayout
              footerLine={index < devices.length - 1}
              showAvatar={!!image}
              header={{
                image,
                title: nameOf(device),
                label: [`${deal}台量：${device.num ?? '-'}台`],
                labelColor: 'red',
              }}
              content={[
                { name: `${side}不含税单价`, value: device.unitPrice || undefined },
                { name: '税率', value: device.taxRate, unit: '%' },
                { name: '含税单价', value: device.taxUnitPrice },
              ]}
            />
          ))}
        </View>
      );
    })}
  </VyScroll>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: px2dp(8), paddingBottom: px2dp(20) },
  empty: { backgroundColor: color.white },
});
