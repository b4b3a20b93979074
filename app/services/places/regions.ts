import { once } from 'es-toolkit';
import { api } from '@/api/api';
import { type RegionEntry, regionTable } from '@/config/regions/regionTable';
import { memoizeResponse } from '../memoizeResponse';
import type { Tree } from '../trees/Tree';

declare module '@/api/Calls' {
  interface Calls {
    'common.getAreaTree': () => RegionTreeNode[];
  }
}

/** A region as the server and forms store it, with all regions below it, or only the chosen ones. */
export interface RegionTreeNode {
  /** 0 for a province. */
  parentCode: string | number;
  code: string;
  name: string;
  children?: RegionTreeNode[];
}

/** All regions of the country: `roots` are its provinces, `childrenOf` returns the regions below another one. */
export type Regions = Tree<RegionEntry>;

/** The regions that are part of the app. They are always available, even before the login. */
export const builtInRegions = once((): Regions => {
  const { provinces, cities, districts } = regionTable();
  return { roots: provinces, childrenOf: ({ code }) => cities[code] ?? districts[code] ?? [] };
});

/** The current regions of the server. */
export const serverRegions = memoizeResponse(() => api.common.getAreaTree());
