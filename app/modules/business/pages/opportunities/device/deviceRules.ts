import dayjs from 'dayjs';
import { DEVICE_HEIGHT_WORKING_ID } from '@/config/enums/deviceHeightWorkingId';
import type { LEASING_MODEL } from '@/config/enums/leaseEnums';
import type { TimeRangeValue } from '@/form/dates/RangeField';
import { RemoteConfig } from '@/services/start/RemoteConfig';
import type { OptionItem } from '@/stores/dictStore';
import type { CategoryChoice, DemandValues } from './DeviceDemand';
import { suggestedMinimum } from './prices';

/** Returns the tax rates for a leasing model: null if the tax table has none, `[]` while the table isn't loaded. */
export type RatesOf = (leasingModel?: string) => readonly OptionItem<number>[] | null;

type Rule = (value: never, line: DemandValues) => Partial<DemandValues>;
type Rules = Partial<Record<string, Rule>>;

/** The leasing models that a way of charging allows. Machines hired by the shift, for example, come with operators. */
export const leasingModelsOf = (way: string): (keyof typeof LEASING_MODEL)[] => {
  if (['MONTH', 'OTHER'].includes(way)) return ['DRY_LEASE', 'WET_LEASE'];
  return way === 'DAY' ? ['DRY_LEASE'] : ['WET_LEASE'];
};

export function deviceNameOf(line: DemandValues): string {
  const { deviceCategory, deviceParameters } = line;
  const sizes = (deviceParameters ?? [])
    .filter(({ deviceParamId }) => line[deviceParamId])
    .map(({ deviceParamId, unitName }) => `${line[deviceParamId] as string}${unitName ?? ''}`);
  return [...sizes, deviceCategory?.name || deviceCategory?.label || '-'].join(' ');
}

/** The working hours covered by a monthly rent without operators. For work at height they are all hours of a month. */
export const monthWorkTimeOf = ({ value }: CategoryChoice): number =>
  [value].flat()[0] === DEVICE_HEIGHT_WORKING_ID[RemoteConfig.getEnv()] ? 720 : 240;

/** Sets the tax rate if there is only one. Otherwise clears it, and the user has to choose. */
function rateFor(rates: ReturnType<RatesOf>): Partial<DemandValues> {
  if (!rates) return {};
  return { taxRate: rates.length === 1 ? rates[0]!.value : null };
}

const minimum: Rule = (_value, line) => ({ minimumPrice: suggestedMinimum(line) });

/** What else changes in a device when one of its fields changes. The form applies the rules of those fields in turn. */
export const deviceRules = (ratesOf: RatesOf) =>
  ({
    deviceCategory: (category: CategoryChoice | null, line) => ({
      // The new category may have some of the same parameters, but the values no longer apply.
      ...Object.fromEntries((line.deviceParameters ?? []).map(({ deviceParamId }) => [deviceParamId, ''])),
      deviceName: category ? deviceNameOf({ ...line, deviceParameters: [] }) : '',
      ...(category && { dryLeaseMonthWorkTime: monthWorkTimeOf(category) }),
    }),
    brand: () => ({ model: '' }),

    valuationWay: (_chosen, { valuationWay = '', leasingModel }) => {
      const [only, other] = leasingModelsOf(valuationWay);
      const model = other ? leasingModel : only;
      const rates = ratesOf(model);
      // A typed unit belongs to the former way of charging. The tax rate stays while no other rates are known.
      return { leasingModel: model, unit: '', ...(rates?.length && rateFor(rates)) };
    },
    leasingModel: (_chosen, { leasingModel }) => rateFor(ratesOf(leasingModel)),

    minimumTime: minimum,
    minimumWorkload: minimum,

    wetLeaseDayWorkTime: (hours: string) => ({
      wetLeaseMonthWorkTime: Math.min(1000, 30 * (parseInt(hours, 10) || 8)),
    }),
    // If night work ends at the time it starts, the end is moved by a minute.
    wetLeaseNightConstructionTime: ({ startTime, endTime }: TimeRangeValue) =>
      startTime && startTime === endTime
        ? {
            wetLeaseNightConstructionTime: {
              startTime,
              endTime: dayjs(`2000-01-01 ${endTime}`).add(1, 'minute').format('HH:mm'),
            },
          }
        : {},
  }) satisfies Rules;
