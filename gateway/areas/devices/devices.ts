import type { DeviceCategory } from '@/modules/component/device/DeviceCategory';
import { type AdminPage, messageButton } from '../../AdminPage';
import { area } from '../../Area';
import { paginate, search } from '../../lists';
import { html } from '../../pages/html';
import { samplePicture } from '../files/samplePicture';
import { deviceCategories } from '../lookUps/deviceCategories';
import { addStock, stockForm } from './addedStock';
import { bindDevice, changeDevice, changeStatus } from './bindDevice';
import { machineNumbers } from './BoundDevice';
import { deviceDetail } from './deviceDetail';
import { scanLabel } from './scanLabel';

interface Landing {
  /** Why a scanned device can't be taken as it is. */
  message?: string;
  /** What can be done about it. */
  button?: string;
  device?: unknown;
  par?: unknown;
  tabStatus?: string;
}

/** Where a scan leads that did not go through. The app closes the page when it has done what was pressed. */
const landing: AdminPage = {
  title: '扫码结果',
  show: (_call, { message, button, device, par, tabStatus }: Landing) =>
    html`<section>
      <p>${message}</p>
      ${button && messageButton(button, ['eventEmit', { key: 'QR_CODE_LANDING', data: { device, tabStatus, button, par } }])}
    </section>`,
};

const choice = ({ id, name }: DeviceCategory) => {
  const data = { deviceName: name, deviceBaseId: id, url: samplePicture(name)[0]?.url };
  return messageButton(name, ['eventEmit', { key: 'INSTANCE_CATEGORY_SELECT', data }], ['goBack']);
};

/** For a device that gets its label the category is all that the app wants to know; otherwise it is the stock that grows. */
const categorySelect: AdminPage = {
  title: '选择设备品类',
  show: (_call, { type }: { type?: string }) =>
    type === 'DEVICE_ENTRY'
      ? html`${deviceCategories.map(
          ({ name, subNode = [] }) =>
            html`<section>
              <h2>${name}</h2>
              ${subNode.map(choice)}
            </section>`,
        )}`
      : stockForm(),
  save: addStock,
};

/** Machines, and what becomes of their labels. */
export const devices = area({
  title: '设备',
  handlers: {
    'common.qrCode.scan': scanLabel,
    'merchantCenter.device.getDeviceInstanceDetail': ({ model }, { id }) => deviceDetail(model, id),
    'merchantCenter.device.bindingInstance': bindDevice,
    'merchantCenter.device.editBindingInstance': changeDevice,
    'merchantCenter.device.updateInstanceStatus': changeStatus,
    'merchantCenter.device.snNoList': ({ model }, { merchantId, snSearch, ...query }) =>
      paginate(search(machineNumbers(model.merchants.get(merchantId).id), snSearch, ['deviceSnNo']), query),
  },
  pages: {
    '/qr-code/landing': landing,
    '/device/category-select': categorySelect,
  },
});
