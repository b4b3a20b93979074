import { api } from '@/api/api';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { identityRows } from '@/modules/component/order/fulfillment';
import { Authority } from '@/stores/Authority';
import { claimText } from '../claimText';
import type { Direction } from '../direction';
import type { SiteConfirmation } from '../records/SiteConfirmation';
import type { SiteDevice } from '../records/SiteDevice';

/** A confirmation of an entry or an exit, with the same field names for both. */
export interface ShownConfirmation extends SiteConfirmation {
  id: string;
  /** The number of the confirmation. Only confirmations of entries show it. */
  confirmationCode?: string;
  customerConfirmPhone?: string;
  applyCode: string;
  openApply: () => void;
}

interface ConfirmationDirection {
  load: (id: string) => Promise<ShownConfirmation>;
  pass: { code: string; text: string; send: (id: string) => Promise<unknown> };
  reject: {
    code: string;
    send: (id: string, rejectedReason: string) => Promise<unknown>;
    open: (id: string) => void;
  };
  rows: (device: SiteDevice, fees: InfoCardItem) => InfoCardItem[];
}

export const CONFIRMATION_DIRECTIONS: Record<Direction, ConfirmationDirection> = {
  enter: {
    load: async id => {
      const confirmation = await api.enterConfirm.detail({ enterConfirmId: id });
      const { enterApplyId, enterApplyCode: applyCode, enterConfirmCode: confirmationCode } = confirmation;
      const openApply = () => $navigate('EnterApplyDetail', { enterApplyId });
      return { ...confirmation, id, confirmationCode, applyCode, openApply };
    },
    pass: {
      code: Authority.enterConfirm.examinePass,
      text: '请确保进场确认单中的起租时间、交付信息与纸质确认单中的信息一致。',
      send: enterConfirmId => api.enterConfirm.examinePass({ enterConfirmId }),
    },
    reject: {
      code: Authority.enterConfirm.examineReject,
      send: (enterConfirmId, rejectedReason) =>
        api.enterConfirm.examineReject({ enterConfirmId, rejectedReason }),
      open: enterConfirmId => $navigate('EnterConfirmReject', { enterConfirmId }),
    },
    rows: (device, fees) => [
      ...identityRows(device),
      { name: '设备服务单：', value: device.serviceDeviceCode },
      { name: '设备型号：', value: device.deviceName },
      { name: '实际到达时间：', value: device.arriveTime },
      { name: '进场起租时间：', value: device.leaseBeginTime },
      { name: '随机附件：', value: device.enterDeliverRemarks },
      { name: '运行时间：', value: device.enterUsageTime },
      fees,
      { name: '设备交付备注：', value: device.enterDeliverDesc },
    ],
  },
  exit: {
    load: async id => {
      const confirmation = await api.exitConfirm.detail({ exitConfirmId: id });
      const { exitApplyId, exitApplyCode: applyCode } = confirmation;
      return {
        ...confirmation,
        id,
        applyCode,
        openApply: () => $navigate('ExitApplyDetail', { exitApplyId }),
      };
    },
    pass: {
      code: Authority.exitConfirm.examinePass,
      text: '请确保退场确认单中的退租时间、验收信息与纸质确认单中的信息一致。',
      send: exitConfirmId => api.exitConfirm.examinePass({ exitConfirmId }),
    },
    reject: {
      code: Authority.exitConfirm.examineReject,
      send: (exitConfirmId, rejectedReason) =>
        api.exitConfirm.examineReject({ exitConfirmId, rejectedReason }),
      open: exitConfirmId => $navigate('ExitConfirmReject', { exitConfirmId }),
    },
    rows: (device, fees) => [
      ...identityRows(device),
      { name: '设备服务单：', value: device.serviceDeviceCode },
      { name: '设备型号：', value: device.deviceName },
      { name: '实际退租时间：', value: device.leaseEndTime },
      { name: '退场随机附件：', value: device.exitDeliverRemarks },
      { name: '设备验收情况：', value: device.exitDeliverDesc },
      fees,
      { name: '设备索赔：', value: claimText(device, { by: 'compensateAmount', none: '无需赔偿' }) },
    ],
  },
};
