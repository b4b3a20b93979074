import { StyleSheet, View } from 'react-native';
import { subtitleStyle } from '@/form/listStyles';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyGradients } from '@/VyComponent/base/VyGradients';
import { VyText } from '@/VyComponent/base/VyText';
import { dealRows, type BusinessEstimateRecord } from './BusinessEstimateRecord';

/** Shows the key figures of the estimate, and the customer. */
export function EstimateHead({ estimate }: { estimate: BusinessEstimateRecord }) {
  const { leasingDays } = estimate;
  const figures = [
    { name: '总毛利率', value: estimate.grossProfitRate, unit: '%' },
    { name: '利润(元)', value: estimate.profit },
    { name: '账期(天)', value: estimate.clientPaymentDays },
    { name: '运费减免比例', value: estimate.freightReductionRatio, unit: '%' },
  ];
  return (
    <>
      <VyGradients type="column" colors={GROUND} style={styles.ground}>
        <VyText style={styles.time}>{estimate.createTime}最后更新</VyText>
        <View style={styles.panel}>
          {figures.map(({ name, value, unit }) => (
            <View key={name} style={styles.figure}>
              <VyText style={subtitleStyle}>{name}</VyText>
              <VyText numberOfLines={1} style={styles.value}>
                {value as number}
                <VyText style={styles.unit}>{unit}</VyText>
              </VyText>
            </View>
          ))}
        </View>
      </VyGradients>
      <InfoCard
        footerLine
        foldedContent
        avatarStyle={styles.avatar}
        header={{
          title: estimate.customerName,
          titleNumberOfLines: 3,
          label: [!!leasingDays && `预计租赁时长${leasingDays}天`],
          labelColor: 'brown',
          hollow: true,
        }}
        content={dealRows(estimate)}
      />
    </>
  );
}

const GROUND = [color.primary, '#f1f3f5'] as const;

const styles = StyleSheet.create({
  ground: { padding: px2dp(8) },
  time: { marginBottom: px2dp(8), color: color.white, fontSize: FontSize.fs_12 },
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: px2dp(8),
    padding: px2dp(12),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  figure: { width: '50%' },
  value: { color: color.primary, fontSize: FontSize.fs_20, fontWeight: 'bold' },
  unit: { color: color.primary, fontSize: FontSize.fs_14, fontWeight: 'bold' },
  avatar: { backgroundColor: '#6699FF' },
});
