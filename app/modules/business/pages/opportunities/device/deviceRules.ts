import dayjs from 'dayjs';
import { DEVICE_HEIGHT_WORKING_ID } from '@/config/enums/deviceHeightWorkingId';
import type { LEASING_MODEL } from '@/config/enums/leaseEnums';
import type { TimeRangeValue } from '@/form/dates/RangeField';
import { RemoteConfig } from '@/services/start/RemoteConfig';
import type { OptionItem } from '@/stores/dictStore';
import type { CategoryChoice, DemandValues } from './DeviceDemand';
import { minimumDailyPrice, shortLeasePriceOf, suggestedMinimum } from './prices';

/** The tax rates that an opportunity allows for a leasing model; nothing where it knows none, `[]` until it knows. */
export type RatesOf = (leasingModel?: string) => readonly OptionItem<number>[] | null;

type Rule = (value: never, line: DemandValues) => Partial<DemandValues>;
type Rules = Partial<Record<string, Rule>>;

/** The leasing models that go with a way of valuation by nature: machines hired by the shift bring their operators. */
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

/** The hours that a month's rent covers without operators: all of them for work at height. */
export const monthWorkTimeOf = ({ value }: CategoryChoice): number =>
  [value].flat()[0] === DEVICE_HEIGHT_WORKING_ID[RemoteConfig.getEnv()] ? 720 : 240;

/** One that is the only one is settled; several have to be chosen from. */
function rateFor(rates: ReturnType<RatesOf>): Partial<DemandValues> {
  if (!rates) return {};
  return { taxRate: rates.length === 1 ? rates[0]!.value : null };
}

const minimum: Rule = (_value, line) => ({ minimumPrice: suggestedMinimum(line) });

/** What follows in a device from a change of one of its fields. What follows from that in turn, the form finds out. */
export const deviceRules = (ratesOf: RatesOf) =>
  ({
    deviceCategory: (category: CategoryChoice | null, line) => ({
      // The next category may ask for some of the same, of another size.
      ...Object.fromEntries((line.deviceParameters ?? []).map(({ deviceParamId }) => [deviceParamId, ''])),
      deviceName: category ? deviceNameOf({ ...line, deviceParameters: [] }) : '',
      ...(category && { dryLeaseMonthWorkTime: monthWorkTimeOf(category) }),
    }),
    brand: () => ({ model: '' }),

    valuationWay: (_chosen, { valuationWay = '', leasingModel }) => {
      const [only, other] = leasingModelsOf(valuationWay);
      const model = other ? leasingModel : only;
      const rates = ratesOf(model);
      // A unit that was typed belongs to the former way. The rate stays until there are others to choose from.
      return { leasingModel: model, unit: '', ...(rates?.length && rateFor(rates)) };
    },
    leasingModel: (_chosen, { leasingModel }) => rateFor(ratesOf(leasingModel)),

    monthPriceShow: (price: string, line) => {
      const shortStay = shortLeasePriceOf(line);
      const least = minimumDailyPrice(price);
      const isEnough = !!shortStay && Number(line[shortStay.typed]) > Number(least);
      const isPrice = price !== '' && !Number.isNaN(Number(price));
      return {
        ...(isPrice && !isEnough && { dayPriceShow: least, machineTeamPriceShow: least }),
        minimumPrice: suggestedMinimum(line),
      };
    },
    dayPriceShow: minimum,
    machineTeamPriceShow: minimum,
    hourPriceShow: minimum,
    priceShow: minimum,
    minimumTime: minimum,
    minimumWorkload: minimum,

    wetLeaseDayWorkTime: (hours: string) => ({
      wetLeaseMonthWorkTime: Math.min(1000, 30 * (parseInt(hours, 10) || 8)),
    }),
    // Night work that ends when it begins lasts a minute.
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
