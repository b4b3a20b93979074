import { useState } from 'react';
import { api } from '@/api/api';
import { BusinessDeviceSection } from '@/modules/component/device/BusinessDeviceSection';
import { isIntermediateMode } from '@/modules/component/display/cooperationMode';
import { BusinessCostSection } from '@/modules/component/opportunity/BusinessCostSection';
import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import type { OpportunitySide } from '@/modules/component/opportunity/opportunity';
import { DetailScreen } from '@/modules/component/screen/DetailScreen';
import type { PageTab } from '@/modules/component/screen/PageTabs';
import { RecordSections } from '@/modules/component/screen/RecordSections';
import { useParams } from '@/modules/component/screen/useParams';
import { BusinessOtherTermsSection } from '@/modules/component/settlement/BusinessOtherTermsSection';
import { BusinessValuationSection } from '@/modules/component/valuation/BusinessValuationSection';
import { opportunityActions } from './opportunityActions';
import { OpportunityHeader } from './OpportunityHeader';
import { opportunityProfile } from './opportunityProfile';

declare module '@/services/screens' {
  interface Screens {
    BusinessDetail: {
      id: string;
      /** "sublet" for the part that a merchant supplies. */
      type?: OpportunitySide;
    };
  }
}

const SIDES = {
  business: { title: '商机详情', load: api.business.detail },
  sublet: { title: '商户转租单详情', load: api.business.subletDetail },
};

const tabsOf =
  (side: OpportunitySide) =>
  (record: BusinessOpportunity): PageTab[] => [
    { name: '基本信息', page: <RecordSections sections={opportunityProfile(record, side)} /> },
    { name: '设备需求', page: <BusinessDeviceSection dataSource={record.devices} /> },
    { name: '费用分担', page: <BusinessCostSection dataSource={record.costs} /> },
    { name: '计费约定', page: <BusinessValuationSection dataSource={record} /> },
    {
      name: '其他条款',
      page: (
        <BusinessOtherTermsSection
          dataSource={record}
          // An intermediary's merchant signs what the customer signs.
          type={
            side === 'sublet' && !isIntermediateMode(record.cooperationMode)
              ? 'tenantBusiness'
              : 'customerBusiness'
          }
        />
      ),
    },
  ];

/** One opportunity, or the part of it that a merchant supplies, and the next step that it can take. */
export function BusinessDetail() {
  const { id, type } = useParams<'BusinessDetail'>();
  return <Opened key={id} side={type === 'sublet' ? 'sublet' : 'business'} />;
}

function Opened({ side }: { side: OpportunitySide }) {
  const [actions] = useState(() => opportunityActions(side));
  const { title, load } = SIDES[side];
  return (
    <DetailScreen<BusinessOpportunity>
      title={title}
      load={id => load({ id })}
      actions={actions}
      header={record => <OpportunityHeader record={record} side={side} />}
      tabs={tabsOf(side)}
    />
  );
}
