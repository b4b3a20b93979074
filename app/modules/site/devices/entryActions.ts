import type { Action } from '@/kit/screen/Action';
import { Authority } from '@/stores/Authority';
import type { SiteDevice } from '../records/SiteDevice';
import { isUnderReview } from './listedDevice';

const isWaiting = (device: SiteDevice) =>
  device.status === 'WAITING_CONFIRM_APPROACH' && !isUnderReview(device);

export const refuseEntry: Action<SiteDevice> = {
  name: '拒绝进场',
  code: Authority.enterApply.enterConfirmRefuse,
  when: isWaiting,
  run: ({ serviceDeviceId, deviceName, serialNumber, qrCode }) =>
    $navigate('RefuseEnter', { serviceDeviceId, deviceName, serialNumber, qrCode }),
};

export const editEntryAction: Action<SiteDevice> = {
  name: '修改进场信息',
  code: Authority.enterApply.enterConfirmEditEnterInfo,
  when: isWaiting,
  run: ({ serviceDeviceId }) => $navigate('ChangeEnterInfo', { serviceDeviceId }),
};

/** Until the customer has confirmed a device, it can be refused, and the notes of its handover corrected. */
export const entryActions = [refuseEntry, editEntryAction];
