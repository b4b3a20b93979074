import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { SettlementInvoiceTerms, TermsSide } from './SettlementInvoiceTerms';
import { type SettledRecord, settlementRows, specialAgreement } from './settlementRows';

export interface SettlementTermsCardProps {
  settlementInvoiceTerms?: SettlementInvoiceTerms | null;
  /** The record that the terms are part of. */
  dataSource?: SettledRecord;
  type?: TermsSide;
  /** `need`: an enterprise takes over the order that its employee has signed. */
  transferEnterpriseOrderData?: { need?: boolean };
}

/** How an order is paid and invoiced. Without a payment type, nothing has been agreed yet. */
export function SettlementTermsCard({
  settlementInvoiceTerms: terms,
  dataSource = {},
  type = 'customerBusiness',
  transferEnterpriseOrderData,
}: SettlementTermsCardProps) {
  if (!terms?.settlementPaymentType) return null;
  const special = specialAgreement(dataSource, transferEnterpriseOrderData?.need);
  return (
    <>
      <InfoCard horizontalLayout labelWidth="30%" content={settlementRows(terms, type)} style={styles.card} />
      <InfoCard
        horizontalLayout
        labelWidth="30%"
        content={[{ name: '其他特殊约定', value: special }]}
        style={styles.card}
      />
    </>
  );
}

const styles = StyleSheet.create({ card: { marginTop: px2dp(8) } });
