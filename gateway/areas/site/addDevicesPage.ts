import { type AdminPage, messageButton } from '../../AdminPage';
import { where } from '../../lists';
import { html } from '../../pages/html';
import { refuse } from '../../refuse';
import { lineOf } from './deviceRecord';
import { readableExitApply } from './exitApplies';
import { addToExit } from './exitWorkflow';

interface ExitPage {
  exitApplyId?: string;
}

/** Adds more machines of the order to an exit application. */
export const addDevicesPage: AdminPage = {
  title: '添加退场设备',
  show(call, { exitApplyId = '' }: ExitPage) {
    const { orderId } = readableExitApply(call, exitApplyId);
    const rented = where(call.model.serviceDevices.all, { orderId, status: 'RENTING' });
    if (!rented.length)
      return html`<section>
        <p>没有其他在租设备</p>
        ${messageButton('返回', ['back'])}
      </section>`;
    return html`<section>
      <form>
        ${rented.map(
          ({ id, subletId, serialNumber }) =>
            html`<label
              ><input
                type="checkbox"
                name="${id}"
                style="width: 24px; height: 24px; vertical-align: middle"
              />
              ${serialNumber} ${lineOf(call.model, subletId).deviceName}</label
            >`,
        )}
        <button>添加</button>
      </form>
    </section>`;
  },
  save(call, form: Record<string, string>, { exitApplyId = '' }: ExitPage) {
    const { id } = readableExitApply(call, exitApplyId);
    const devices = Object.keys(form).map(deviceId => call.model.serviceDevices.get(deviceId));
    if (!devices.length) refuse('请选择设备');
    addToExit(call.model, id, devices);
    return [['back']];
  },
};
