import type { WarehouseRow } from '@/modules/component/device/WarehouseRow';
import { divisionsOf } from '@/services/places/divisions';
import type { StockCount } from './DeviceModel';

const oneIn = ({ id, name, ...place }: WarehouseRow): StockCount => ({
  ...divisionsOf(place),
  storageId: id,
  storageName: name,
  totalCount: 1,
  deviceCount: 1,
});

/** The stock in those warehouses, in their order. What was counted stays; where nothing was, there is one machine. */
export const stockIn = (
  ids: readonly string[],
  warehouses: readonly WarehouseRow[],
  counts: readonly StockCount[],
): StockCount[] =>
  warehouses
    .filter(({ id }) => ids.includes(id))
    .map(warehouse => counts.find(({ storageId }) => storageId === warehouse.id) ?? oneIn(warehouse));
