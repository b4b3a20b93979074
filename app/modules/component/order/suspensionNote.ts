import type { SUSPENSION_DEVICE_STATUS } from '@/config/enums/suspensionEnums';
import { formatDate } from '@/services/dates';

/** The suspension of a device: a time in which no rent is paid for it. */
export interface SuspensionOfDevice {
  deviceStatus?: keyof typeof SUSPENSION_DEVICE_STATUS;
  beginTime?: string;
  endTime?: string;
}

const moment = (time?: string) => formatDate(time, 'MM-DD HH:mm');

/** Says that a device is suspended, or will be. Returns undefined if the suspension is over. */
export function suspensionNote(
  { deviceStatus, beginTime, endTime }: SuspensionOfDevice = {},
  pending = '有待处理的报停',
): string | undefined {
  const texts = { SUSPENSION: '设备报停中', UPCOMING: '有即将开始的报停', PENDING: pending, END: undefined };
  const text = deviceStatus && texts[deviceStatus];
  return text && `${text}(${moment(beginTime)}至${moment(endTime)})`;
}
