interface CustomerSource {
  id: string;
  sourceName: string;
  children?: CustomerSource[];
}

/** How customers were found: groups, and what is chosen within them. */
export const customerSources: CustomerSource[] = [
  {
    id: '1',
    sourceName: '自主开发',
    children: [
      { id: '11', sourceName: '陌生拜访' },
      { id: '12', sourceName: '电话开发' },
    ],
  },
  {
    id: '2',
    sourceName: '转介绍',
    children: [
      { id: '21', sourceName: '老客户介绍' },
      { id: '22', sourceName: '商户介绍' },
    ],
  },
  {
    id: '3',
    sourceName: '市场推广',
    children: [
      { id: '31', sourceName: '网络推广' },
      { id: '32', sourceName: '行业展会' },
    ],
  },
];

export const sourceName = (id: string): string =>
  customerSources.flatMap(({ children = [] }) => children).find(source => source.id === id)?.sourceName ?? '';
