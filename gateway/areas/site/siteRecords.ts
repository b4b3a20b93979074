import { Records } from '../../model/Records';
import type { ConfirmationSheet } from './ConfirmationSheet';
import type { EnterApply, ExitApply, AwaitedMachine } from './EnterApply';
import type { ServiceDevice } from './ServiceDevice';
import type { SiteNotice, Vehicle } from './SiteNotice';

/** Machines in transit and on sites, with the applications, notices, vehicles and sheets that belong to them. */
export const siteRecords = () => ({
  serviceDevices: new Records<ServiceDevice>(390001, []),
  enterApplies: new Records<EnterApply>(440001, []),
  exitApplies: new Records<ExitApply>(445001, []),
  enterNotices: new Records<SiteNotice>(450001, []),
  exitNotices: new Records<SiteNotice>(455001, []),
  vehicles: new Records<Vehicle>(460001, []),
  enterSheets: new Records<ConfirmationSheet>(465001, []),
  exitSheets: new Records<ConfirmationSheet>(470001, []),
  awaitedMachines: new Records<AwaitedMachine>(480001, []),
});
