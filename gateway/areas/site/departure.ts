import type { LoadedDevice } from '@/modules/site/records/EnterNoticeDevice';
import { Authority } from '@/stores/Authority';
import { area } from '../../Area';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { deviceDetail } from '../devices/deviceDetail';
import { readVehicle } from './carriers';
import { departurePage } from './departurePage';
import { deviceRecord, lineOf } from './deviceRecord';
import { readableEnterNotice } from './enterNotices';
import { noticeLines } from './enterRecords';
import { depart, type LoadedMachine } from './enterWorkflow';
import { faultOf, machineWith } from './labelledMachines';
import { requireReadable } from './siteRights';
import { vehicleRecord } from './vehicleRecord';

const codes = Authority.enterNotify;

/** Refuses a labelled machine that doesn't fit the order. */
function requireFitting(model: Model, subletId: string, qrCode: string): void {
  const machine = machineWith(model, qrCode);
  const fault = faultOf(model, subletId, machine);
  if (fault === 'QR_STATUS_INVALID') refuse('该二维码没有绑定设备');
  if (fault === 'OTHER_TENANT_DEVICE') refuse('该设备属于其他商户，不能装车');
  if (fault === 'MODEL_NOT_SATISFIED')
    refuse(`设备型号不符合要求，需要${lineOf(model, subletId).deviceName}`);
  if (fault) refuse(`该设备${deviceDetail(model, machine?.id).statusDesc}，不能装车`);
}

/** Refuses a serial number that another machine in service has. */
export function requireUnusedNumber(model: Model, serialNumber: string, own?: string): void {
  requireFields({ serialNumber }, { serialNumber: '设备编号' });
  const isElsewhere = where(model.serviceDevices.all, { serialNumber }).some(
    ({ id, status }) => id !== own && !['REFUSE_APPROACH', 'COMPLETE_EXIT'].includes(status),
  );
  if (isElsewhere) refuse(`设备编号${serialNumber}正在其他服务中，请核对`);
}

function readLoad(model: Model, noticeId: string, device: LoadedDevice): LoadedMachine {
  const {
    serviceDeviceId: awaitedMachineId,
    qrCode,
    operators,
    enterDeviceRemarks,
    uploadFileModels,
  } = device;
  const [awaited] = where(model.awaitedMachines.all, { id: awaitedMachineId, noticeId });
  if (!awaited) refuse('已有其他设备装车，请刷新后重试');
  if (qrCode) requireFitting(model, awaited.subletId, qrCode);
  const machine = machineWith(model, qrCode);
  const serialNumber = machine?.deviceNo ?? device.serialNumber.trim();
  requireUnusedNumber(model, serialNumber);
  if (lineOf(model, awaited.subletId).leasingModel === 'WET_LEASE' && !operators.length)
    refuse('需添加机手！');
  return {
    awaitedMachineId,
    serialNumber,
    qrCode,
    operators,
    enterDeviceRemarks,
    selfNo: machine?.selfNo,
    logisticsFiles: uploadFileModels,
  };
}

function readLoads(model: Model, noticeId: string, devices: LoadedDevice[]): LoadedMachine[] {
  if (!devices.length) refuse('请添加装车设备');
  const loads = devices.map(device => readLoad(model, noticeId, device));
  for (const field of ['awaitedMachineId', 'serialNumber'] as const)
    if (new Set(loads.map(load => load[field])).size < loads.length) refuse('装车设备重复，请核对');
  return loads;
}

/** A vehicle of the notice that can still be loaded. */
function loadableVehicle(model: Model, noticeId: string, id: string | undefined) {
  const vehicle = model.vehicles.get(id);
  if (vehicle.noticeId !== noticeId) refuse('车辆不属于该通知单');
  return vehicle.arriveTime ? refuse('该车辆已到达现场，不能再装车') : vehicle;
}

/** Merchants load machines onto vehicles and send them. */
export const departure = area({
  title: '发车',
  handlers: {
    'enterNotice.getPreInfo': (call, { enterNoticeId }) =>
      noticeLines(call.model, readableEnterNotice(call, enterNoticeId)),

    'enter.preAddCheck': (
      call,
      { enterNoticeId, requiredDeviceCategoryId: deviceCategoryId, serviceDevice },
    ) => {
      const lines = noticeLines(call.model, readableEnterNotice(call, enterNoticeId));
      const [line] = where(lines, { deviceCategoryId });
      requireFitting(
        call.model,
        line?.enterNoticeDeviceId ?? refuse('通知单中没有该型号'),
        serviceDevice.qrCode,
      );
    },

    'enterNotice.enterDeviceConfirm': (call, { serviceDevices, logisticsId, ...form }) => {
      const { model } = call;
      requirePermission(call.user, codes.enterNotifyDeviceConfirm);
      const { id: noticeId } = readableEnterNotice(call, form.enterNoticeId);
      const loads = readLoads(model, noticeId, serviceDevices);
      const { logisticsMethod } = form;
      if (logisticsMethod === 'PLATFORM') requireFields({ logisticsId }, { logisticsId: '物流信息' });
      else requireFields(form, { preTime: '预计到达时间' });
      const vehicle =
        logisticsMethod === 'PLATFORM'
          ? loadableVehicle(model, noticeId, logisticsId)
          : model.vehicles.add({ ...readVehicle(form), noticeId, logisticsMethod });
      depart(model, vehicle.id, loads);
    },

    'enterNotice.editLogisticsInfo': (call, { logisticsId, enterNoticeId }) => {
      const { model } = call;
      const notice = readableEnterNotice(call, enterNoticeId);
      const load = model.serviceDevices.all.filter(({ enter }) => enter.vehicleId === logisticsId);
      return {
        ...vehicleRecord(model.vehicles.get(logisticsId)),
        serviceDevices: noticeLines(model, notice).map(line => ({
          ...line,
          remainNum: line.serviceDeviceId.length,
          remainServiceDeviceIds: line.serviceDeviceId,
          serviceDevices: where(load, { subletId: line.enterNoticeDeviceId }).map(device =>
            deviceRecord(model, device),
          ),
        })),
      };
    },
    'enterNotice.addDevice': (call, { enterNoticeId, logisticsId, serviceDevices }) => {
      requirePermission(call.user, codes.enterNotifyLogisticsInfoEdit);
      const { id: noticeId } = readableEnterNotice(call, enterNoticeId);
      const vehicle = loadableVehicle(call.model, noticeId, logisticsId);
      depart(call.model, vehicle.id, readLoads(call.model, noticeId, serviceDevices));
    },
    // `simpleEdit` corrects only the number, once the machine is on the site.
    'enterNotice.updateDevice': (call, form: LoadedDevice & { simpleEdit?: true }) => {
      const { model } = call;
      requirePermission(call.user, codes.enterNotifyLogisticsInfoEdit, Authority.enterApply.enterApplyUpdate);
      const device = model.serviceDevices.get(form.serviceDeviceId);
      requireReadable(call, device.orderId);
      if (!['ALREADY_DEPART', 'ALREADY_ARRIVE'].includes(device.status))
        refuse('设备状态已变化，请刷新后重试');
      if (device.qrCode) refuse('专供设备的编号不能修改');
      const serialNumber = form.serialNumber.trim();
      requireUnusedNumber(model, serialNumber, device.id);
      device.serialNumber = serialNumber;
      if (form.simpleEdit) return;
      device.operators = form.operators;
      device.enter.enterDeviceRemarks = form.enterDeviceRemarks;
      device.enter.logisticsFiles = form.uploadFileModels;
    },
  },
  pages: { '/delivery': departurePage },
});
