import type { Area } from '../../Area';
import { where } from '../../lists';
import { type RegionType, peopleOf, salesRegions } from './salesRegions';
import { holders } from './users';
import { requireFields } from '../../refuse';

interface RegionQuery {
  parentId?: string;
  type?: RegionType;
}

/** The operator's own people, by role and by sales region. */
export const people: Area = {
  title: '人员',
  handlers: {
    'common.getUserByRole': (_call, query: { roleCode: string; excludeUserId?: string }) => {
      requireFields(query, { roleCode: '角色' });
      return holders(query.roleCode)
        .filter(({ id }) => id !== query.excludeUserId)
        .map(({ id, realName, mobile, deptName }) => ({ id, realName, mobile, deptName }));
    },

    'enter.bdList': () =>
      holders('DELIVER_BD').map(({ id, realName, mobile }) => ({
        deliverBdId: id,
        deliverBdName: realName,
        deliverBdPhone: mobile,
      })),

    'server.getRegionList': (_call, { parentId, type }: RegionQuery) =>
      where(salesRegions, { parentId, type }),

    'server.getPrimaryRegion': (_call, query: RegionQuery) => {
      requireFields(query, { type: '大区类型' });
      const regions = where(salesRegions, { parentId: '0', type: query.type });
      return regions.map(region => ({ ...region, userList: peopleOf(region) }));
    },
  },
};
