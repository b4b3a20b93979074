import { mapValues } from 'es-toolkit';
import { enumTable } from './enumTable';

/** Why an opportunity was lost. */
const REASON = enumTable({
  IntendLessThan: { value: 'INTEND_LESS_THAN', label: '合作意愿不足' },
  PriceNotAgreed: { value: 'PRICE_NOT_AGREED', label: '价格未谈拢' },
  NoLeaseDevice: { value: 'NO_LEASE_DEVICE', label: '无可租设备' },
  DiscontinueOperation: { value: 'DISCONTINUE_OPERATION', label: '停止经营' },
  RobbedOfSingle: { value: 'ROBBED_OF_SINGLE', label: '被抢单' },
  DeviceCannotTransfers: { value: 'DEVICE_CANNOT_TRANSFERS', label: '设备无法调拨' },
  Other: { value: 'OTHER', label: '其他' },
});

export const DefeatCode = mapValues(REASON, ({ value }) => value);
export const Defeat = Object.values(REASON);
