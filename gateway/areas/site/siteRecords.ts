import { Records } from '../../model/Records';
import type { SiteConfirmation } from './SiteConfirmation';
import type { EnterApply, ExitApply, AwaitedMachine } from './EnterApply';
import type { ServiceDevice } from './ServiceDevice';
import type { SiteNotice, Vehicle } from './SiteNotice';

/** Machines in transit and on sites, with the applications, notices, vehicles and confirmations that belong to them. */
export const siteRecords = () => ({
  serviceDevices: new Records<ServiceDevice>(390001, []),
  enterApplies: new Records<EnterApply>(440001, []),
  exitApplies: new Records<ExitApply>(445001, []),
  enterNotices: new Records<SiteNotice>(450001, []),
  exitNotices: new Records<SiteNotice>(455001, []),
  vehicles: new Records<Vehicle>(460001, []),
  enterConfirmations: new Records<SiteConfirmation>(465001, []),
  exitConfirmations: new Records<SiteConfirmation>(470001, []),
  awaitedMachines: new Records<AwaitedMachine>(480001, []),
});
