import { pick } from 'es-toolkit';
import type { Stock } from '@/modules/component/device/Stock';
import type { WarehouseRow } from '@/modules/component/device/WarehouseRow';
import type { PlacedStock, WarehouseStockCount } from './DeviceModel';

const ONE: Stock = { totalCount: 1, deviceCount: 1 };

const stockOf = (warehouse: WarehouseRow, { totalCount, deviceCount }: Stock): PlacedStock => ({
  ...pick(warehouse, ['provinceName', 'cityName', 'districtName']),
  storageId: warehouse.id,
  storageName: warehouse.name,
  totalCount,
  deviceCount,
});

/** The stock in the chosen warehouses, in the order of `warehouses`. One without a count starts with one machine. */
export const stockIn = (
  ids: readonly string[],
  warehouses: readonly WarehouseRow[],
  counts: readonly WarehouseStockCount[],
): PlacedStock[] =>
  warehouses
    .filter(({ id }) => ids.includes(id))
    .map(warehouse => stockOf(warehouse, counts.find(({ storageId }) => storageId === warehouse.id) ?? ONE));
