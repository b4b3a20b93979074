import { BusinessDeviceSection } from '@/modules/component/device/BusinessDeviceSection';
import { BusinessCostSection } from '@/modules/component/opportunity/BusinessCostSection';
import type { PageTab } from '@/modules/component/screen/PageTabs';
import { RecordSections } from '@/modules/component/screen/RecordSections';
import { BusinessOtherTermsSection } from '@/modules/component/settlement/BusinessOtherTermsSection';
import { BusinessValuationSection } from '@/modules/component/valuation/BusinessValuationSection';
import type { OrderRecord } from '../OrderRecord';
import type { OrderKind } from '../orderSides';
import { isIntermediary } from '../orderState';
import { constructionSections } from './constructionSections';

/** What was agreed before there was an order: it is shown with it, and when it is made. */
export function termsTabs(record: Partial<OrderRecord>, side: OrderKind, isTransfer = false): PageTab[] {
  // An intermediary's merchant signs what the customer signs.
  const isMerchants = side === 'tenant' && !isIntermediary(record as OrderRecord);
  return [
    {
      name: '施工信息',
      page: (
        <RecordSections sections={constructionSections(record.construction ?? record, side === 'tenant')} />
      ),
    },
    { name: '设备信息', page: <BusinessDeviceSection dataSource={record.devices} /> },
    { name: '费用分担', page: <BusinessCostSection dataSource={record.costs} /> },
    { name: '计费约定', page: <BusinessValuationSection dataSource={record} /> },
    {
      name: '其他条款',
      page: (
        <BusinessOtherTermsSection
          dataSource={record}
          type={isMerchants ? 'tenantBusiness' : 'customerBusiness'}
          transferEnterpriseOrderData={{ need: isTransfer }}
        />
      ),
    },
  ];
}
