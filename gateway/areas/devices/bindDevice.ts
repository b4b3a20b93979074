import { pick } from 'es-toolkit';
import type { DeviceInstance } from '@/modules/merchantInformation/pages/devices/deviceForm';
import { Authority } from '@/stores/Authority';
import type { Call } from '../../Area';
import { where } from '../../lists';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { deviceCategoryOf } from '../referenceData/deviceCategories';
import type { BoundDevice } from './BoundDevice';

const SIDES = 5;
const OTHER = '其他';

function checkForm({ model, user }: Call, form: DeviceInstance): void {
  requirePermission(user, Authority.merchantCenter.device.bindEdit);
  requireFields(form, {
    deviceBaseId: '设备品类',
    deviceNo: '设备编号',
    warehouseId: '停放仓库',
    merchantId: '商户',
    qrcodeId: '二维码',
    locationModel: '位置',
  });
  if (form.deviceNo === OTHER) requireFields(form, { selfNo: '自编号' });
  deviceCategoryOf(form.deviceBaseId);
  if (model.warehouses.get(form.warehouseId).merchantId !== form.merchantId) refuse('仓库不属于该商户');
  const pictures = form.images.filter(({ uploadFileModel }) => uploadFileModel.url);
  if (pictures.length < SIDES) refuse('请完善设备图片');
}

/** Binds a free label to a machine. `doubleCheck` confirms that it replaces the label that the machine has. */
export function bindDevice(call: Call, form: DeviceInstance) {
  checkForm(call, form);
  const { boundDevices, deviceLabels } = call.model;
  const { merchantId, deviceNoType, deviceNo, selfNo } = form;
  const known = { merchantId, deviceNoType, deviceNo, selfNo: deviceNo === OTHER ? selfNo : undefined };
  const [twin] = where(boundDevices.all, known);
  const label = deviceLabels.get(form.qrcodeId);
  // The app may be retrying because it didn't get the first response.
  if (twin && label.deviceId === twin.id) return { id: twin.id, doubleCheck: false };
  if (label.deviceId) refuse('该二维码已绑定其他设备');
  if (twin && !form.doubleCheck) return { doubleCheck: true };

  const fields: Omit<BoundDevice, 'id'> = {
    ...pick(form, ['merchantId', 'deviceNoType', 'deviceNo', 'selfNo', 'warehouseId', 'images']),
    ...form.locationModel,
    categoryId: form.deviceBaseId,
    status: 'WAIT_ONLINE',
  };
  if (twin) where(deviceLabels.all, { deviceId: twin.id }).forEach(old => delete old.deviceId);
  const { id } = twin ? boundDevices.change(twin.id, fields) : boundDevices.add(fields);
  label.deviceId = id;
  return { id, doubleCheck: false };
}

/** Saves the merchant's own name and the photos. Fields that identify the machine can't be changed. */
export function changeDevice(call: Call, { id, ...form }: DeviceInstance & { id: string }): void {
  checkForm(call, form);
  call.model.boundDevices.change(id, pick(form, ['selfNo', 'images']));
}

interface StatusChange {
  deviceInstanceId: string;
  status: 'ON_LINE' | 'OFF_LINE' | 'UNBIND';
}

/** Makes a machine available, withdraws it, or removes its label, which can then be used again. */
export function changeStatus({ model, user }: Call, { deviceInstanceId, status }: StatusChange): void {
  const { onOffline, unbind } = Authority.merchantCenter.device;
  requirePermission(user, status === 'UNBIND' ? unbind : onOffline);
  const device = model.boundDevices.get(deviceInstanceId);
  if (device.status === 'IN_SERVICE') refuse('设备正在服务中，请在退场后操作');
  if (status === 'UNBIND') {
    model.boundDevices.remove(device.id);
    where(model.deviceLabels.all, { deviceId: device.id }).forEach(label => delete label.deviceId);
  } else device.status = status === 'ON_LINE' ? 'ONLINE_WAIT_USE' : 'STOP_SERVICE';
}
