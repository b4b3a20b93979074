import { api } from '@/api/api';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { OwnerCorner } from '@/kit/InfoCard/OwnerCorner';
import { isJointVenture } from '@/modules/component/opportunity/cooperationMode';
import { ListScreen } from '@/kit/screen/ListScreen';
import { approvalColor, isPendingLegalApproval, type LegalApprovalRecord } from './LegalApprovalRecord';

declare module '@/services/screens' {
  interface Screens {
    BusinessApproval: undefined;
  }
}

/** Lists the opportunities whose terms need a lawyer's approval, or have been decided on. */
export const BusinessApproval = () => (
  <ListScreen
    title="商机审批(法务)"
    load={api.businessApproval.list}
    search={{ key: 'code', placeholder: '搜索商机编码', pause: 500 }}
    card={approval => <BusinessApprovalCard approval={approval} />}
  />
);

function BusinessApprovalCard({ approval }: { approval: LegalApprovalRecord }) {
  const open = () => $navigate('BusinessApprovalDetail', { id: approval.id });
  return (
    <InfoCard
      onPress={open}
      header={{
        image: 'bussiness_approval_icon',
        title: approval.customerName,
        titleNumberOfLines: 2,
        titleRightView: <OwnerCorner owner={approval.salesBdName} />,
        subTitle: approval.code,
        label: [
          { name: approval.legalApprovalStatusDesc, color: approvalColor(approval) },
          isJointVenture(approval.cooperationMode) && { name: '联营商机', color: 'red' },
        ],
      }}
      content={[
        { name: '预计进场时间', value: approval.entryDate },
        { name: '施工地点', value: approval.districtName },
      ]}
      footer={isPendingLegalApproval(approval) ? [{ title: '法务审批', onPress: open }] : undefined}
    />
  );
}
