import { Records } from '../../model/Records';
import type { BoundDevice } from './BoundDevice';

/** A printed QR code with an eight-digit number. */
export interface DeviceLabel {
  id: string;
  qrcodeNo: string;
  /** The machine that carries it. */
  deviceId?: string;
}

/** 10000001 and 10000002 are on machines, 10000003 and the next one are still free. */
export const deviceLabelRecords = (devices: BoundDevice[]) =>
  new Records<DeviceLabel>(
    520001,
    Array.from({ length: devices.length + 2 }, (_, index) => ({
      qrcodeNo: String(10000001 + index),
      deviceId: devices[index]?.id,
    })),
  );
