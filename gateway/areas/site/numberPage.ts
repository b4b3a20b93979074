import { type AdminPage, inputRow } from '../../AdminPage';
import { html } from '../../pages/html';
import { requireFields } from '../../refuse';

interface EditedDevice {
  serviceDeviceId?: string;
  serialNumber?: string;
  tabStatus?: string;
}

/** Asks for the number of the machine that really came. The app then saves it. */
export const numberPage: AdminPage = {
  title: '修改设备信息',
  show: (_call, { serialNumber }: EditedDevice) =>
    html`<section>
      <form>
        ${inputRow('设备编号', 'serialNumber', serialNumber)}
        <button>保存</button>
      </form>
    </section>`,
  save(_call, form: { serialNumber: string }, { serviceDeviceId, tabStatus }: EditedDevice) {
    requireFields(form, { serialNumber: '设备编号' });
    const data = { tabStatus, serviceDeviceId, serialNumber: form.serialNumber };
    return [['eventEmit', { key: 'DELIVERY_DEVICE', data }], ['back']];
  },
};
