import { get, post, put } from '../endpoint';

/** Channel partners. */
export const channel = {
  channelUserNum: get('/iam/v1/crmapp/channel/channelNum'),
  channelUserList: get('/iam/v1/crmapp/channel/list-group'),
  channelUserDetail: get('/iam/v1/crmapp/channel/detail'),
  invitationCode: get('/iam/v1/crmapp/channel/invitationCode'),
  shareUrl: get('/iam/v1/crmapp/channel/shareUrl'),
  userClueList: get('/server/v1/crmapp/channel/clue/page'),
  bankAdd: post('/server/v1/crmapp/channel/bank/add'),
  bankUpdate: post('/server/v1/crmapp/channel/bank/update'),
  bankInfo: post('/server/v1/crmapp/channel/bank/get'),
  updateUserStatus: put('/iam/v1/admin/channel/update-status'),
  customerGroupList: get('/server/v1/crmapp/customer/channel-matching-group-list'),
};
