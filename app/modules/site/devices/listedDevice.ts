import { colorBy } from '@/kit/display/colorBy';
import { feeRow, identityRows, isWet, operatorText } from '@/modules/component/order/fulfillment';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { claimText } from '../claimText';
import type { Direction } from '../direction';
import type { SiteDevice } from '../records/SiteDevice';

interface ListedDevice {
  /** Whether the label of the device was scanned on the site, and is the right one. */
  isChecked: (device: SiteDevice) => boolean;
  rows: (device: SiteDevice) => InfoCardItem[];
}

/** The machine operators, one per line. A phone number might be wrapped away from its name otherwise. */
export const operatorLine = (
  { operators }: Pick<SiteDevice, 'operators'>,
  visible = operators.length > 0,
): InfoCardItem => ({ name: '机手：', value: operators.map(operatorText).join('、\n'), visible });

/** What lists show of a device, at an entry and at an exit. */
export const LISTED_DEVICE: Record<Direction, ListedDevice> = {
  enter: {
    isChecked: ({ arriveVerified }) => arriveVerified === 'VERIFIED',
    rows: device => [
      ...identityRows(device),
      { name: '设备型号：', value: device.deviceName },
      operatorLine(device, isWet(device)),
      {
        name: '进场起租时间：',
        value: device.leaseBeginTime,
        visible: !!device.leaseBeginTime && device.status !== 'REFUSE_APPROACH',
      },
      feeRow(device),
    ],
  },
  exit: {
    isChecked: ({ leaveVerified }) => leaveVerified === 'VERIFIED',
    rows: device => [
      ...identityRows(device),
      { name: '计划退租时间：', value: device.preLeaseEndTime },
      { name: '实际退租时间：', value: device.leaseEndTime, visible: !!device.leaseEndTime },
      feeRow(device),
      operatorLine(device),
      {
        name: '设备索赔：',
        value: claimText(device, { by: 'compensateReason', none: '', zero: true }),
        visible: !!device.compensateReason,
      },
    ],
  },
};

export const stateColor = colorBy({ green: ['ALREADY_DEPART', 'ALREADY_ARRIVE'], gray: ['CANCEL'] }, 'brown');

/** Whether the label of a dedicated device (专供设备) still has to be scanned on the site. Others have no label. */
export const needsCheck = (direction: Direction, device: SiteDevice) =>
  !!device.qrCode && !LISTED_DEVICE[direction].isChecked(device);

/** Whether the dispatcher still has to review the device's paper confirmation. Until then, the device is locked. */
export const isUnderReview = ({ examineStatus }: Pick<SiteDevice, 'examineStatus'>) => examineStatus === 1;

/** A device as merchants see it: dedicated ones with their full name, none with the customer's fees or a claim of 0. */
export const asMerchantSees = (device: SiteDevice): SiteDevice => ({
  ...device,
  deviceName: (device.qrCode && device.deviceFullName) || device.deviceName,
  serviceFee: undefined,
  compensateAmount: device.compensateAmount || undefined,
});
