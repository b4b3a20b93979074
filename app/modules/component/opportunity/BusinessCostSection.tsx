import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { CostCard } from './CostCard';
import type { CostItem } from './costs';

/** The costs of an opportunity or order, and who bears them. */
export const BusinessCostSection = ({ dataSource }: { dataSource?: readonly CostItem[] | null }) => (
  <VyScroll contentContainerStyle={styles.content}>
    <CostCard dataSource={dataSource ?? []} />
  </VyScroll>
);

const styles = StyleSheet.create({ content: { paddingHorizontal: px2dp(8), paddingBottom: px2dp(8) } });
