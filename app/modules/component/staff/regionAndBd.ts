import { api } from '@/api/api';
import { PARTIES, type SideName } from '../party/PARTIES';
import type { RegionBd } from './pickRegionBd';
import type { QueryFilter } from '@/kit/filters/QueryFilter';

const NAMES = { customer: '大区销售', tenant: '大区招商' };

/** Narrows a list down to the records of one BD. */
export function regionAndBd(side: SideName): QueryFilter {
  const { bdId, region } = PARTIES[side];
  return {
    key: bdId,
    name: NAMES[side],
    filterType: 'multiple',
    itemKey: 'name',
    itemValue: 'id',
    childrenKey: 'userList',
    itemChildrenKey: 'realName',
    itemChildrenValue: 'userId',
    load: () => api.server.getPrimaryRegion({ type: region }),
    query: (bd?: RegionBd) => ({ [bdId]: bd?.userId, regionId: bd?.id }),
  };
}
