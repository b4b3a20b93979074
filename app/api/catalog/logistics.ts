import { get, post } from '../endpoint';

/** Carrier vehicles. */
export const logistics = {
  list: get('/performance/v1/crmapp/enter/device/list-logistics'),
  add: post('/performance/v1/crmapp/enter/device/add-logistics'),
  del: post('/performance/v1/crmapp/enter/device/delete-logistics'),
};
