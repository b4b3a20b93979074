import { pagePath } from '@/services/webPages/pageAddress';

interface Owner {
  merchantId?: string;
  /** Suggested as whom to ask for at the warehouse. */
  contractSignerName?: string;
  contractSignerPhone?: string;
}

/** Opens the page of the admin web site where a merchant gets another warehouse. */
export const addMerchantWarehouse = ({ merchantId, contractSignerName, contractSignerPhone }: Owner): void =>
  $push('MobileWebView', {
    title: '添加仓库',
    uri: pagePath`/store/add?contractSignerPhone=${contractSignerPhone}&merchantId=${merchantId}&contractSignerName=${contractSignerName}`,
  });
