import { choicesInGroups } from '../referenceData/choicesInGroups';

/** How customers were found. */
export const customerSources = choicesInGroups('sourceName', [
  ['1', '自主开发', { 11: '陌生拜访', 12: '电话开发' }],
  ['2', '转介绍', { 21: '老客户介绍', 22: '商户介绍' }],
  ['3', '市场推广', { 31: '网络推广', 32: '行业展会' }],
]);

export const sourceName = (id: string): string =>
  customerSources.flatMap(({ children = [] }) => children).find(source => source.id === id)?.sourceName ?? '';
