import type { WarehouseBase } from '@/modules/merchantInformation/pages/warehouses/Warehouse';
import type { MapAddress } from '@/services/places/MapAddress';
import type { RegionTreeNode } from '@/services/places/regions';
import { addresses } from '../../model/addresses';
import { Records } from '../../model/Records';
import { samplePicture } from '../files/samplePicture';
import { placeTree } from '../referenceData/places';
import type { Merchant } from '../merchants/Merchant';

/** Where a merchant keeps machines. */
export interface Warehouse extends WarehouseBase {
  id: string;
  merchantId: string;
  addr: MapAddress;
  /** The regions where its machines can be rented. */
  regions: RegionTreeNode[];
}

/** The region tree of the address's city, with all of its districts. */
export const regionsAround = ({ provinceCode, cityCode }: MapAddress): RegionTreeNode[] => {
  const only = (regions: RegionTreeNode[] = [], wanted: string | number) =>
    regions.filter(({ code }) => code === String(wanted));
  return only(placeTree(), provinceCode).map(province => ({
    ...province,
    children: only(province.children, cityCode),
  }));
};

/** Every second sample merchant has a warehouse. */
export const warehouseRecords = (merchants: Merchant[]) =>
  new Records<Warehouse>(
    210001,
    merchants
      .filter((_merchant, index) => index % 2 === 0)
      .map(({ id: merchantId }, index) => {
        const addr = addresses[index % addresses.length]!;
        return {
          merchantId,
          name: `${addr.districtName}${index + 1}号仓库`,
          addr,
          regions: regionsAround(addr),
          ...(index === 0 && {
            contacts: '徐国庆',
            phone: '13912340001',
            remark: '夜间进出请提前一天预约。',
            images: samplePicture('仓库大门'),
          }),
        };
      }),
  );
