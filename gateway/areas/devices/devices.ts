import { type AdminPage, askButton } from '../../AdminPage';
import type { Area } from '../../Area';
import { html } from '../../pages/html';
import { samplePicture } from '../files/samplePicture';
import { type DeviceCategory, deviceCategories } from '../lookUps/deviceCategories';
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
      ${button && askButton(button, ['eventEmit', { key: 'QR_CODE_LANDING', data: { device, tabStatus, button, par } }])}
    </section>`,
};

const choice = ({ id, name }: DeviceCategory) => {
  const data = { deviceName: name, deviceBaseId: id, url: samplePicture(name)[0]?.url };
  return askButton(name, ['eventEmit', { key: 'INSTANCE_CATEGORY_SELECT', data }], ['goBack']);
};

const categorySelect: AdminPage = {
  title: '选择设备品类',
  show: () =>
    html`${deviceCategories.map(
      ({ name, subNode = [] }) =>
        html`<section>
          <h2>${name}</h2>
          ${subNode.map(choice)}
        </section>`,
    )}`,
};

/** Machines, and what becomes of their labels. */
export const devices: Area = {
  title: '设备',
  handlers: { 'common.qrCode.scan': scanLabel },
  pages: {
    '/qr-code/landing': landing,
    '/device/category-select': categorySelect,
  },
};
