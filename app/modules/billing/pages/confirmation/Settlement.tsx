import { StyleSheet } from 'react-native';
import { EmptyView } from '@/kit/display/EmptyView';
import { SectionTitle } from '@/kit/display/SectionTitle';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { RecordSections } from '@/kit/screen/RecordSections';
import { px2dp } from '@/VyComponent/base/metrics';
import type { OpenBill } from '../Bill';
import { yuan } from '../yuan';

/** Shows what the merchant gets for the month, and what has been settled already. */
export function Settlement({ bill }: { bill: OpenBill }) {
  const { status, summary, settleRecordDetails = [] } = bill;
  const settled = status === 'SETTLE_COMPLETED' ? settleRecordDetails : [];
  const open = {
    title: '账单信息',
    rows: [
      { name: '本期待收款总额', value: yuan(summary?.amount2Paid) },
      { name: '本期待结算服务费', value: yuan(bill.amountSettleable) },
      { name: '账单确认时间', value: bill.confirmTime },
    ],
  };
  return (
    <RecordSections sections={[open]}>
      <SectionTitle title="结算信息" />
      {settled.map((record, index) => (
        <InfoCard
          key={index}
          horizontalLayout
          labelWidth="120px"
          linearTitle={record.settleType === 'SUBLET_BILL' ? '租赁计费账单结算' : '服务费账单结算'}
          content={[
            { name: '已结算金额', value: yuan(record.settleAmount) },
            { name: '结算流水编号', value: record.settleSeqNo },
            { name: '结算时间', value: record.settleSuccessTime },
            { name: '说明', value: record.remark },
          ]}
          style={styles.card}
        />
      ))}
      {settled.length === 0 && <EmptyView tip="暂无结算信息" />}
    </RecordSections>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: px2dp(8), marginBottom: px2dp(10) } });
