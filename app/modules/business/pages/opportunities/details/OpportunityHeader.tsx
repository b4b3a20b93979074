import { StyleSheet, View } from 'react-native';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import { CornerRibbon } from '@/kit/display/CornerRibbon';
import { LabelValueText } from '@/kit/display/LabelValueText';
import { TipBar } from '@/kit/display/TipBar';
import { WarningBar } from '@/kit/display/WarningBar';
import { totalOf } from '@/modules/component/device/deviceLine';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import {
  isAddMachine,
  opportunityColor,
  type OpportunitySide,
  opportunityTags,
} from '@/modules/component/opportunity/opportunity';
import { px2dp } from '@/VyComponent/base/metrics';
import { modeTip } from './modeTip';

interface OpportunityHeaderProps {
  record: BusinessOpportunity;
  side: OpportunitySide;
}

/** Shows the customer or merchant, the state of the opportunity, and who signs contracts with whom. */
export const OpportunityHeader = ({ record, side }: OpportunityHeaderProps) => (
  <View>
    {isAddMachine(record.businessType) && (
      <WarningBar mild>
        当前商机为加机商机，审批通过后无需创建订单，可直接从关联原商机、订单中执行后续流程
      </WarningBar>
    )}
    <CornerRibbon
      imgName={isIntermediateMode(record.cooperationMode) ? 'rectangle_yellow_full' : 'rectangle_blue_full'}
    />
    <InfoCard
      showAvatar={false}
      horizontalLayout
      footerLine
      header={{
        title: side === 'sublet' ? record.tenantName : record.customerName,
        titleNumberOfLines: 3,
        status: { name: record.statusName, color: opportunityColor(record) },
        label: opportunityTags(record),
        labelColor: opportunityColor(record),
      }}
      content={[
        { name: '商机编码', value: record.businessInfoCode },
        { name: '预计进场时间', value: record.entryDate },
        { name: '设备总台量', value: totalOf(record.devices ?? []) },
      ]}
      renderItem={({ name, value }) => <LabelValueText title={name} content={value} />}
      customContent={() =>
        record.showCooperationMode !== false && <TipBar text={modeTip(record, side)} style={styles.tip} />
      }
    />
  </View>
);

const styles = StyleSheet.create({ tip: { marginHorizontal: px2dp(12), borderRadius: px2dp(4) } });
