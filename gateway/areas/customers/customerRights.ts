import type { Call } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import { salesAreaOf } from '../people/salesRegions';
import type { User } from '../people/users';
import type { Customer } from './Customer';

/** Sales BDs hand on what belongs to their whole region. */
export const mayTransfer = (user: User, { salesBdId }: Pick<Customer, 'salesBdId'>): boolean => {
  const { primary } = salesAreaOf(user.id);
  return !!primary && primary === salesAreaOf(salesBdId).primary;
};

interface Deal {
  id: string;
  customerId: string;
  salesBdId: string;
  opportunityId?: string;
}

/** The customers of the deals that a BD has a part in. An enterprise may have taken over the order of a person. */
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
    mayTransfer(user, customer) || customer.cooperateBdIds.includes(user.id) || dealtWith.has(customer.id);
}

export const readableCustomers = (call: Call): Customer[] => call.model.customers.all.filter(mayRead(call));

/** The customer of that id; refuses one that the caller may not see. */
export function readableCustomer(call: Call, id: string): Customer {
  const customer = call.model.customers.get(id);
  return mayRead(call)(customer) ? customer : refuse('只能查看本大区的客户');
}

/** What belongs to one customer, or to all whom the caller may see. */
export function ofReadableCustomers<Row extends { customerId: string }>(
  call: Call,
  rows: Row[],
  customerId?: string,
): Row[] {
  const customers = customerId ? [readableCustomer(call, customerId)] : readableCustomers(call);
  const ids = new Set(customers.map(({ id }) => id));
  return rows.filter(row => ids.has(row.customerId));
}
