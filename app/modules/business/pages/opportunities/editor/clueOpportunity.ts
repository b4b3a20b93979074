import { pick } from 'es-toolkit';
import { divisionsOf } from '@/services/places/divisions';
import type { ClueDeviceDemand, ClueRecord } from '../../clues/ClueRecord';
import type { DeviceDemand } from '../device/DeviceDemand';
import { monthWorkTimeOf } from '../device/deviceRules';
import { NEW_DEVICE } from '../device/deviceFormValues';
import type { StoredOpportunity } from './startingValues';

/** Turns a clue's device demand into a device. The user has to complete it: it can't be saved without an entry date. */
function demandOf({
  deviceCategoryIds: path = [],
  deviceCategoryName: name,
  ...clue
}: ClueDeviceDemand): DeviceDemand {
  const id = path.at(-1);
  const { wetLeaseNightConstructionTime: night, ...device } = NEW_DEVICE;
  return {
    ...device,
    deviceCategoryId: id,
    deviceCategoryName: name,
    deviceName: name,
    deviceCategory: id ? { id, name, label: name, value: path } : null,
    num: clue.deviceAmount,
    deviceParameters: (clue.deviceParameters ?? []).map(
      ({ id: deviceParamId, name: deviceParamName, unitId, unit }) => ({
        deviceParamId,
        deviceParamName,
        deviceParamValue: '',
        unitId,
        unitName: unit,
      }),
    ),
    leasingModel: 'DRY_LEASE',
    taxRate: 1,
    minimumPrice: 0,
    dryLeaseMonthWorkTime: monthWorkTimeOf({ value: path }),
    wetLeaseNightConstructionStartTime: night?.startTime,
    wetLeaseNightConstructionEndTime: night?.endTime,
  };
}

const customerOf = (known: Partial<ClueRecord>) => ({
  ...divisionsOf(known),
  ...pick(known, ['customerId', 'customerName', 'customerContacts']),
});

/** Turns a clue into an opportunity. The customer's data in `better` takes precedence over that of the clue. */
export function clueOpportunity(
  clueId: string,
  clue: Partial<ClueRecord>,
  better: Partial<ClueRecord> = {},
): StoredOpportunity {
  return {
    ...customerOf(clue),
    ...customerOf(better),
    customerContactsPhone: clue.customerPhone,
    customerNature: clue.customerNature,
    address: `${clue.address?.address ?? ''}${clue.addressDescription ?? ''}`,
    clueId,
    devices: clue.deviceCategory?.map(demandOf),
  };
}
