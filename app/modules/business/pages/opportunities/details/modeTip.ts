import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import type { OpportunitySide } from '@/modules/component/opportunity/opportunity';

const TIPS: Partial<Record<string, string>> = {
  JOINT_VENTURE_MODE: '联营模式，合同主体为承租客户和出租门店，由销售BD发起对客签约。',
  INTERMEDIATE_MODE: '居间模式，平台与出租方签署居间协议，平台撮合出租方与承租方直接签约，进行租赁合作。',
};

/** Explains who signs contracts with whom, depending on the cooperation mode. */
export const modeTip = ({ cooperationMode = '' }: BusinessOpportunity, side: OpportunitySide): string =>
  TIPS[cooperationMode] ??
  (side === 'sublet'
    ? '转租模式，由出租方分别与承租方、商户签约，进行租赁合作'
    : '转租模式，平台分别与承租方、出租方签约，进行租赁合作。');
