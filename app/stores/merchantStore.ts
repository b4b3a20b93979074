import { api } from '@/api/api';
import type { ReplyOf } from '@/api/Calls';
import { DetailsStore } from './DetailsStore';

type Merchant = ReplyOf<'merchant.details'>;

/** The merchant whose details are open. */
class MerchantStore extends DetailsStore<Merchant> {
  get merchantDetails() {
    return this.details;
  }
  getMerchantDetails = (id: string) => this.get(id);
  setMerchantDetails = (details: Merchant) => this.set(details);
}

export const merchantStore = new MerchantStore(api.merchant.details);
