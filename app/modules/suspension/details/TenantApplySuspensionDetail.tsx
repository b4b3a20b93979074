import { api } from '@/api/api';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import type { RecordSection } from '@/kit/screen/RecordSections';
import type { TenantSuspension } from '../Suspension';
import { tenantSuspensionSide } from '../suspensionSides';
import { SuspensionPage } from './SuspensionPage';
import { siteRows } from './suspensionRows';
import { tenantActions } from './tenantActions';

declare module '@/services/screens' {
  interface Screens {
    TenantApplySuspensionDetail: { id: string };
  }
}

const sections = (suspension: TenantSuspension): RecordSection[] => {
  const { tenantId, tenantOrderId, customerSuspensionId } = suspension;
  return [
    { rows: siteRows(suspension, '商户联系人', suspension.tenantSignerName, suspension.tenantSignerPhone) },
    {
      rows: [
        {
          name: '关联客户报停',
          value: suspension.customerSuspensionCode,
          onPress: () => $navigate('CustomerApplySuspensionDetail', { id: customerSuspensionId }),
        },
      ],
    },
    {
      rows: [
        {
          name: '商户编码',
          value: suspension.tenantCode,
          onPress: () => $navigate('MerchantDetails', { id: tenantId }),
        },
        {
          name: '商户租赁订单',
          value: suspension.tenantOrderCode,
          onPress: () => $navigate('OrderDetails', { id: tenantOrderId, orderType: 'tenant' }),
        },
        { name: '商户大区', value: suspension.regionName },
        { name: '申请时间', value: suspension.createTime },
      ],
    },
  ];
};

/** A suspension that a merchant has to agree to. */
export const TenantApplySuspensionDetail = () => (
  <DetailScreen title="商户报停详情" load={id => api.suspension.tenantDetail({ id })} actions={tenantActions}>
    {suspension => (
      <SuspensionPage side={tenantSuspensionSide} suspension={suspension} sections={sections(suspension)} />
    )}
  </DetailScreen>
);
