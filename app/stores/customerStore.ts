import { api } from '@/api/api';
import { DetailsStore } from './DetailsStore';

/** The open customer. Its other fields are named where the customer screens are. */
interface CustomerDetails {
  id: string;
}

class CustomerStore extends DetailsStore<CustomerDetails> {
  get customerDetails() {
    return this.details;
  }
  getCustomerDetails = (id: string | number) => this.get(id);
  setCustomerDetails = (details: CustomerDetails) => this.set(details);
}

export const customerStore = new CustomerStore(api.customer.detailsNew);
