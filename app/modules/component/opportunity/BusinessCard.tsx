import { StyleSheet, View } from 'react-native';
import { formatCity } from '@/services/formats';
import { px2dp } from '@/VyComponent/base/metrics';
import { CornerRibbon } from '@/kit/display/CornerRibbon';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { LabelValueText } from '@/kit/display/LabelValueText';
import {
  type Opportunity,
  opportunityColor,
  opportunityRibbon,
  opportunityRows,
  type OpportunitySide,
  opportunityTags,
} from './opportunity';

interface BusinessCardProps {
  item?: Opportunity;
  type?: OpportunitySide;
  /** The field that is the card's title, instead of the customer's or merchant's name. */
  titleField?: 'projectName' | 'code';
}

/** A business opportunity in a list. */
export function BusinessCard({ item = {}, type = 'business', titleField }: BusinessCardProps) {
  const title = item[titleField ?? (type === 'sublet' ? 'tenantName' : 'customerName')];
  return (
    <View>
      <CornerRibbon imgName={opportunityRibbon(item)} />
      <InfoCard
        showAvatar={false}
        horizontalLayout
        showSolidLine
        showSolidLineStyle={styles.line}
        footerLine
        onPress={() => $navigate('BusinessDetail', { id: item.id!, type })}
        header={{
          title: title || '-',
          titleNumberOfLines: 2,
          status: { name: item.statusName, color: opportunityColor(item) },
          subTitle: type === 'sublet' ? `施工地点：${formatCity(item) || '-'}` : item.code,
          label: opportunityTags(item),
          labelColor: opportunityColor(item),
        }}
        content={opportunityRows(item, type)}
        renderItem={({ name, value }) => <LabelValueText title={name} content={value} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginHorizontal: px2dp(12) },
});
