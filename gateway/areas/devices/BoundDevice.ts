import type { FileAttachment } from '@/form/attachments/FileAttachment';
import { Records } from '../../model/Records';
import { samplePicture } from '../files/samplePicture';
import { deviceCategories } from '../referenceData/deviceCategories';
import type { Warehouse } from '../warehouses/Warehouse';

/** A single machine of a merchant that carries a label. */
export interface BoundDevice {
  id: string;
  merchantId: string;
  categoryId: string;
  deviceNoType: 'UNIQUE_NO' | 'CAR_NO';
  deviceNo: string;
  /** The merchant's own name for it. */
  selfNo?: string;
  warehouseId: string;
  status: 'WAIT_ONLINE' | 'ONLINE_WAIT_USE' | 'IN_SERVICE' | 'STOP_SERVICE';
  /** Photos of each side, and of the name plate. */
  images: { directionEnum: string; uploadFileModel: FileAttachment }[];
  /** Where its label was put on. */
  lat: number;
  lng: number;
}

/** The serial numbers of a merchant's machines, with a label or without. */
export const machineNumbers = (merchantId: string) =>
  Array.from({ length: 24 }, (_, index) => ({
    id: `${merchantId}${String(index + 1).padStart(2, '0')}`,
    deviceSnNo: `SN${merchantId.slice(-3)}${String(index + 1).padStart(4, '0')}`,
  }));

const PICTURES = { FORNT: '正面', BACK: '背面', LEFT: '左侧', RIGHT: '右侧', NAME_PLATE: '铭牌' };

/** A machine in a warehouse that is free to be rented. */
export const freeMachine = (
  { id: warehouseId, merchantId, addr }: Warehouse,
  categoryId: string,
  deviceNo: string,
): Omit<BoundDevice, 'id'> => ({
  merchantId,
  categoryId,
  deviceNo,
  warehouseId,
  deviceNoType: 'UNIQUE_NO',
  selfNo: `${Number(deviceNo.slice(-2))}号机`,
  status: 'ONLINE_WAIT_USE',
  images: Object.entries(PICTURES).map(([directionEnum, name]) => ({
    directionEnum,
    uploadFileModel: samplePicture(name)[0]!,
  })),
  lat: addr.lat,
  lng: addr.lng,
});

/** A sample machine in each of the first two warehouses, which belong to different merchants. */
export const boundDeviceRecords = (warehouses: Warehouse[]) =>
  new Records<BoundDevice>(
    510001,
    warehouses
      .slice(0, 2)
      .map((warehouse, index) =>
        freeMachine(
          warehouse,
          deviceCategories[index]!.subNode![0]!.id,
          machineNumbers(warehouse.merchantId)[0]!.deviceSnNo,
        ),
      ),
  );
