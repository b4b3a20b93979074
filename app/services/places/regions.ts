import { once } from 'es-toolkit';
import { api } from '@/api/api';
import { type RegionEntry, regionTable } from '@/config/regions/regionTable';
import { memoizeAnswer } from '../memoizeAnswer';

declare module '@/api/Calls' {
  interface Calls {
    'common.getAreaTree': () => RegionTreeNode[];
  }
}

/** A region as the server and forms keep it, with the chosen or all regions under it. */
export interface RegionTreeNode {
  /** 0 for a province. */
  parentCode: string | number;
  code: string;
  name: string;
  children?: RegionTreeNode[];
}

/** The country: its provinces, and what lies under a region. */
export interface Regions {
  roots: readonly RegionEntry[];
  childrenOf: (region: RegionEntry) => readonly RegionEntry[];
}

/** Always at hand, also before the login. */
export const builtInRegions = once((): Regions => {
  const { provinces, cities, districts } = regionTable();
  return { roots: provinces, childrenOf: ({ code }) => cities[code] ?? districts[code] ?? [] };
});

/** The provinces as the server has them now. */
export const serverRegions = memoizeAnswer(() => api.common.getAreaTree());
