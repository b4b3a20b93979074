import { pagePath } from '@/services/webPages/pageAddress';

interface Owner {
  merchantId?: string;
  /** Suggested as the warehouse's contact. */
  contractSignerName?: string;
  contractSignerPhone?: string;
}

/** Opens the page of the admin web site that adds a warehouse to a merchant. */
export const addMerchantWarehouse = ({ merchantId, contractSignerName, contractSignerPhone }: Owner): void =>
  $push('MobileWebView', {
    title: '添加仓库',
    uri: pagePath`/store/add?contractSignerPhone=${contractSignerPhone}&merchantId=${merchantId}&contractSignerName=${contractSignerName}`,
  });
