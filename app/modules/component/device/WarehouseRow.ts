import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { Divisions } from '@/services/places/divisions';

declare module '@/api/Calls' {
  interface Calls {
    'warehouse.warehouseList': (query: PagedQuery & { tenantId?: string }) => PagedResult<WarehouseRow>;
    'merchantCenter.warehouse.list': (
      query: PagedQuery & { merchantId: string },
    ) => PagedResult<WarehouseRow>;
  }
}

/** A merchant's warehouse, as lists show it. */
export interface WarehouseRow extends Divisions {
  id: string;
  name: string;
  contacts?: string;
  phone?: string;
  deviceTotalCount?: number;
  deviceIdleCount?: number;
}
