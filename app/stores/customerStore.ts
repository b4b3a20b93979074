import { api } from '@/api/api';
import type { ReplyOf } from '@/api/Calls';
import { DetailsStore } from './DetailsStore';

type Customer = ReplyOf<'customer.detailsNew'>;

/** The customer whose details are open. */
class CustomerStore extends DetailsStore<Customer> {
  get customerDetails() {
    return this.details;
  }
  getCustomerDetails = (id: string) => this.get(id);
  setCustomerDetails = (details: Customer) => this.set(details);
}

export const customerStore = new CustomerStore(api.customer.detailsNew);
