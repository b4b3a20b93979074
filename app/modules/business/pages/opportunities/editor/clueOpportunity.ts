import { pick } from 'es-toolkit';
import { DEVICE_HEIGHT_WORKING_ID } from '@/config/enums/deviceHeightWorkingId';
import type { PartyNature } from '@/modules/component/party/partyCodes';
import { type Divisions, divisionsOf } from '@/services/places/divisions';
import { RemoteConfig } from '@/services/start/RemoteConfig';
import type { DeviceDemand } from '../device/DeviceDemand';
import { NEW_DEVICE } from '../device/editedDevice';
import type { StoredOpportunity } from './startingValues';

/** Machines that a clue asks for. */
interface ClueDevice {
  /** From the top of the tree down. */
  deviceCategoryIds: string[];
  deviceCategoryName?: string;
  deviceAmount?: number;
  deviceParameters?: { id: string; name: string; unitId?: string; unit?: string }[] | null;
}

export interface ClueToConvert extends Divisions {
  customerId?: string;
  customerName?: string;
  customerNature?: PartyNature;
  customerContacts?: string;
  customerPhone?: string;
  address?: { address?: string } | null;
  addressDescription?: string | null;
  deviceCategory?: ClueDevice[] | null;
}

/** A device to be completed: it can't be saved before somebody has said when it is needed. */
function demandOf({ deviceCategoryIds: path, deviceCategoryName: name, ...clue }: ClueDevice): DeviceDemand {
  const id = path.at(-1);
  const isHeightWork = path[0] === DEVICE_HEIGHT_WORKING_ID[RemoteConfig.getEnv()];
  const { wetLeaseNightConstructionTime: night, ...device } = NEW_DEVICE;
  return {
    ...device,
    deviceCategoryId: id,
    deviceCategoryName: name,
    deviceName: name,
    deviceCategory: { id, name, label: name, value: path },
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
    dryLeaseMonthWorkTime: isHeightWork ? 720 : 240,
    wetLeaseNightConstructionStartTime: night?.startTime,
    wetLeaseNightConstructionEndTime: night?.endTime,
  };
}

const customerOf = (known: ClueToConvert) => ({
  ...divisionsOf(known),
  ...pick(known, ['customerId', 'customerName', 'customerContacts']),
});

/** The opportunity that a clue becomes. What the caller knows better takes the place of what the clue says. */
export function clueOpportunity(
  clueId: string,
  clue: ClueToConvert,
  better: ClueToConvert = {},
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
