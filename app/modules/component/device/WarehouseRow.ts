import type { Page, PageQuery } from '@/api/Calls';
import type { Divisions } from '@/services/places/divisions';

declare module '@/api/Calls' {
  interface Calls {
    'warehouse.warehouseList': (query: PageQuery & { tenantId?: string }) => Page<WarehouseRow>;
    'merchantCenter.warehouse.list': (query: PageQuery & { merchantId: string }) => Page<WarehouseRow>;
  }
}

/** Where a merchant keeps machines, as lists tell it. */
export interface WarehouseRow extends Divisions {
  id: string;
  name: string;
  contacts?: string;
  phone?: string;
  deviceTotalCount?: number;
  deviceIdleCount?: number;
}
