import { api } from '@/api/api';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { RecordSections } from '@/kit/screen/RecordSections';
import type { VyTitleBarProps } from '@/VyComponent/base/VyTitleBar';
import { estimatePages } from './BusinessEstimateRecord';
import { EstimatedDevices } from './EstimatedDevices';
import { EstimateHead } from './EstimateHead';

declare module '@/services/screens' {
  interface Screens {
    BusinessEstimate: { id: string };
  }
}

const titleBar: VyTitleBarProps = {
  isGradients: true,
  gradientsColors: ['#d92500', '#d92500'],
  barStyle: 'light-content',
  leftIcon: 'tab_left_arrow',
};

/** Shows the estimated profit of an opportunity. */
export const BusinessEstimate = () => (
  <DetailScreen
    title="交易利润测算"
    titleBar={titleBar}
    load={businessId => api.business.estimateDetail({ businessId })}
    header={estimate => <EstimateHead estimate={estimate} />}
    tabs={estimate => [
      { name: '交易基本信息', page: <EstimatedDevices estimate={estimate} /> },
      ...estimatePages(estimate).map(({ name, sections }) => ({
        name,
        page: <RecordSections sections={sections} />,
      })),
    ]}
  />
);
