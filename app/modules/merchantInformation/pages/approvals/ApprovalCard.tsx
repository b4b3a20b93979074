import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { color } from '@/VyComponent/base/theme';
import type { CustomerInfoApproval } from './CustomerInfoApproval';

const STATUS_COLORS: Record<string, string | undefined> = { REJECTED: 'red', APPROVED: 'orange' };

const enterpriseAvatar = { backgroundColor: color.label_orange_p };

/** One submission of customer documents, as a row of the list. */
export const ApprovalCard = ({ approval }: { approval: CustomerInfoApproval }) => (
  <InfoCard
    horizontalLayout
    footerLine
    avatarStyle={approval.type === 'ENTERPRISE_INFO' && enterpriseAvatar}
    onPress={() => $navigate('ApproveDetails', { item: approval })}
    header={{
      title: approval.customerName,
      titleNumberOfLines: 2,
      label: [{ name: approval.statusDesc, color: STATUS_COLORS[approval.status ?? ''] ?? 'blue' }],
    }}
    content={[
      { name: '客户BD', value: approval.salesBdName },
      { name: '提交时间', value: approval.createTime },
      { name: '审核人', value: approval.approver },
      { name: '审核时间', value: approval.approveTime },
    ]}
  />
);
