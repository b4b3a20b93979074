import { StyleSheet, View } from 'react-native';
import { InfoCard } from '@/modules/component/InfoCard/InfoCard';
import { isEnterprise } from '@/modules/component/party/partyCodes';
import { menuOf } from '@/modules/component/screen/Action';
import type { RowPlace } from '@/modules/component/screen/RecordList';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { rowActions } from './customerActions';
import { customerListTags, customerPlace, type CustomerRow } from './customerRecord';

interface CustomerCardProps extends RowPlace<CustomerRow> {
  customer: CustomerRow;
}

/** A customer in the list. */
export function CustomerCard({ customer, index, list }: CustomerCardProps) {
  const { id, contractSignerName, contractSignerPhone, nature, enterpriseName } = customer;
  return (
    <InfoCard
      showAvatar={false}
      onPress={() => $navigate('CustomerDetails', { id, index, flatListRef: list })}
      header={{
        title: contractSignerName,
        titleStyle: styles.name,
        titleRightView: !!contractSignerName && <Phone number={contractSignerPhone} />,
        subTitle: [isEnterprise(nature) && enterpriseName, customerPlace(customer)]
          .filter(Boolean)
          .join('\n'),
        subTitleNumberOfLines: 3,
        label: customerListTags(customer),
        options: menuOf(rowActions(list), customer),
      }}
    />
  );
}

const Phone = ({ number }: { number?: string }) => (
  <View style={styles.phone}>
    <VyText selectable={false} style={styles.number}>
      {number}
    </VyText>
    <VyImageView name="form_icon_phone" style={styles.icon} />
  </View>
);

const styles = StyleSheet.create({
  name: { flexGrow: 0, flexBasis: 'auto' },
  phone: { flex: 1, marginLeft: px2dp(8), flexDirection: 'row', alignItems: 'center', gap: px2dp(4) },
  number: { color: color.text_tip_blue, fontSize: FontSize.fs_14 },
  icon: { width: px2dp(14), height: px2dp(14) },
});
