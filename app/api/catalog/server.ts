import { get } from '../endpoint';

/** Sales regions. */
export const server = {
  regionSelectList: get('/server/v1/crmapp/region/list'),
  getRegionList: get('/server/v1/crmapp/region/list'),
  getRegionTree: get('/server/v1/crmapp/region/tree'),
  getPrimaryRegion: get('/server/v1/crmapp/region/primary-region-list'),
};
