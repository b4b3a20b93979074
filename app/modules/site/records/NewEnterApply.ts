import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';

/** Half of the day that machines enter or leave may be free: the times of day between which that changes. */
interface EntryDayRule {
  dryEntryRuleTimeBefore?: string | null;
  dryEntryRuleTimeAfter?: string | null;
}

/** Machines of one kind that the order has agreed on. */
export interface PreApplyDevice {
  customerOrderDeviceId: string;
  deviceName: string;
  deviceLeasingTags: string[];
  /** How many; of a joint venture, how many may still come. */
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

/** What an apply begins with. */
export interface PreEnterApply extends OrderOfApply {
  deliveryAddress?: SiteAddress;
  devices: PreApplyDevice[];
}

export interface LeaguePreEnterApply extends OrderOfApply {
  customerOrderId: string;
  projectAddr?: SiteAddress & { detailedAddress?: string };
  devices: LeagueOrderedDevice[];
  /** When the lease ends, how many days are left, and whether the user has to be told. */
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

/** What is asked for of a line: how many, for how long. */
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

/** The freight of the order, which holds while nothing differs from it. */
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
    /** Answers with the id of the new apply. */
    'enter.addEnterApply': (form: EnterApplyRequest) => string;
    'enter.leaguePreEnterApply': (query: { customerOrderId: string }) => LeaguePreEnterApply;
    'enter.leagueAddEnterApply': (form: LeagueEnterApplyRequest) => void;
  }
}
