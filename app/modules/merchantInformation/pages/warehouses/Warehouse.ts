import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { Divisions } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import type { RegionTreeNode } from '@/services/places/regions';

declare module '@/api/Calls' {
  interface Calls {
    'warehouse.warehouseDetails': (query: { id: string }) => Warehouse;
    /** Returns the warehouse's id. */
    'warehouse.add': (form: WarehouseForm) => string;
    'warehouse.edit': (form: WarehouseForm) => void;
    'warehouse.delete': (query: { id: string }) => void;
  }
}

/** What the record of a warehouse and the request that saves it have in common. */
export interface WarehouseBase {
  name: string;
  contacts?: string;
  phone?: string;
  remark?: string;
  images?: FileAttachment[];
}

/** The request that saves a warehouse. The region of its address is sent in fields of its own. */
export interface WarehouseForm extends WarehouseBase, Divisions {
  /** Missing for a new warehouse. */
  id?: string;
  tenantId: string;
  address: Partial<MapAddress>;
  storageScope: { regions: RegionTreeNode[]; tenantStorageId?: string };
}

/** Everything the server knows of one warehouse. */
export interface Warehouse extends WarehouseBase, Divisions {
  id: string;
  tenantId?: string;
  tenantName?: string;
  address?: MapAddress;
  /** The regions that its machines are rented out to. */
  storageScope?: { regions?: RegionTreeNode[]; tenantStorageId?: string };
}
