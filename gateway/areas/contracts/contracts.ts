import { Authority } from '@/stores/Authority';
import type { Area, Call } from '../../Area';
import { type PageQuery, page } from '../../lists';
import type { CustomerContract } from './CustomerContract';
import { customerOf } from '../customers/customerRecord';
import { ofReadableCustomers } from '../customers/customerRights';
import { dictText } from '../lookUps/dictionaries';
import { requireCode, requireFields } from '../../refuse';

const contractRow = (call: Call) => (contract: CustomerContract) => {
  const customer = customerOf(call, contract.customerId);
  return {
    ...contract,
    nature: customer.nature,
    customerSigntory: customer.contractSignerName,
    enterpriseName: customer.enterpriseName,
    cityName: customer.cityName,
    districtName: customer.districtName,
    salesBdName: customer.salesBdName,
    typeDesc: dictText('CUSTOMER_CONTRACT_TYPE', contract.type),
    statusDesc: dictText('CUSTOMER_CONTRACT_STATUS', contract.status),
  };
};

export const contracts: Area = {
  title: '合同',
  handlers: {
    'contract.customerContractPageByCustomerIdNew': (call, query: PageQuery & { customerId: string }) => {
      requireCode(call.user, Authority.menu.contract);
      requireFields(query, { customerId: '客户' });
      const contracts = ofReadableCustomers(call, call.model.customerContracts.all, query.customerId);
      return page(contracts.map(contractRow(call)), query);
    },
  },
};
