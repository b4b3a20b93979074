import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { Divisions } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import type { RegionTreeNode } from '@/services/places/regions';

/** Where a merchant keeps machines. */
export interface Warehouse extends Divisions {
  id: string;
  tenantId?: string;
  tenantName?: string;
  name?: string;
  address?: Partial<MapAddress>;
  /** Where its machines are let to. */
  storageScope?: { regions?: RegionTreeNode[]; tenantStorageId?: string };
  contacts?: string;
  phone?: string;
  remark?: string;
  images?: FileAttachment[] | null;
}
