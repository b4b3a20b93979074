import type { FileAttachment } from '@/form/attachments/FileAttachment';

/** A single machine of a model. */
export interface DeviceItem {
  id: string;
  tenantId?: string;
  deviceNo?: string;
  state?: string;
  stateDesc?: string;
  brand?: string;
  brandId?: string;
  deviceType?: string;
  storageId?: string;
  storageName?: string;
  licensePlateNumber?: string;
  deviceSelfNumber?: string;
  madeTime?: string | null;
  workHours?: number | string;
  message?: string;
  pictures?: FileAttachment[] | null;
}

export const ITEM_STATES = [
  { label: '待出租', value: 'NO_RENT' },
  { label: '调度中', value: 'DISPATCHING' },
  { label: '出租中', value: 'RENT' },
];
