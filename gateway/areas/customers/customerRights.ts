import type { Call } from '../../Area';
import { refuse } from '../../refuse';
import { salesAreaOf } from '../people/salesRegions';
import type { User } from '../people/users';
import type { Customer } from './Customer';

/** Sales BDs hand on what belongs to their whole region. */
export const mayTransfer = (user: User, { salesBdId }: Pick<Customer, 'salesBdId'>): boolean => {
  const { primary } = salesAreaOf(user.id);
  return !!primary && primary === salesAreaOf(salesBdId).primary;
};

/** Sales BDs see the customers of their region and those they assist, everybody else sees all. */
const mayRead = (user: User, customer: Customer): boolean =>
  !user.roles.includes('SALES_BD') ||
  mayTransfer(user, customer) ||
  customer.cooperateBdIds.includes(user.id);

export const readableCustomers = ({ model, user }: Call): Customer[] =>
  model.customers.all.filter(customer => mayRead(user, customer));

/** The customer of that id; refuses one that the caller may not see. */
export function readableCustomer({ model, user }: Call, id: string): Customer {
  const customer = model.customers.get(id);
  return mayRead(user, customer) ? customer : refuse('只能查看本大区的客户');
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
