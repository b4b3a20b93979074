import { api } from '@/api/api';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import type { RecordSection } from '@/kit/screen/RecordSections';
import { customerOrderRow } from '@/modules/component/siteRecord/siteRows';
import type { CustomerSuspension } from '../Suspension';
import { customerSuspensionSide } from '../suspensionSides';
import { customerActions } from './customerActions';
import { SuspensionPage } from './SuspensionPage';
import { siteRows } from './suspensionRows';

declare module '@/services/screens' {
  interface Screens {
    CustomerApplySuspensionDetail: { id: string };
  }
}

const sections = (suspension: CustomerSuspension): RecordSection[] => {
  const { id, customerId, relatedTenantNum } = suspension;
  return [
    { rows: siteRows(suspension, '现场联系人', suspension.contactName, suspension.contactPhone) },
    {
      visible: !!relatedTenantNum,
      rows: [
        {
          name: '关联商户报停',
          value: `${relatedTenantNum}条`,
          onPress: () => $navigate('TenantApplySuspensionRelate', { id }),
        },
      ],
    },
    {
      rows: [
        {
          name: '客户编码',
          value: suspension.customerCode,
          onPress: () => $navigate('CustomerDetails', { id: customerId }),
        },
        customerOrderRow('客户租赁订单', suspension),
        { name: '客户大区', value: suspension.regionName },
        { name: '申请人', value: suspension.applicantName },
        { name: '申请时间', value: suspension.createTime },
      ],
    },
  ];
};

/** A customer's suspension, from the application to the signature. */
export const CustomerApplySuspensionDetail = () => (
  <DetailScreen
    title="客户报停详情"
    load={id => api.suspension.customerDetail({ id })}
    actions={customerActions}
  >
    {suspension => (
      <SuspensionPage side={customerSuspensionSide} suspension={suspension} sections={sections(suspension)} />
    )}
  </DetailScreen>
);
