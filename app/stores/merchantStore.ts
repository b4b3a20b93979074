import { api } from '@/api/api';
import { DetailsStore } from './DetailsStore';

/** The open merchant. Its other fields are named where the merchant screens are. */
interface MerchantDetails {
  id: string;
  name?: string;
}

class MerchantStore extends DetailsStore<MerchantDetails> {
  get merchantDetails() {
    return this.details;
  }
  getMerchantDetails = (id: string) => this.get(id);
  setMerchantDetails = (details: MerchantDetails) => this.set(details);
}

export const merchantStore = new MerchantStore(api.merchant.details);
