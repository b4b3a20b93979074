import { area } from '../../Area';
import { where } from '../../lists';
import { peopleOf, salesRegions } from './salesRegions';
import { usersWithRole } from './users';
import { requireFields } from '../../refuse';

/** Our own people, by role and by sales region. */
export const people = area({
  title: '人员',
  handlers: {
    'common.getUserByRole': (_call, query) => {
      requireFields(query, { roleCode: '角色' });
      return usersWithRole(query.roleCode)
        .filter(({ id }) => id !== query.excludeUserId)
        .map(({ id, realName, mobile, deptName }) => ({ id, realName, mobile, deptName }));
    },

    'enter.bdList': () =>
      usersWithRole('DELIVER_BD').map(({ id, realName, mobile }) => ({
        deliverBdId: id,
        deliverBdName: realName,
        deliverBdPhone: mobile,
      })),

    'server.getRegionList': (_call, { parentId, type }) => where(salesRegions, { parentId, type }),

    'server.getPrimaryRegion': (_call, query) => {
      requireFields(query, { type: '大区类型' });
      const regions = where(salesRegions, { parentId: '0', type: query.type });
      return regions.map(region => ({ ...region, userList: peopleOf(region) }));
    },
  },
});
