import type { LeagueContact } from './NewEnterApply';
import type { SuspensionOfDevice } from '@/modules/component/order/suspensionNote';
import type { LeagueAddress, SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type { DeviceGroup, SiteDevice } from './SiteDevice';

/** The times of day that decide whether the day of the exit is charged in full, by half or not at all. */
interface ExitDayRule {
  dryExitRuleTimeBefore?: string | null;
  dryExitRuleTimeAfter?: string | null;
}

/** A device on rent, with the pictures of its entry in `files`. */
export interface RentedDevice extends SiteDevice {
  suspensionDevice?: SuspensionOfDevice;
}

interface OrderOfExit {
  customerOrderId: string;
  customerName: string;
  customerCode: string;
  customerOrderCode: string;
  valuation?: ExitDayRule;
}

/** What the server returns to start an exit application. */
export interface ExitPreApplyInfo extends OrderOfExit {
  deliveryAddress?: SiteAddress;
  applyDevices: (Omit<DeviceGroup, 'devices'> & { devices: RentedDevice[] })[];
}

/** Machines of one model on rent in a joint venture. The server expects all fields back, even undeclared ones. */
export interface LeagueRentedItem {
  customerSellItemName: string;
  tags: string[];
  /** How many of them may leave. */
  maxCount: number;
  leasingModel: string;
  [other: string]: unknown;
}

export interface LeagueExitPreApplyInfo extends OrderOfExit {
  projectAddr?: LeagueAddress;
  projectId: string;
  projectName: string;
  merchantId: string;
  contactsList: LeagueContact[];
  applyDevices: LeagueRentedItem[];
}

interface ExitTerms {
  customerOrderId: string;
  /** Where the machines are loaded. */
  deliveryAddress?: SiteAddress;
  firstContactsName: string;
  firstContactsPhone: string;
}

export interface ExitApplyRequest extends ExitTerms {
  preLeaseEndTime: string;
  preLeaveTime: string;
  serviceDeviceIds: string[];
}

interface LeagueExitApplyRequest extends ExitTerms {
  releaseTime: string;
  exitSiteTime: string;
  projectId: string;
  projectName: string;
  merchantId: string;
  customerOrderDeviceRequirements: (LeagueRentedItem & { count: number })[];
}

declare module '@/api/Calls' {
  interface Calls {
    'exit.exitPreApplyInfo': (query: { customerOrderId: string }) => ExitPreApplyInfo;
    'exit.exitApplyLaunch': (form: ExitApplyRequest) => void;
    'exit.leagueExitPreApplyInfo': (query: { customerOrderId: string }) => LeagueExitPreApplyInfo;
    'exit.leagueExitApplyLaunch': (form: LeagueExitApplyRequest) => void;
  }
}
