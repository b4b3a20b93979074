import { findUser } from './users';

/** Which side of the business a region's people work on. */
type RegionType = 'SALES' | 'MERCHANTS';

export interface SalesRegion {
  id: string;
  /** "0" for the primary regions. */
  parentId: string;
  type: RegionType;
  name: string;
  userIds: string[];
}

const region = (id: string, parentId: string, type: RegionType, name: string, ...userIds: string[]) => ({
  id,
  parentId,
  type,
  name,
  userIds,
});

export const salesRegions: SalesRegion[] = [
  region('11', '0', 'SALES', '华东大区', '1001', '1005', '1011', '1012'),
  region('12', '0', 'SALES', '华南大区', '1006', '1007', '1013', '1014'),
  region('21', '0', 'MERCHANTS', '华东招商区', '1002', '1009'),
  region('22', '0', 'MERCHANTS', '华南招商区', '1007', '1008'),
  region('111', '11', 'SALES', '上海区', '1001', '1011'),
  region('112', '11', 'SALES', '杭州区', '1005', '1012'),
  region('121', '12', 'SALES', '广州区', '1006', '1013'),
  region('122', '12', 'SALES', '深圳区', '1007', '1014'),
];

/** The people of a region as pickers show them. `id` is the id of the region, not of the person. */
export const peopleOf = ({ id, userIds }: SalesRegion) =>
  userIds.map(userId => {
    const { realName, mobile } = findUser({ id: userId });
    return { id, userId, realName, mobile };
  });

/** The primary region and the store of a sales BD. */
export function salesRegionsOf(userId: string) {
  const own = salesRegions.filter(({ type, userIds }) => type === 'SALES' && userIds.includes(userId));
  return {
    primary: own.find(({ parentId }) => parentId === '0'),
    store: own.find(({ parentId }) => parentId !== '0'),
  };
}

/** The region of a merchant BD. */
export const merchantsRegionOf = (userId: string) =>
  salesRegions.find(({ type, userIds }) => type === 'MERCHANTS' && userIds.includes(userId));

export const worksIn = (regionId: string, userId: string): boolean =>
  salesRegions.some(({ id, userIds }) => id === regionId && userIds.includes(userId));
