import type { VehicleEntry } from '@/modules/site/records/LogisticsVehicle';
import { Authority } from '@/stores/Authority';
import { type Call, area } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse, requirePermission, requireFields, requireMobile } from '../../refuse';
import { readableEnterNotice } from './enterNotices';
import { readableExitNotice } from './exitNotices';
import { vehiclesOf } from './vehicleRecord';

const codes = Authority.logistics;

/** The entry or exit notice with that id. */
function noticeOf(call: Call, id: string) {
  const isComing = where(call.model.enterNotices.all, { id }).length > 0;
  return (isComing ? readableEnterNotice : readableExitNotice)(call, id);
}

/** Checks what was entered about a vehicle. */
export function readVehicle(form: Partial<VehicleEntry>): VehicleEntry {
  const { transportNumber = '', driverName, driverPhone = '', urgentPhone, preTime } = form;
  requireFields({ transportNumber, driverPhone }, { transportNumber: '车牌号', driverPhone: '司机电话' });
  requireMobile(driverPhone, '司机电话');
  requireMobile(urgentPhone, '紧急联系电话');
  return { transportNumber, driverName, driverPhone, urgentPhone, preTime };
}

const devicesOnVehicle = ({ serviceDevices }: Model, vehicleId: string) =>
  serviceDevices.all.filter(({ enter }) => enter.vehicleId === vehicleId);

/** The vehicles of entry and exit notices. */
export const carriers = area({
  title: '承运车辆',
  handlers: {
    'logistics.list': (call, query) => vehiclesOf(call.model, [noticeOf(call, query.fulfillId)]),
    'logistics.add': (call, form) => {
      requirePermission(call.user, codes.logisticsCreate);
      const { id: noticeId, applyId, logisticsMethod } = noticeOf(call, form.fulfillId);
      const vehicle = readVehicle(form);
      const [apply] = where(call.model.enterApplies.all, { id: applyId });
      const preTime = vehicle.preTime ?? apply?.preEntryTime;
      call.model.vehicles.add({ ...vehicle, preTime, noticeId, logisticsMethod });
    },
    'logistics.del': (call, { logisticsId }) => {
      const { model } = call;
      requirePermission(call.user, codes.logisticsDelete);
      noticeOf(call, model.vehicles.get(logisticsId).noticeId);
      if (devicesOnVehicle(model, logisticsId).length) refuse('该车辆已装车发出，不能删除');
      model.vehicles.remove(logisticsId);
    },
    'enterNotice.saveLogistics': (call, { logisticsId, newLogisticsId = logisticsId, ...form }) => {
      const { model, user } = call;
      requirePermission(user, codes.logisticsEdit, Authority.enterNotify.enterNotifyLogisticsInfoEdit);
      const { id: noticeId } = noticeOf(call, form.fulfillId);
      const [former, vehicle] = [logisticsId, newLogisticsId].map(id => model.vehicles.get(id));
      if (former?.noticeId !== noticeId || vehicle?.noticeId !== noticeId) refuse('车辆不属于该通知单');
      const { preTime, ...entry } = readVehicle(form);
      Object.assign(vehicle, entry, { logisticsMethod: form.logisticsMethod });
      if (!vehicle.arriveTime) vehicle.preTime = preTime ?? vehicle.preTime;
      if (former === vehicle) return;

      // The machines move to the other vehicle. The former one is deleted, unless it belongs to the platform.
      for (const { enter } of devicesOnVehicle(model, former.id)) enter.vehicleId = vehicle.id;
      if (former.logisticsMethod !== 'PLATFORM') model.vehicles.remove(former.id);
    },
  },
});
