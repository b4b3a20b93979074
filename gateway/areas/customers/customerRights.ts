import type { Call } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import { salesRegionsOf } from '../people/salesRegions';
import type { User } from '../people/users';
import type { Customer } from './Customer';

/** Sales BDs may reassign whatever belongs to their region. */
export const mayReassign = (user: User, { salesBdId }: Pick<Customer, 'salesBdId'>): boolean => {
  const { primary } = salesRegionsOf(user.id);
  return !!primary && primary === salesRegionsOf(salesBdId).primary;
};

interface Deal {
  id: string;
  customerId: string;
  salesBdId: string;
  opportunityId?: string;
}

/** The customers of all deals that the BD takes part in: two, if an enterprise has taken over a person's order. */
function customersOfDeals({ clues, opportunities, customerOrders, leagueOrders }: Model, salesBdId: string) {
  const records: Deal[] = [...clues.all, ...opportunities.all, ...customerOrders.all, ...leagueOrders.all];
  const dealOf = ({ id, opportunityId = id }: Deal) => opportunityId;
  const own = new Set(where(records, { salesBdId }).map(dealOf));
  return new Set(records.filter(record => own.has(dealOf(record))).map(({ customerId }) => customerId));
}

/** Sales BDs see the customers of their region, those they assist and those they deal with. Everybody else sees all. */
function mayRead({ model, user }: Call): (customer: Customer) => boolean {
  if (!user.roles.includes('SALES_BD')) return () => true;
  const dealtWith = customersOfDeals(model, user.id);
  return customer =>
    mayReassign(user, customer) || customer.cooperateBdIds.includes(user.id) || dealtWith.has(customer.id);
}

export const readableCustomers = (call: Call): Customer[] => call.model.customers.all.filter(mayRead(call));

/** The customer with that id. Refuses one that the user may not see. */
export function readableCustomer(call: Call, id: string): Customer {
  const customer = call.model.customers.get(id);
  return mayRead(call)(customer) ? customer : refuse('只能查看本大区的客户');
}

/** The rows of one customer, or of all customers that the user may see. */
export function ofReadableCustomers<Row extends { customerId: string }>(
  call: Call,
  rows: Row[],
  customerId?: string,
): Row[] {
  const customers = customerId ? [readableCustomer(call, customerId)] : readableCustomers(call);
  const ids = new Set(customers.map(({ id }) => id));
  return rows.filter(row => ids.has(row.customerId));
}
