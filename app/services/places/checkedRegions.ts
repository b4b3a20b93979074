import type { RegionEntry } from '@/config/regions/regionTable';
import { checkedTree, type Checks } from '../trees/checks';
import type { Path } from '../trees/path';
import { builtInRegions, type RegionTreeNode } from './regions';

/** Provinces, cities, districts. */
export const DEPTH = 3;

const toNode = (
  { code, name }: RegionEntry,
  children: RegionTreeNode[],
  parents: Path<RegionEntry>,
): RegionTreeNode => ({
  parentCode: parents.at(-1)?.code ?? 0,
  code,
  name,
  ...(parents.length < DEPTH - 1 && { children }),
});

/** The regions that are fully or partly checked, in the format that forms and the server use. */
export const checkedRegions = (checks: Checks): RegionTreeNode[] =>
  checkedTree(builtInRegions(), checks, toNode);

/** A single region with the regions that contain it, in the same format. */
export const regionChain = (path: Path<RegionEntry>): RegionTreeNode[] =>
  path.reduceRight<RegionTreeNode[]>(
    (children, region, level) => [toNode(region, children, path.slice(0, level))],
    [],
  );
