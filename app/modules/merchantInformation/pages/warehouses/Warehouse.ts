import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { WarehouseRow } from '@/modules/component/device/WarehouseRow';
import type { Divisions } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import type { RegionTreeNode } from '@/services/places/regions';

declare module '@/api/Calls' {
  interface Calls {
    'warehouse.warehouseDetails': (query: { id: string }) => Warehouse;
    /** Answers with the warehouse's id. */
    'warehouse.add': (form: WarehouseForm) => string;
    'warehouse.edit': (form: WarehouseForm) => void;
    'warehouse.delete': (query: { id: string }) => void;
  }
}

/** What is sent to save a warehouse. The region stands beside the address. */
export interface WarehouseForm extends Divisions {
  /** Only of a warehouse that is there already. */
  id?: string;
  tenantId: string;
  name: string;
  address: Partial<MapAddress>;
  storageScope: { regions: RegionTreeNode[]; tenantStorageId?: string };
  contacts?: string;
  phone?: string;
  remark?: string;
  images?: FileAttachment[];
}

/** Everything the server knows of one warehouse. */
export interface Warehouse extends Omit<WarehouseRow, 'deviceTotalCount' | 'deviceIdleCount'> {
  tenantId?: string;
  tenantName?: string;
  address?: MapAddress;
  /** Where its machines are let to. */
  storageScope?: { regions?: RegionTreeNode[]; tenantStorageId?: string };
  remark?: string;
  images?: FileAttachment[];
}
