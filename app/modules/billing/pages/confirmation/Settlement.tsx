import { EmptyView } from '@/modules/component/display/EmptyView';
import { type RecordSection, RecordSections } from '@/modules/component/screen/RecordSections';
import type { OpenBill } from '../Bill';
import { yuan } from '../yuan';

const settled = ({ status, settleRecordDetails = [] }: OpenBill): RecordSection[] =>
  (status === 'SETTLE_COMPLETED' ? settleRecordDetails : []).map(record => ({
    title: record.settleType === 'SUBLET_BILL' ? '租赁计费账单结算' : '服务费账单结算',
    rows: [
      { name: '已结算金额', value: yuan(record.settleAmount) },
      { name: '结算流水编号', value: record.settleSeqNo },
      { name: '结算时间', value: record.settleSuccessTime },
      { name: '说明', value: record.remark },
    ],
  }));

/** What a merchant gets for the month, and has got. */
export function Settlement({ bill }: { bill: OpenBill }) {
  const records = settled(bill);
  const open = {
    title: '账单信息',
    rows: [
      { name: '本期待收款总额', value: yuan(bill.summary?.amount2Paid) },
      { name: '本期待结算服务费', value: yuan(bill.amountSettleable) },
      { name: '账单确认时间', value: bill.confirmTime },
    ],
  };
  return (
    <RecordSections sections={[open, ...records]}>
      {records.length === 0 && <EmptyView tip="暂无结算信息" />}
    </RecordSections>
  );
}
