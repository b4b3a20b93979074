import { deviceStore } from '@/stores/deviceStore';
import type { DeviceDemand } from './DeviceDemand';

/** A category that was picked from the tree has an `id`. That of a stored device has the id as its `value`. */
export const categoryIdOf = ({ deviceCategory }: DeviceDemand) =>
  deviceCategory?.id ?? (deviceCategory?.value as string | undefined);

/** Machines for work at height that are hired by the month may have their freight waived. */
export const mayWaiveFreight = (line: DeviceDemand): boolean =>
  line.valuationWay === 'MONTH' && deviceStore.heightWorkDeviceIds.includes(categoryIdOf(line) ?? '');

const specificationOf = ({ deviceCategoryId, deviceParameters }: DeviceDemand): string =>
  JSON.stringify([
    deviceCategoryId,
    ...(deviceParameters ?? [])
      .map(({ deviceParamId, deviceParamValue }) => `${deviceParamId}${String(deviceParamValue)}`)
      .sort(),
  ]);

/**
 * Devices with the same category and parameters share the choice of 三免两减半. Returns those that have to take it over
 * from this device, or none if all agree already.
 */
export function devicesSharingPreference<Line extends DeviceDemand>(
  line: DeviceDemand,
  others: readonly Line[],
): Line[] {
  if (!mayWaiveFreight(line)) return [];
  const alike = others.filter(other => specificationOf(other) === specificationOf(line));
  const differs = alike.some(
    other => !!other.threeOrTwoPreferentialPolicy !== !!line.threeOrTwoPreferentialPolicy,
  );
  return differs ? alike : [];
}
