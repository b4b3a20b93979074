import { StyleSheet, View } from 'react-native';
import type { WidgetProps } from '@/form/fields';
import { tagColors } from '@/kit/display/tagColors';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { approvalColor, type LegalApprovalRecord, type LegalApprovalSublet } from './LegalApprovalRecord';

interface SideHeadProps {
  /** 客户 or 商户 */
  side: string;
  name?: string;
  code?: string;
  bd?: string;
  phone?: string;
  open: () => void;
}

const SideHead = ({ side, name, code, bd, phone, open }: SideHeadProps) => (
  <InfoCard
    style={styles.card}
    avatarStyle={styles.avatar}
    header={{
      title: name,
      titleNumberOfLines: 3,
      avatarRender: () => side,
      subTitle: code,
      titleRightView: (
        <VyTouch accessibilityRole="link" style={styles.more} onPress={open}>
          <VyText selectable={false} style={styles.moreText}>
            {'查看详情 >'}
          </VyText>
        </VyTouch>
      ),
    }}
    content={[
      { name: `${side}BD`, value: bd },
      { name: '联系电话', value: phone, type: 'phone' },
    ]}
  />
);

/** Shows the state of the approval, and the customer with their BD. */
export function ApprovalHead({ value: approval }: WidgetProps<LegalApprovalRecord>) {
  if (!approval) return null;
  const { color: text, backgroundColor } = tagColors(approvalColor(approval), {});
  const opinion =
    approval.legalApprovalStatus === 'APPROVAL_FAILED' &&
    approval.approvalOpinion &&
    `, 审批意见：${approval.approvalOpinion}`;
  return (
    <View style={styles.head}>
      <VyText style={[styles.band, { color: text, backgroundColor }]}>
        {approval.legalApprovalStatusDesc}
        {opinion}
      </VyText>
      <SideHead
        side="客户"
        name={approval.customerName}
        code={approval.code}
        bd={approval.salesBdName}
        phone={approval.salesBdPhone}
        open={() => $navigate('BusinessDetail', { id: approval.id })}
      />
    </View>
  );
}

/** Shows a merchant that supplies a part of the opportunity, with their BD. */
export function MerchantHead({ value: part }: WidgetProps<LegalApprovalSublet>) {
  if (!part) return null;
  return (
    <SideHead
      side="商户"
      name={part.tenantName}
      code={part.code}
      bd={part.merchantsBdName}
      phone={part.merchantsBdPhone}
      open={() => $navigate('BusinessDetail', { id: part.id, type: 'sublet' })}
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: px2dp(8) },
  band: { padding: px2dp(10), borderRadius: px2dp(4) },
  card: { marginBottom: px2dp(8) },
  avatar: { backgroundColor: '#D92500' },
  more: { marginLeft: px2dp(8) },
  moreText: { color: color.text_tertiary },
});
