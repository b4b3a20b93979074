import type { DeviceCategory } from '@/modules/component/device/DeviceCategory';
import { type AdminPage, messageButton } from '../../AdminPage';
import { area } from '../../Area';
import { paginate, search } from '../../lists';
import { html } from '../../pages/html';
import { samplePicture } from '../files/samplePicture';
import { deviceCategories } from '../referenceData/deviceCategories';
import { addStock, stockForm } from './addedStock';
import { bindDevice, changeDevice, changeStatus } from './bindDevice';
import { machineNumbers } from './BoundDevice';
import { deviceDetail } from './deviceDetail';
import { scanLabel } from './scanLabel';

interface Landing {
  /** Why the scanned device can't be accepted as it is. */
  message?: string;
  /** The label of the button that solves the problem. */
  button?: string;
  device?: unknown;
  par?: unknown;
  tabStatus?: string;
}

/** The page that the app opens if it can't accept a scanned device. The app closes it after handling the button. */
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

/** Selects the category of a device that gets a label. Otherwise the page adds machines to the stock. */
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

/** Labelled machines. */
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
