import type { LeagueAddress, SiteAddress } from '@/modules/component/siteRecord/siteRows';

/** The times of day that decide whether the day of the entry is charged in full, by half or not at all. */
interface EntryDayRule {
  dryEntryRuleTimeBefore?: string | null;
  dryEntryRuleTimeAfter?: string | null;
}

/** Machines of one model, as agreed in the order. */
export interface PreApplyDevice {
  customerOrderDeviceId: string;
  deviceName: string;
  deviceLeasingTags: string[];
  /** How many machines were agreed on. In a joint venture, how many may still come. */
  num: number;
  leasingDays?: number;
  leasingModel: string;
  valuationWay: string;
}

export interface LeagueOrderedDevice extends PreApplyDevice {
  tags: string[];
  orderDeviceNum: number;
  enterNum: number;
}

interface OrderOfApply {
  customerName: string;
  customerCode: string;
  customerOrderCode: string;
  valuation?: EntryDayRule;
}

/** What the server returns to start an entry application. */
export interface PreEnterApply extends OrderOfApply {
  deliveryAddress?: SiteAddress;
  devices: PreApplyDevice[];
}

export interface LeaguePreEnterApply extends OrderOfApply {
  customerOrderId: string;
  projectAddr?: LeagueAddress;
  devices: LeagueOrderedDevice[];
  /** When the lease ends, how many days are left, and whether the app has to warn the user of it. */
  expDate?: string;
  expDateRemainDays?: number;
  expReminder: boolean;
  contactsList: LeagueContact[];
}

export interface LeagueContact {
  id: string;
  contactsName: string;
  contactsPhone: string;
}

/** A line of the order with what the user applies for: how many machines, and for how long. */
export type ChosenDevice<Line = PreApplyDevice> = Line & { unitValue: number; remarks?: string };

export interface EntryTerms {
  firstContactsName: string;
  firstContactsPhone: string;
  preEntryTime: string;
  logisticsAmount: number | string;
  deliveryAddress?: SiteAddress;
}

export interface EnterApplyRequest extends EntryTerms {
  customerOrderId: string;
  deviceList: ChosenDevice[];
}

interface LeagueEnterApplyRequest extends EntryTerms, Omit<LeaguePreEnterApply, 'contactsList' | 'devices'> {
  deviceList: ChosenDevice<PreApplyDevice & Partial<LeagueOrderedDevice>>[];
}

/** The freight agreed in the order. It applies only if the application doesn't differ from the order. */
export interface DefaultFreight {
  defaultLogisticsAmount?: number;
  sameAddress: boolean;
  sameDeviceCount: boolean;
  sameDeviceNumber: boolean;
}

declare module '@/api/Calls' {
  interface Calls {
    'enter.preEnterApply': (query: { customerOrderId: string }) => PreEnterApply;
    'enter.getDefaultLogisticsAmount': (form: {
      orderId: string;
      deliveryAddress?: SiteAddress;
      deviceList: { orderDeviceId: string; num: number }[];
    }) => DefaultFreight;
    /** Returns the id of the new application. */
    'enter.addEnterApply': (form: EnterApplyRequest) => string;
    'enter.leaguePreEnterApply': (query: { customerOrderId: string }) => LeaguePreEnterApply;
    'enter.leagueAddEnterApply': (form: LeagueEnterApplyRequest) => void;
  }
}
