import { get, post } from '../endpoint';

/** Visits. */
export const visit = {
  list: post('/server/v1/crmapp/visit/visit-info/page'),
  add: post('/server/v1/crmapp/visit/visit-info/add'),
  edit: post('/server/v1/crmapp/visit/visit-info/edit'),
  details: get('/server/v1/crmapp/visit/visit-info/get'),
  visitMode: get('/server/v1/crmapp/visit/visit-info/get-visit-mode'),
  visitPurpose: get('/server/v1/crmapp/visit/visit-info/get-visit-object'),
  visitProject: post('/server/v1/crmapp/visit/visit-project/page'),
  visitProjectDetails: get('/server/v1/crmapp/visit/visit-project/get'),
  visitProjectEdit: post('/server/v1/crmapp/visit/visit-project/edit'),
  visitProjectAdd: post('/server/v1/crmapp/visit/visit-project/add'),
  visitCustomer: post('/server/v1/crmapp/visit/visit-customer/page'),
  visitCustomerDetails: get('/server/v1/crmapp/visit/visit-customer/get'),
  visitCustomerEdit: post('/server/v1/crmapp/visit/visit-customer/edit'),
  visitCustomerAdd: post('/server/v1/crmapp/visit/visit-customer/add'),
  visitTenant: post('/server/v1/crmapp/visit/visit-tenant/page'),
  visitTenantDetails: get('/server/v1/crmapp/visit/visit-tenant/get'),
  visitTenantEdit: post('/server/v1/crmapp/visit/visit-tenant/edit'),
  visitTenantAdd: post('/server/v1/crmapp/visit/visit-tenant/add'),
};
