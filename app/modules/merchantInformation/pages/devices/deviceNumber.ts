import type { PagedResult, PagedQuery } from '@/api/Calls';
import { StorageUtil } from '@/services/phone/StorageUtil';

declare module '@/api/Calls' {
  interface Calls {
    'merchantCenter.device.snNoList': (
      query: PagedQuery & { merchantId: string; snSearch?: string },
    ) => PagedResult<MerchantDeviceSn>;
  }
}

/** A number that identifies one of the merchant's machines. */
export interface MerchantDeviceSn {
  id: string;
  deviceSnNo: string;
}

/** Stands for machines without a number, which are identified by the merchant's own number (自编号) instead. */
export const OTHER = '其他';
export const OTHER_NUMBER: MerchantDeviceSn = { deviceSnNo: OTHER, id: OTHER };

export const isOtherNumber = (number?: Partial<MerchantDeviceSn> | null) => number?.deviceSnNo === OTHER;

const keyOf = (merchantId: string) => `DEVICE_NO_${merchantId}`;

/** The number that was last chosen for the merchant, if any. */
export const recentNumbers = async (merchantId: string): Promise<string[]> =>
  (await StorageUtil.getItem<{ list?: string[] }>(keyOf(merchantId)))?.list ?? [];

export function rememberNumber(merchantId: string, number: string): void {
  if (number !== OTHER) StorageUtil.setItem(keyOf(merchantId), { list: [number] });
}
