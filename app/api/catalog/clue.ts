import { get, post, put } from '../endpoint';

/** Clues. */
export const clue = {
  add: post('/server/v1/crmapp/clue/add'),
  update: put('/server/v1/crmapp/clue/update'),
  list: get('/server/v1/crmapp/clue/page'),
  channelList: get('/server/v1/crmapp/channel/clue/page'),
  details: get('/server/v1/crmapp/clue/get'),
  invalid: post('/server/v1/crmapp/channel/clue/invalid'),
  listById: get('/server/v1/crmapp/clue/list-by-customer-id'),
  deliver: put('/server/v1/crmapp/clue/transfer'),
};
