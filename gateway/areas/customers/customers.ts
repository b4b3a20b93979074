import { omit } from 'es-toolkit';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { refuseLockedChanges } from '../../locks';
import { submitForApproval } from '../approvals/submitForApproval';
import { customerLocks, readCustomerForm, refuseDuplicate } from './customerForm';
import { customerRecord } from './customerRecord';
import { mayReassign, readableCustomer, readableCustomers } from './customerRights';
import { customerSources } from './customerSources';
import { time } from '../../model/clock';
import type { Customer } from './Customer';
import { worksIn } from '../people/salesRegions';
import { usersWithRole, type User } from '../people/users';
import { refuse, requirePermission, requireFields } from '../../refuse';

/** 商户介绍 */
const FOUND_BY_MERCHANT = { customerSourceId: '2', customerSourceSubId: '22' };

const MAX_ASSISTING_BDS = 5;

export const visibleCustomers = (call: Call) =>
  readableCustomers(call).map(customer => customerRecord(call, customer));

function requireSalesBds(ids: string[]): void {
  const salesBds = usersWithRole('SALES_BD').map(({ id }) => id);
  if (!ids.every(id => salesBds.includes(id))) refuse('请选择销售BD');
}

function requireOwnRegion(user: User, customer: Customer): void {
  if (!mayReassign(user, customer)) refuse('只能操作本大区的客户');
}

/** Customers, from their creation to their reassignment. */
export const customers = area({
  title: '客户',
  handlers: {
    'customer.listNew': (call, { unionSearch, regionId, ...query }) => {
      requirePermission(call.user, Authority.menu.customer);
      const { provinceCode, cityCode, districtCode, salesBdId } = query;
      const inRegion = visibleCustomers(call).filter(row => !regionId || worksIn(regionId, row.salesBdId));
      const found = where(inRegion, { provinceCode, cityCode, districtCode, salesBdId });
      return paginate(
        search(found, unionSearch, ['contractSignerName', 'contractSignerPhone', 'enterpriseName']),
        query,
      );
    },

    'customer.details': (call, { id }) => {
      const customer = customerRecord(call, readableCustomer(call, id));
      const { nature, name, contacts, phone, enterpriseId } = customer;
      return { id, name, contacts, phone, customerNature: nature, enterpriseId };
    },
    'customer.detailsNew': (call, { id }) => {
      // Visits and orders link here as well.
      const { customer, visit, order } = Authority.menu;
      requirePermission(call.user, customer, visit, order);
      return omit(customerRecord(call, readableCustomer(call, id)), ['id']);
    },

    'customer.getCustomerSourceTree': () => customerSources,

    'customer.addCustomerNew': ({ model, user }, form) => {
      requirePermission(user, Authority.customer.add);
      requireSalesBds([form.salesBdId]);
      const fields = readCustomerForm(model, form);
      return model.customers.add({ ...fields, createTime: time(), cooperateBdIds: [] }).id;
    },

    'customer.addAssociateCustomer': ({ model, user }, form) => {
      requirePermission(user, Authority.customer.add);
      requireFields(form, { tenantId: '商户', salesBdId: '跟进销售' });
      const { tenantId, salesBdId, contacts, phone, enterpriseType, constructionDomain, businessCoverage } =
        form;
      requireSalesBds([salesBdId]);
      const { property: nature, signerId, enterpriseId, addr } = model.merchants.get(tenantId);
      refuseDuplicate(model, { signerId, enterpriseId });
      const businessDomains = constructionDomain ? [constructionDomain] : undefined;
      return model.customers.add({
        signerId,
        enterpriseId,
        salesBdId,
        contacts,
        phone,
        createTime: time(),
        cooperateBdIds: [],
        profile: { nature, addr, ...FOUND_BY_MERCHANT, enterpriseType, businessDomains, businessCoverage },
      }).id;
    },

    'customer.updateCustomerNew': (call, { id, ...form }) => {
      requirePermission(call.user, Authority.customer.edit);
      const customer = readableCustomer(call, id);
      refuseLockedChanges(customerLocks, customerRecord(call, customer), form);
      call.model.customers.change(id, readCustomerForm(call.model, form, customer));
    },

    'customer.submitVerify': (call, { customerId, fileId }) => {
      const customer = readableCustomer(call, customerId);
      if (fileId) call.model.enterprises.change(customer.enterpriseId, { letterFileId: fileId });
      submitForApproval(call.model, customer);
    },

    'customer.transfer': ({ model, user }, form) => {
      requirePermission(user, Authority.customer.transfer);
      requireFields(form, { ids: '客户', salesBdId: '接收BD' });
      const { ids, salesBdId } = form;
      requireSalesBds([salesBdId]);
      const reassigned = ids.map(id => model.customers.get(id));
      for (const customer of reassigned) requireOwnRegion(user, customer);
      for (const { id: customerId, cooperateBdIds } of reassigned) {
        const assisting = cooperateBdIds.filter(id => id !== salesBdId);
        model.customers.change(customerId, { salesBdId, cooperateBdIds: assisting });
        if (!form.transferData) continue;
        for (const { all } of [model.clues, model.opportunities, model.customerOrders, model.leagueOrders]) {
          for (const record of where<{ customerId: string; salesBdId: string }>(all, { customerId })) {
            record.salesBdId = salesBdId;
          }
        }
      }
    },

    'customer.addCooperate': ({ model, user }, form) => {
      requirePermission(user, Authority.customer.addDistribute);
      requireFields(form, { customerId: '客户', bdIds: '协同BD' });
      const customer = model.customers.get(form.customerId);
      requireOwnRegion(user, customer);
      const bdIds = [...new Set(form.bdIds)];
      requireSalesBds(bdIds);
      if (bdIds.length > MAX_ASSISTING_BDS) refuse(`最多可设置${MAX_ASSISTING_BDS}名协同BD`);
      if (bdIds.includes(customer.salesBdId)) refuse('客户BD不能同时是协同BD');
      model.customers.change(customer.id, { cooperateBdIds: bdIds });
    },
  },
});
