import { Authority } from '@/stores/Authority';
import type { Area, Call } from '../../Area';
import { type PageQuery, page } from '../../lists';
import { customerOf } from '../customers/customerRecord';
import { ofReadableCustomers } from '../customers/customerRights';
import { dictText } from '../lookUps/dictionaries';
import type { Opportunity } from './Opportunity';
import { requireCode } from '../../refuse';

const opportunityRow = (call: Call) => (opportunity: Opportunity) => {
  const { id, customerId, projectId, statusCode, businessType } = opportunity;
  const { name, tags } = customerOf(call, customerId);
  const { projectName, projectAddr } = call.model.projects.get(projectId);
  return {
    ...opportunity,
    code: `SJ${id}`,
    customerName: name,
    projectName,
    cityName: projectAddr.cityName,
    districtName: projectAddr.districtName,
    statusName: dictText('BUSINESS_STATUS', statusCode),
    businessTypeDesc: dictText('BUSINESS_TYPE', businessType),
    tags,
  };
};

export const opportunities: Area = {
  title: '商机',
  handlers: {
    'business.list': (call, { customerId, ...query }: PageQuery & { customerId?: string }) => {
      requireCode(call.user, Authority.menu.business);
      return page(
        ofReadableCustomers(call, call.model.opportunities.all, customerId).map(opportunityRow(call)),
        query,
      );
    },
  },
};
