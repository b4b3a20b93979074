import { del, get, post } from '../endpoint';

/** Projects. */
export const project = {
  details: get('/server/v1/crmapp/project/project-info/getById'),
  delete: del('/server/v1/crmapp/project/project-info/del'),
  list: post('/server/v1/crmapp/project/project-info/page'),
  groupList: post('/server/v1/crmapp/project/project-info/listByLetter'),
  edit: post('/server/v1/crmapp/project/project-info/save'),
  pageForSelect: get('/server/v1/crmapp/project/project-info/page-for-select'),
  pageForVisitSelect: get('/server/v1/crmapp/project/project-info/page-for-visit-customer'),
};
