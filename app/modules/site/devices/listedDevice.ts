import { colorBy } from '@/kit/display/colorBy';
import { feeRow, identityRows, isWet, operatorText } from '@/modules/component/order/fulfillment';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { claimText } from '../claimText';
import type { Direction } from '../direction';
import type { SiteDevice } from '../records/SiteDevice';

interface ListedDevice {
  /** Its label was scanned on the site, and is the right one. */
  isChecked: (device: SiteDevice) => boolean;
  rows: (device: SiteDevice) => InfoCardItem[];
}

/** Who works with it. In one run a number could stand apart from its name. */
export const operatorLine = (
  { operators }: Pick<SiteDevice, 'operators'>,
  visible = operators.length > 0,
): InfoCardItem => ({ name: '机手：', value: operators.map(operatorText).join('、\n'), visible });

/** What lists tell of a device, on its way in and on its way out. */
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

/** A dedicated device counts once its label was scanned on the site. */
export const needsCheck = (direction: Direction, device: SiteDevice) =>
  !!device.qrCode && !LISTED_DEVICE[direction].isChecked(device);

/** The dispatcher has yet to look at its paper sheet; until then nothing can be done with the device. */
export const isUnderReview = ({ examineStatus }: Pick<SiteDevice, 'examineStatus'>) => examineStatus === 1;

/** Merchants know a dedicated machine by its full name. What the customer pays besides, or a claim of 0, is not for them. */
export const asMerchantSees = (device: SiteDevice): SiteDevice => ({
  ...device,
  deviceName: (device.qrCode && device.deviceFullName) || device.deviceName,
  serviceFee: undefined,
  compensateAmount: device.compensateAmount || undefined,
});
