import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';
import { EmptyView } from '@/kit/display/EmptyView';
import { DeviceCard } from './DeviceCard';
import { type LeaseDeviceLine, totalOf } from './deviceLine';

/** The devices of an opportunity or order. */
export const BusinessDeviceSection = ({ dataSource }: { dataSource?: readonly LeaseDeviceLine[] | null }) => (
  <VyScroll contentContainerStyle={styles.content}>
    {dataSource?.length ? (
      <>
        <View style={styles.head}>
          <VyText>
            设备总台量：<VyText style={styles.total}>{totalOf(dataSource)}</VyText>
          </VyText>
        </View>
        {dataSource.map((line, index) => (
          <DeviceCard key={index} dataSource={line} style={styles.card} />
        ))}
      </>
    ) : (
      <EmptyView tip="暂无数据" style={styles.empty} />
    )}
  </VyScroll>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: px2dp(8), paddingBottom: px2dp(8) },
  head: {
    marginTop: px2dp(8),
    padding: px2dp(12),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  total: { color: color.red, fontWeight: 'bold' },
  card: { marginTop: px2dp(8) },
  empty: { marginTop: px2dp(20) },
});
