import type { Area } from '../Area';

/** What the home tabs show around their tiles. */
export const home: Area = {
  title: '首页',
  handlers: {
    'common.getNoticeBoardList': ({ model }) => model.notices,
    'user.getEnterLimitDate': ({ model }) => model.enterLimitDate,
    'user.oauth2Diduda': ({ origin, user }) => `${origin}/crm/home?userId=${user.id}`,
  },
};
