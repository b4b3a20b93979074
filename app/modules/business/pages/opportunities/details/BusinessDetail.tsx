import { useState } from 'react';
import { api } from '@/api/api';
import { agreedTabs } from '@/modules/component/opportunity/agreedTabs';
import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import type { OpportunitySide } from '@/modules/component/opportunity/opportunity';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import type { PageTab } from '@/kit/screen/PageTabs';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useParams } from '@/kit/screen/useParams';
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
    ...agreedTabs(record, { devices: '设备需求', isMerchants: side === 'sublet' }),
  ];

/** Shows an opportunity, or the part of it that a merchant supplies, and offers the next steps with it. */
export function BusinessDetail() {
  const { id, type } = useParams<'BusinessDetail'>();
  return <OpenOpportunity key={id} side={type === 'sublet' ? 'sublet' : 'business'} />;
}

function OpenOpportunity({ side }: { side: OpportunitySide }) {
  const [actions] = useState(() => opportunityActions(side));
  const { title, load } = SIDES[side];
  return (
    <DetailScreen
      title={title}
      load={id => load({ id })}
      actions={actions}
      header={record => <OpportunityHeader record={record} side={side} />}
      tabs={tabsOf(side)}
    />
  );
}
