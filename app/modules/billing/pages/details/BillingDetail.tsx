import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BillBottomHint } from '@/app-components/BillBottomHint';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { lastKnown } from '@/kit/screen/lastKnown';
import type { PageTab } from '@/kit/screen/PageTabs';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useParams } from '@/kit/screen/useParams';
import { useShareModel } from '@/kit/share/ViewShareModelProvider';
import { BusinessWebView } from '@/kit/webPages/BusinessWebView';
import { pagePath } from '@/services/webPages/pageAddress';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VyText } from '@/VyComponent/base/VyText';
import type { OpenBill } from '../Bill';
import { partiesOf } from '../BillParties';
import { type BillSide, billSides, isCustomerBill } from '../billSides';
import { billHasStatus, billTag, isConfirmed } from '../billState';
import { hasServiceFee } from '../confirmation/showConfirmation';
import { amountDue, mayPay, useCheckout } from '../payment/payBill';
import { RedAmount } from '../RedAmount';
import { billActions } from './billActions';
import { BillHeader } from './BillHeader';
import { billNotice } from './billNotice';
import { billSummary } from './billSummary';
import { loadBill, loadBillDay } from './loadBill';
import { OtherBill } from './OtherBill';
import { ServiceFee } from './ServiceFee';

declare module '@/services/screens' {
  interface Screens {
    BillingDetail: { id: string; type?: BillSide };
  }
}

const hasPayments = billHasStatus('PAY_SUCCESS', 'PAY_PART_SUCCESS');

const tabsOf = (bill: OpenBill, side: BillSide): PageTab[] => [
  {
    name: '账单汇总',
    page: (
      <RecordSections labelWidth="144px" sections={billSummary(bill, side)}>
        <BillBottomHint />
      </RecordSections>
    ),
  },
  {
    name: '本期费用',
    page: <BusinessWebView uri={pagePath`/bill/${billSides[side].party}/${bill.id}`} />,
  },
];

/** Shows a bill and its next steps. If the service fee has a bill of its own, the user can switch between the two. */
export function BillingDetail() {
  const { type } = useParams<'BillingDetail'>();
  const side = type === 'BillingMerchant' ? type : 'BillingCustomer';
  const share = useShareModel();
  useCheckout();
  const [loadDay] = useState(() => lastKnown(loadBillDay, undefined));
  /** The id of the bill that the user has switched to its service fee. */
  const [turned, setTurned] = useState<string>();
  const showsFee = ({ id }: OpenBill) => id === turned;

  const header = (bill: OpenBill) => {
    if (showsFee(bill)) return <OtherBill name="租赁计费账单" onPress={() => setTurned(undefined)} />;
    return (
      <BillHeader
        {...partiesOf(bill, side)}
        status={billTag(bill, side)}
        banner={hasServiceFee(bill, side) && 'r_bill_tit'}
        isIntermediary={isIntermediateMode(bill.cooperationMode)}
        notice={billNotice(bill, side)}
      >
        {isCustomerBill(side) && hasPayments(bill) && <Paid bill={bill} />}
      </BillHeader>
    );
  };

  return (
    <DetailScreen
      title="账单详情"
      load={id => loadBill(side, id, loadDay)}
      swipeEnabled={false}
      actions={bill => billActions(bill, side, share)}
      header={header}
      tabs={bill => (showsFee(bill) ? undefined : tabsOf(bill, side))}
      footer={bill => (
        <>
          {hasServiceFee(bill, side) && !showsFee(bill) && (
            <>
              <OtherBill name="服务费账单" onPress={() => setTurned(bill.id)} />
              {/* Unconfirmed bills have no bottom bar, so the home indicator needs space here. */}
              {!isConfirmed(bill.status) && <VyHomeIndicatorPlaceholder />}
            </>
          )}
          {mayPay(bill, side) && !isIntermediateMode(bill.cooperationMode) && (
            <View style={styles.due}>
              <RedAmount name="待支付金额" amount={amountDue(bill) || 0} />
            </View>
          )}
        </>
      )}
    >
      {bill => showsFee(bill) && <ServiceFee billId={bill.commissionBillId} />}
    </DetailScreen>
  );
}

const Paid = ({ bill: { id, summary } }: { bill: OpenBill }) => (
  <View style={styles.paid}>
    <RedAmount name="已支付金额" amount={summary?.custAmountPaid || 0} />
    <VyText
      accessibilityRole="link"
      selectable={false}
      style={styles.link}
      onPress={() => $navigate('CustomWebView', { uri: pagePath`/bill/payment-info/customer/${id}` })}
    >
      点击查看 {'>'}
    </VyText>
  </View>
);

const styles = StyleSheet.create({
  due: { paddingHorizontal: px2dp(15), paddingTop: px2dp(8), backgroundColor: color.white },
  paid: { flexDirection: 'row', alignItems: 'center', gap: px2dp(12), paddingHorizontal: px2dp(12) },
  link: { color: color.pdf_blue },
});
