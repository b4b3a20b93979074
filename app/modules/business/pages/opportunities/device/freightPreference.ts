import { deviceStore } from '@/stores/deviceStore';
import type { DeviceDemand } from './DeviceDemand';

/** Picked from the tree a category has its id; in a stored device it is all there is. */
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

/** The preference is one choice for all devices of a kind and size: those that follow it when it differs from theirs. */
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
