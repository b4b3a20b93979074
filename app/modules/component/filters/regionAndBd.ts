import { api } from '@/api/api';
import type { FilterType } from '@/stores/filterStore';
import type { RegionBd } from '../staff/pickRegionBd';
import type { QueryFilter } from './QueryFilter';

const SIDES = {
  SALES: { name: '大区销售', field: 'salesBdId' },
  MERCHANTS: { name: '大区招商', field: 'merchantsBdId' },
};

/** Narrows a list down to what one BD looks after: sales BDs have customers, merchant BDs have merchants. */
export function regionAndBd(type: FilterType): QueryFilter {
  const { name, field } = SIDES[type];
  return {
    key: field,
    name,
    filterType: 'multiple',
    itemKey: 'name',
    itemValue: 'id',
    childrenKey: 'userList',
    itemChildrenKey: 'realName',
    itemChildrenValue: 'userId',
    load: () => api.server.getPrimaryRegion({ type }),
    query: (bd?: RegionBd) => ({ [field]: bd?.userId, regionId: bd?.id }),
  };
}
