import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { SettlementTermsCard, type SettlementTermsCardProps } from './SettlementTermsCard';

/** The terms of an opportunity or order beside devices, costs and their valuation. */
export const BusinessOtherTermsSection = ({
  dataSource = {},
  ...wording
}: Omit<SettlementTermsCardProps, 'settlementInvoiceTerms'>) => (
  <VyScroll contentContainerStyle={styles.content}>
    <SettlementTermsCard
      settlementInvoiceTerms={dataSource.settlementInvoiceTerms}
      dataSource={dataSource}
      {...wording}
    />
  </VyScroll>
);

const styles = StyleSheet.create({ content: { paddingHorizontal: px2dp(8), paddingBottom: px2dp(20) } });
