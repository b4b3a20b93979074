import { StyleSheet, View } from 'react-native';
import { BillBottomHint } from '@/app-components/BillBottomHint';
import { Table } from '@/app-components/Table';
import { api } from '@/api/api';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import { LabelValueText } from '@/kit/display/LabelValueText';
import { LoadState } from '@/kit/screen/LoadState';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useRequest } from '@/kit/screen/useRequest';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { billTag } from '../billState';
import { BillHeader } from './BillHeader';
import { serviceFeeSections } from './commissionBill';

interface ServiceFeeProps {
  /** The id of the bill for the service fee. */
  billId?: string;
}

const NOTICE = '居间模式，平台方将向出租方收取服务费，随租赁账单一同推送出租方确认';

const devices = [
  { title: '设备', render: 'deviceName' },
  { title: '应结算服务费', render: 'amountSettleable', align: 'right' },
] as const;

const others = [
  { title: '工程名', render: 'projectName' },
  { title: '物流装卸费总额', render: 'totalHandlingCost', align: 'right' },
  { title: '应结算服务费', render: 'totalCost', align: 'right' },
] as const;

/** Shows the bill for the service fee, which a merchant pays for being matched with a customer. */
export function ServiceFee({ billId }: ServiceFeeProps) {
  const request = useRequest(() => api.billing.billCommissionDetail({ billId }), {
    refreshOnWindowFocus: true,
  });
  const bill = request.data;
  if (!bill) return <LoadState request={request} />;

  const isIntermediary = isIntermediateMode(bill.cooperationMode);
  const { orderAmounts = [], otherCosts = [] } = bill;
  return (
    <View style={styles.page}>
      <BillHeader
        banner="s_bill_tit"
        isIntermediary
        parties={[
          ['平台', bill.platformName],
          ['出租', bill.tenantName],
        ]}
        billCode={bill.billCode}
        status={billTag(bill, 'BillingMerchant')}
        notice={isIntermediary ? NOTICE : undefined}
      />
      <RecordSections sections={serviceFeeSections(bill, billId)}>
        {orderAmounts.map(({ projectName, orderCode, serviceDeviceAmounts = [] }, index) => (
          <View key={index} style={styles.card}>
            <VyText style={styles.title}>{projectName || '-'}</VyText>
            <LabelValueText title="订单编号" colon="：" content={orderCode} />
            <Table
              columns={devices}
              data={serviceDeviceAmounts.map(({ deviceName, amountSettleable }) => ({
                deviceName: deviceName || '-',
                amountSettleable: amountSettleable ?? '-',
              }))}
            />
            {serviceDeviceAmounts.length === 0 && <VyText style={styles.none}>暂无数据</VyText>}
          </View>
        ))}
        {otherCosts.length > 0 && (
          <View style={styles.card}>
            <VyText style={styles.title}>其他费用</VyText>
            <Table
              columns={others}
              data={otherCosts.map(({ projectName, totalHandlingCost, totalCost }) => ({
                projectName: projectName || '-',
                totalHandlingCost: totalHandlingCost || '0',
                totalCost: totalCost || '0',
              }))}
            />
          </View>
        )}
        <BillBottomHint />
      </RecordSections>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: {
    marginTop: px2dp(8),
    marginHorizontal: px2dp(8),
    padding: px2dp(12),
    gap: px2dp(4),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  title: { fontSize: FontSize.fs_16, fontWeight: 'bold' },
  none: { textAlign: 'center', color: color.text_tertiary },
});
