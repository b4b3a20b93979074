import type { MapAddress } from '@/services/places/MapAddress';
import { addresses } from '../../model/addresses';
import { Records } from '../../model/Records';
import type { Merchant } from '../merchants/Merchant';

/** Where a merchant keeps machines. */
export interface Warehouse {
  id: string;
  merchantId: string;
  name: string;
  contacts?: string;
  phone?: string;
  addr: MapAddress;
}

/** Every other merchant has one. */
export const warehouseRecords = (merchants: Merchant[]) =>
  new Records<Warehouse>(
    210001,
    merchants
      .filter((_merchant, number) => number % 2 === 0)
      .map(({ id: merchantId, addr }, number) => ({
        merchantId,
        name: `${addr.districtName}${number + 1}号仓库`,
        addr: addresses[number % addresses.length]!,
      })),
  );
