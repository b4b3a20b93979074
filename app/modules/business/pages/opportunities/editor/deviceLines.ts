import { messageOf } from '@/api/messageOf';
import type { ValidationOptions } from '@/form/fields';
import { PartError } from '@/form/custom/PartError';
import { validateFormFields } from '@/form/validateFormFields';
import type { SavedDevice } from '../device/BusinessDeviceAdd';
import type { DeviceDemand } from '../device/DeviceDemand';
import { requiredDeviceFields } from '../device/deviceForm';
import { deviceFormValues, typedPrices } from '../device/deviceFormValues';
import type { DeviceLine } from './OpportunityValues';

/** Gives each device a key that identifies it while the opportunity is edited. */
export const withKeys = (devices: readonly DeviceDemand[] | null | undefined): DeviceLine[] =>
  (devices ?? []).map((device, index) => ({ ...device, key: index + 1 }));

/** Puts a saved device in its place, or at the end. The devices in `matchDevices` take over its freight preference. */
export function upsertLine(
  lines: readonly DeviceLine[],
  { matchDevices = [], ...saved }: SavedDevice,
  key?: number,
): DeviceLine[] {
  const { threeOrTwoPreferentialPolicy } = saved;
  const next = lines.map(line => {
    if (line.key === key) return { ...saved, key };
    return (matchDevices as readonly DeviceLine[]).some(match => match.key === line.key)
      ? { ...line, threeOrTwoPreferentialPolicy }
      : line;
  });
  return key === undefined
    ? [...next, { ...saved, key: 1 + Math.max(0, ...lines.map(line => line.key)) }]
    : next;
}

/** The name of a device in messages. If there are several of its category, the name includes its position. */
function nameInMessages(line: DeviceLine, lines: readonly DeviceLine[]): string {
  const { deviceCategoryName: name = '' } = line;
  const alike = lines.filter(({ deviceCategoryName = '' }) => deviceCategoryName === name);
  return alike.length > 1 ? `第${lines.indexOf(line) + 1}项${name}` : name;
}

/** Fails if a device can't be saved yet. A draft needs fewer fields than a submission. */
export async function checkLines(
  lines: readonly DeviceLine[],
  { requiredValidate: isSubmitted = true }: ValidationOptions = {},
): Promise<void> {
  if (!lines.length) throw new Error('设备不能为空');
  for (const line of lines) {
    const refuse = (message: string) => {
      throw new PartError(message, line);
    };
    if (!line.valuationWay || !line.leasingModel || !line.entryDate) refuse('请完善设备信息');
    if (line.taxRate === null) refuse('设备税率发生变化，请重新确认');
    const { taxRate, valuationWay } = line;
    const values = { ...deviceFormValues(line), ...typedPrices(line), taxRate, valuationWay };
    try {
      await validateFormFields(isSubmitted ? [] : ['deviceCategory'], requiredDeviceFields(line), values);
    } catch (error) {
      refuse(nameInMessages(line, lines) + messageOf(error));
    }
  }
}
