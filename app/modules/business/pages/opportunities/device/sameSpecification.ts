import type { DeviceDemand } from './DeviceDemand';

const specification = ({ deviceCategoryId, deviceParameters }: DeviceDemand): string =>
  JSON.stringify([
    deviceCategoryId,
    ...(deviceParameters ?? [])
      .map(({ deviceParamId, deviceParamValue }) => `${deviceParamId}${deviceParamValue}`)
      .sort(),
  ]);

/** The devices of the same category whose parameters have the same values, in whichever order. */
export const sameSpecification = <Line extends DeviceDemand>(line: DeviceDemand, others: readonly Line[]) =>
  others.filter(other => specification(other) === specification(line));
