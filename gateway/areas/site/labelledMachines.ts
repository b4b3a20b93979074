import type { LabelFault } from '@/modules/site/records/LabelCheck';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import type { BoundDevice } from '../devices/BoundDevice';

/** The machine with that label, if the label is in use. */
export function machineWith({ deviceLabels, boundDevices }: Model, qrCode = ''): BoundDevice | undefined {
  const label = deviceLabels.all.find(({ qrcodeNo }) => qrcodeNo === qrCode);
  return where(boundDevices.all, { id: label?.deviceId })[0];
}

/** A labelled machine is in service from its departure until its return. */
export function setInService(model: Model, qrCode: string | undefined, isInService: boolean): void {
  const machine = machineWith(model, qrCode);
  if (machine) machine.status = isInService ? 'IN_SERVICE' : 'ONLINE_WAIT_USE';
}

/** Why a labelled machine can't be sent for this part of an order. Undefined if it can. */
export function faultOf(model: Model, subletId: string, machine?: BoundDevice): LabelFault | undefined {
  const { merchantId, devices } = model.subletOrders.get(subletId);
  if (!machine) return 'QR_STATUS_INVALID';
  if (machine.merchantId !== merchantId) return 'OTHER_TENANT_DEVICE';
  if (machine.categoryId !== devices[0]?.deviceCategoryId) return 'MODEL_NOT_SATISFIED';
  return machine.status === 'ONLINE_WAIT_USE' ? undefined : 'STATUS_NOT_ALLOW';
}
