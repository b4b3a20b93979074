import { BusinessDeviceSection } from '../device/BusinessDeviceSection';
import { isIntermediateMode } from './cooperationMode';
import type { PageTab } from '@/kit/screen/PageTabs';
import { BusinessOtherTermsSection } from '../settlement/BusinessOtherTermsSection';
import { BusinessValuationSection } from '../valuation/BusinessValuationSection';
import { BusinessCostSection } from './BusinessCostSection';
import type { BusinessOpportunity } from './BusinessOpportunity';

interface Agreement {
  /** The title of the tab with the machines. */
  devices: string;
  /** The terms were agreed with a merchant, not with the customer. */
  isMerchants: boolean;
  /** An enterprise takes over the order of a person. */
  isTransfer?: boolean;
}

/** The tabs with the machines of an opportunity or an order, and the terms of their lease. */
export const agreedTabs = (
  record: Partial<BusinessOpportunity>,
  { devices, isMerchants, isTransfer = false }: Agreement,
): PageTab[] => [
  { name: devices, page: <BusinessDeviceSection dataSource={record.devices} /> },
  { name: '费用分担', page: <BusinessCostSection dataSource={record.costs} /> },
  { name: '计费约定', page: <BusinessValuationSection dataSource={record} /> },
  {
    name: '其他条款',
    page: (
      <BusinessOtherTermsSection
        dataSource={record}
        // In the intermediary mode (居间), the merchant signs the same terms as the customer.
        type={
          isMerchants && !isIntermediateMode(record.cooperationMode) ? 'tenantBusiness' : 'customerBusiness'
        }
        transferEnterpriseOrderData={{ need: isTransfer }}
      />
    ),
  },
];
