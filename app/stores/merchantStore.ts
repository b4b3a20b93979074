import { api } from '@/api/api';
import { DetailsStore } from './DetailsStore';

/** What the screens of an open merchant read of its record. */
export interface MerchantDetails {
  id: string;
}

class MerchantStore extends DetailsStore<MerchantDetails> {
  get merchantDetails() {
    return this.details;
  }
  getMerchantDetails = (id: string | number) => this.get(id);
  setMerchantDetails = (details: MerchantDetails) => this.set(details);
}

export const merchantStore = new MerchantStore(api.merchant.details);
