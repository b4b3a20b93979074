import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { TagRow } from '@/kit/display/TagRow';
import {
  type ContractListItem,
  contractDate,
  contractPlace,
  type ContractSide,
  contractSides,
  contractTags,
  contractTitle,
  hasFailed,
} from './contract';
import { FailureCause } from './FailureCause';

interface ContractCardProps {
  item: ContractListItem;
  style?: StyleProp<ViewStyle>;
}

const cardOf = (side: ContractSide) =>
  function ContractCard({ item, style }: ContractCardProps) {
    const { id, failureCause } = item;
    const { bdTitle, bdName } = side.party;
    const open = () => $navigate(side.screen, { id, type: side.type, failureCause });
    return (
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        onPress={open}
        style={[styles.card, style]}
      >
        <View style={styles.head}>
          <VyText selectable={false} style={styles.title}>
            {contractTitle(item, side)}
          </VyText>
          <VyText selectable={false} style={styles.grey}>
            {contractPlace(item)}
          </VyText>
          <TagRow tags={contractTags(item, side)} />
          {hasFailed(item) && <FailureCause cause={failureCause} style={styles.failure} />}
        </View>
        <View style={styles.foot}>
          <VyText selectable={false} style={[styles.grey, styles.bd]}>
            {`${bdTitle}：${item[bdName] || '-'}`}
          </VyText>
          <VyText selectable={false} style={[styles.grey, styles.date]}>
            {contractDate(item)
              .map(text => text || '-')
              .join('')}
          </VyText>
        </View>
      </TouchableOpacity>
    );
  };

export const CustomerContractCard = cardOf(contractSides.customer);
export const MerchantContractCard = cardOf(contractSides.merchant);

const styles = StyleSheet.create({
  card: { borderRadius: px2dp(8), backgroundColor: color.white },
  head: {
    paddingTop: px2dp(16),
    paddingHorizontal: px2dp(16),
    paddingBottom: px2dp(12),
    borderBottomWidth: 1,
    borderBottomColor: color.line_tertiary,
  },
  title: { marginBottom: px2dp(4), fontSize: FontSize.fs_16, fontWeight: 'bold' },
  grey: { color: color.text_secondary },
  failure: { marginTop: px2dp(12) },
  foot: {
    paddingHorizontal: px2dp(16),
    paddingVertical: px2dp(10),
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: px2dp(12),
  },
  // A long name wraps, the date doesn't.
  bd: { flexShrink: 1 },
  date: { flexShrink: 0 },
});
