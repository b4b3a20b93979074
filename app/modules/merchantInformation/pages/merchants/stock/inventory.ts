import { pickBy } from 'es-toolkit';
import type { PagedResult, PagedQuery } from '@/api/Calls';
import { type Stock, withTotal } from '@/modules/component/device/Stock';

declare module '@/api/Calls' {
  interface Calls {
    'merchantCenter.device.merchantBrands': (query: {
      merchantId: string;
    }) => { brandId: string; brandName: string }[];
    'merchantCenter.device.merchantCategories': (query: {
      merchantId: string;
    }) => { categoryId: string; categoryName: string }[];
    'merchantCenter.device.deviceInventories': (query: InventoryQuery) => PagedResult<DeviceInventory>;
    'merchantCenter.device.deviceInventoryDetail': (query: OfDevice) => DeviceInventory;
    'merchantCenter.device.editDeviceInventory': (
      form: OfDevice & { deviceWarehouseInventoryList: WarehouseInventory[] },
    ) => void;
  }
}

interface OfDevice {
  deviceBaseId: string;
  merchantId: string;
}

interface InventoryQuery extends PagedQuery {
  merchantId: string;
  categoryId?: string;
  brandId?: string;
}

/** Machines of one kind in one of the merchant's warehouses. */
export interface WarehouseInventory {
  /** Missing if no stock has been saved for the warehouse yet. */
  id?: string;
  warehouseId: string;
  warehouseName: string;
  totalCount: number;
  /** How many of them are free to rent. */
  count: number;
}

/** A kind of machine, with the merchant's stock of it. */
export interface DeviceInventory {
  deviceBaseId: string;
  deviceName?: string;
  image?: { url?: string } | null;
  deviceParamList: { name?: string; val?: string | number; unit?: string; renameParam?: unknown }[];
  deviceInventoryList: WarehouseInventory[];
}

export const inventoryTags = ({ deviceParamList = [] }: DeviceInventory): string[] =>
  deviceParamList
    .filter(({ renameParam, val }) => renameParam && val != null && val !== '')
    .map(({ name, val, unit }) => `${name ?? '-'}: ${val} ${unit ?? ''}`);

export const inventoryRows = ({ deviceInventoryList = [] }: DeviceInventory) =>
  deviceInventoryList
    .filter(({ totalCount }) => totalCount)
    .map(({ warehouseName, totalCount, count }) => ({
      name: `${warehouseName || '-'}：`,
      value: `共 ${totalCount} 台，闲置待租 ${count ?? 0} 台`,
    }));

/** Converts the counts to the shape that `StockSteppers` takes. */
export const stockOf = ({ totalCount = 0, count = 0 }: WarehouseInventory): Stock => ({
  totalCount,
  deviceCount: count,
});

/** Merges the user's changes since `opened` into `present`, the counts that the server has by now. */
export const mergedCounts = (
  opened: readonly WarehouseInventory[],
  counts: readonly Stock[],
  present: readonly WarehouseInventory[],
): Stock[] =>
  present.map(row => {
    const index = opened.findIndex(({ warehouseId }) => warehouseId === row.warehouseId);
    const before = stockOf(opened[index] ?? row);
    const changed = (count: unknown, which: string) => Number(count) !== Number(before[which as keyof Stock]);
    return { ...stockOf(row), ...pickBy({ ...counts[index] }, changed) };
  });

/** Builds the request. Numbers that are still being typed haven't been corrected on blur, so they are limited here. */
export const inventoryRequest = (
  stored: readonly WarehouseInventory[],
  counts: readonly Stock[],
): WarehouseInventory[] =>
  stored.map(({ id, warehouseId, warehouseName }, index) => {
    const total = Number(counts[index]?.totalCount ?? 0);
    const { deviceCount } = withTotal({ ...counts[index] }, total);
    return { ...(id && { id }), warehouseId, warehouseName, totalCount: total, count: Number(deviceCount) };
  });
