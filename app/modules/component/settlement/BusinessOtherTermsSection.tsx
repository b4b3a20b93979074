import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { EmptyView } from '@/kit/display/EmptyView';
import { SettlementTermsCard, type SettlementTermsCardProps } from './SettlementTermsCard';

/** The terms of an opportunity or order apart from devices, costs and their valuation. */
export const BusinessOtherTermsSection = ({
  dataSource = {},
  ...wording
}: Omit<SettlementTermsCardProps, 'settlementInvoiceTerms'>) => (
  <VyScroll contentContainerStyle={styles.content}>
    {dataSource.settlementInvoiceTerms?.settlementPaymentType ? (
      <SettlementTermsCard
        settlementInvoiceTerms={dataSource.settlementInvoiceTerms}
        dataSource={dataSource}
        {...wording}
      />
    ) : (
      <EmptyView tip="尚未约定付款方式" />
    )}
  </VyScroll>
);

const styles = StyleSheet.create({ content: { paddingHorizontal: px2dp(8), paddingBottom: px2dp(20) } });
