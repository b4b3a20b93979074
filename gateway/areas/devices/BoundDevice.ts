import { Records } from '../../model/Records';
import { addresses } from '../../model/addresses';
import { deviceCategories } from '../lookUps/deviceCategories';
import type { Merchant } from '../merchants/Merchant';

/** A single machine of a merchant that carries a label. */
export interface BoundDevice {
  id: string;
  merchantId: string;
  categoryId: string;
  deviceNoType: 'UNIQUE_NO' | 'CAR_NO';
  deviceNo: string;
  status: 'WAIT_ONLINE' | 'ONLINE_WAIT_USE' | 'IN_SERVICE' | 'STOP_SERVICE';
  /** Where its label was put on. */
  lat: number;
  lng: number;
}

/** One machine of each of the first two merchants. */
export const boundDeviceRecords = (merchants: Merchant[]) =>
  new Records<BoundDevice>(
    510001,
    merchants.slice(0, 2).map(({ id: merchantId }, number) => ({
      merchantId,
      categoryId: deviceCategories[number]!.subNode![0]!.id,
      deviceNoType: 'UNIQUE_NO',
      deviceNo: `SN2024${String(number + 1).padStart(4, '0')}`,
      status: 'ONLINE_WAIT_USE',
      lat: addresses[number]!.latitude,
      lng: addresses[number]!.longitude,
    })),
  );
