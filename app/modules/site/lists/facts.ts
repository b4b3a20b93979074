import type { FactItem } from '@/modules/component/siteRecord/Fact';
import { placeText } from '@/modules/component/siteRecord/siteRows';
import type { SiteApply } from '../records/SiteApply';

/** The place where the machines work, or from which they are fetched. */
export const siteFacts = (
  word: '用车地' | '装车地',
  { deliveryAddress, projectName }: Pick<SiteApply, 'deliveryAddress' | 'projectName'>,
): FactItem[] => [
  { name: word, value: placeText(deliveryAddress), alone: true },
  { name: '工程项目名称', value: projectName, alone: true },
];

export const customerBds = ({
  salesBdName,
  deliverBdName,
}: Pick<SiteApply, 'salesBdName' | 'deliverBdName'>): FactItem[] => [
  { name: '客户BD', value: salesBdName },
  { name: '交付BD', value: deliverBdName },
];

export const merchantBds = (notice: { merchantsBdName: string; deliverBdName?: string }): FactItem[] => [
  { name: '商户BD', value: notice.merchantsBdName },
  { name: '交付BD', value: notice.deliverBdName },
];
