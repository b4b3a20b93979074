import { SPRING_FESTIVAL_EVE_DATES, type SuspensionType } from '@/config/enums/suspensionEnums';
import { where } from '../../lists';
import { date } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { lineOf } from '../site/deviceRecord';
import type { ServiceDevice } from '../site/ServiceDevice';

/** The eve of the Spring Festival that machines can be suspended for, until thirty days after it. */
export const eveOfFestival = () => SPRING_FESTIVAL_EVE_DATES.find(eve => eve >= date(-30));

type Rule = (device: ServiceDevice, line: ReturnType<typeof lineOf>) => boolean;

const isByMonth: Rule = (_device, { valuationWay }) => valuationWay === 'MONTH';

/** Which of the rented machines can be suspended, by type of suspension. */
const RULES: Partial<Record<SuspensionType, Rule>> = {
  // Not for leases that begin after the eve, as the festival was known when they were agreed.
  SPRING_FESTIVAL: (device, line) =>
    isByMonth(device, line) && (device.enter.leaseBeginTime ?? '').slice(0, 10) <= (eveOfFestival() ?? ''),
  REPAIR: (device, line) => line.leasingModel !== 'WET_LEASE' || isByMonth(device, line),
};

export const offeredDevices = (model: Model, orderId: string, type: SuspensionType): ServiceDevice[] =>
  where(model.serviceDevices.all, { orderId, status: 'RENTING' }).filter(
    device => RULES[type]?.(device, lineOf(model, device.subletId)) ?? true,
  );
