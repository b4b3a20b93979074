import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { AdminPageHandle } from '@/kit/webPages/AdminPage';
import { H5WebContainer } from '@/kit/webPages/H5WebContainer';
import { pagePath } from '@/services/webPages/pageAddress';

/** Shows the merchant's stock on a page of the admin web site, which gets a message on each focus. */
export function MerchantDeviceSupplyTab({ merchantId }: { merchantId: string }) {
  const page = useRef<AdminPageHandle>(null);
  useFocusEffect(useCallback(() => page.current?.postMessage('goBackCallback'), []));
  return <H5WebContainer ref={page} params={{ uri: pagePath`/device/list-new?merchantId=${merchantId}` }} />;
}
