import { StyleSheet, View } from 'react-native';
import { ColorTag } from '@/kit/display/ColorTag';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

declare module '@/api/Calls' {
  interface Calls {
    'common.serviceDeviceFeeList': (query: { serviceDeviceId: string; bizType: string }) => ServiceFeeSheet[];
  }
}

interface FeeItem {
  additionTypeDesc?: string;
  partsName?: string;
  num?: number;
  feeTypeDesc?: string;
  feeStatusDesc?: string;
  amount?: number;
  remark?: string;
}

/** A fee sheet: the fees that are charged for a machine in addition to its rent. */
export interface ServiceFeeSheet {
  id?: string;
  code?: string;
  status?: string;
  statusDesc?: string;
  createTime?: string;
  feeItemList: FeeItem[];
}

const nameOf = ({ additionTypeDesc, partsName, num = 0 }: FeeItem) =>
  (additionTypeDesc || partsName || '-') + (num > 0 ? ` x${num}` : '');

export const ServiceFeeSheetCard = ({ feeSheet }: { feeSheet: ServiceFeeSheet }) => (
  <InfoCard
    showAvatar={false}
    header={{
      title: '费用单ID',
      titleStyle: styles.label,
      subViewRender: <VyText style={styles.code}>{feeSheet.code || '-'}</VyText>,
      status: { name: feeSheet.statusDesc, color: feeSheet.status === 'WAIT_CONFIRM' ? 'red' : 'green' },
      subTitle: feeSheet.createTime && `${feeSheet.createTime}创建`,
    }}
    customContent={() =>
      feeSheet.feeItemList?.map((item, index) => (
        <View key={index} style={styles.item}>
          <View style={styles.line}>
            <VyText style={styles.name}>{nameOf(item)}</VyText>
            <ColorTag hollow color="blue" title={item.feeTypeDesc || '-'} style={styles.kind} />
            <VyText style={styles.state}>{item.feeStatusDesc || '-'}</VyText>
            <VyText style={styles.amount}>{item.amount ?? 0}元</VyText>
          </View>
          {!!item.remark && <VyText style={styles.remark}>{item.remark}</VyText>}
        </View>
      ))
    }
  />
);

const styles = StyleSheet.create({
  label: { color: color.text_tertiary, fontSize: FontSize.fs_12, fontWeight: 'normal' },
  code: { fontSize: FontSize.fs_16, fontWeight: 'bold' },
  item: {
    marginHorizontal: px2dp(12),
    padding: px2dp(8),
    gap: px2dp(4),
    borderRadius: px2dp(5),
    backgroundColor: '#F8F9FA',
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: px2dp(6) },
  name: { fontWeight: 'bold' },
  kind: { marginRight: 0, marginBottom: 0 },
  state: { color: color.red, fontSize: FontSize.fs_12 },
  amount: { marginLeft: 'auto', fontWeight: 'bold' },
  remark: { color: color.text_tertiary, fontSize: FontSize.fs_12 },
});
