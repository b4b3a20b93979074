import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { DEFAULT_PAYEE } from '@/config/settings';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import { BottomActionBar } from '@/kit/screen/BottomActionBar';
import { LoadState } from '@/kit/screen/LoadState';
import { RecordSections } from '@/kit/screen/RecordSections';
import { remountOnNewParams } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import { DeviceClipBoard } from '@/services/phone/DeviceClipBoard';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { billSides } from '../billSides';
import { periodOf } from '../periodOf';
import { amountDue } from './payBill';
import { payeeRows, transferText } from './payee';

declare module '@/services/screens' {
  interface Screens {
    PayInfo: { billId: string; type: 'customer' };
  }
}

/** Loads a bill and the payee's account. Fails if either is missing, as the money might go to the wrong company. */
async function loadTransfer(billId: string) {
  const bill = await billSides.BillingCustomer.details({ billId });
  const payee = isIntermediateMode(bill.cooperationMode)
    ? DEFAULT_PAYEE
    : await api.billing.billSubjectDetail({ subjectId: bill.signCompanyId });
  if (!payee) throw new Error('加载失败');
  return { bill, payee };
}

/** Shows the amount and the bank account with which a customer pays a bill by transfer. */
export const PayInfo = remountOnNewParams(function PayInfo() {
  const { billId = '' } = useParams<'PayInfo'>();
  const request = useRequest(() => loadTransfer(billId), { refreshOnWindowFocus: true });
  if (!request.data) {
    return (
      <View style={styles.screen}>
        <VyTitleBar title="账单支付" />
        <LoadState request={request} />
      </View>
    );
  }

  const { bill, payee } = request.data;
  return (
    <View style={styles.screen}>
      <VyTitleBar title="账单支付" />
      <View style={styles.amount}>
        <VyText style={styles.title}>待支付</VyText>
        <VyText style={styles.yuan}>
          ¥<VyText style={styles.figures}>{amountDue(bill) ?? '-'}</VyText>
        </VyText>
      </View>
      <RecordSections
        sections={[
          {
            rows: [
              { name: '承租方', value: bill.partyName },
              { name: '出租方', value: bill.signCompanyName },
              { name: '账单编号', value: bill.billCode },
              { name: '承租方签约人', value: bill.signUserName },
              { name: '账单周期', value: periodOf(bill) },
              { name: '确认时间', value: bill.confirmTime },
            ],
          },
          { title: '银行信息', rows: payeeRows(payee, isIntermediateMode(bill.cooperationMode)) },
        ]}
      />
      {!!payee.bankAccount && (
        <BottomActionBar title="复制打款信息" onPress={() => DeviceClipBoard.set(transferText(payee))} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  amount: {
    alignItems: 'center',
    gap: px2dp(4),
    margin: px2dp(8),
    marginBottom: 0,
    paddingVertical: px2dp(12),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  title: { fontSize: FontSize.fs_16 },
  yuan: { color: '#D92500', fontSize: px2dp(18), fontWeight: 'bold' },
  figures: { color: '#D92500', fontSize: px2dp(24), fontWeight: 'bold' },
});
