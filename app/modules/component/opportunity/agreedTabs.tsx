import { BusinessDeviceSection } from '../device/BusinessDeviceSection';
import { isIntermediateMode } from './cooperationMode';
import type { PageTab } from '@/kit/screen/PageTabs';
import { BusinessOtherTermsSection } from '../settlement/BusinessOtherTermsSection';
import { BusinessValuationSection } from '../valuation/BusinessValuationSection';
import { BusinessCostSection } from './BusinessCostSection';
import type { BusinessOpportunity } from './BusinessOpportunity';

interface Agreement {
  /** What the page of the machines is called. */
  devices: string;
  /** It was agreed with a merchant, not with the customer. */
  isMerchants: boolean;
  /** An enterprise takes over the order of a person. */
  isTransfer?: boolean;
}

/** The machines of an opportunity or an order, and on what terms they are let. */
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
        // An intermediary's merchant signs what the customer signs.
        type={
          isMerchants && !isIntermediateMode(record.cooperationMode) ? 'tenantBusiness' : 'customerBusiness'
        }
        transferEnterpriseOrderData={{ need: isTransfer }}
      />
    ),
  },
];
