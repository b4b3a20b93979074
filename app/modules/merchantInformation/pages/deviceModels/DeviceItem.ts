import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { FileAttachment } from '@/form/attachments/FileAttachment';

declare module '@/api/Calls' {
  interface Calls {
    'devices.deviceDetailList': (
      query: PagedQuery & { deviceId: string; state?: string },
    ) => PagedResult<DeviceItem>;
    'devices.deviceDetailAdd': (form: DeviceItemForm) => void;
    'devices.deviceDetailSave': (form: DeviceItemForm) => void;
    'devices.deviceDetailDel': (form: { id: string }) => void;
  }
}

/** The request that saves a machine. */
export interface DeviceItemForm extends Omit<DeviceItem, 'id' | 'stateDesc' | 'tenantId' | 'storageName'> {
  /** Missing for a new machine. */
  id?: string;
  deviceId: string;
  deviceNo: string;
  brand: string;
  brandId: string;
  storageId: string;
  state: NonNullable<DeviceItem['state']>;
}

/** A single machine of a model. */
export interface DeviceItem {
  id: string;
  tenantId?: string;
  deviceNo?: string;
  state?: 'NO_RENT' | 'DISPATCHING' | 'RENT';
  stateDesc?: string;
  brand?: string;
  brandId?: string;
  deviceType?: string;
  storageId?: string;
  storageName?: string;
  licensePlateNumber?: string;
  deviceSelfNumber?: string;
  madeTime?: string;
  workHours?: number | string;
  message?: string;
  pictures?: FileAttachment[];
}

export const ITEM_STATES = [
  { label: '待出租', value: 'NO_RENT' },
  { label: '调度中', value: 'DISPATCHING' },
  { label: '出租中', value: 'RENT' },
];
