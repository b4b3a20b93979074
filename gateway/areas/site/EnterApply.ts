import type { SiteAddress, SitePerson } from '@/modules/component/siteRecord/siteRows';

/** Somebody asks for machines of an order to be brought to its site, or to be taken off it. */
export interface SiteApply {
  id: string;
  orderId: string;
  creatorId: string;
  createTime: string;
  /** Sees to it on the site. */
  deliverBdId?: string;
  /** Who was asked last to confirm for the customer. */
  signerId?: string;
  deliveryAddress?: SiteAddress;
  firstContactsName: string;
  firstContactsPhone: string;
  otherContacts?: SitePerson[];
}

/** Machines of one kind that are asked for. */
export interface ApplyLine {
  subletId: string;
  num: number;
  /** How long each is needed. */
  unitValue: number;
  remarks?: string;
}

export interface EnterApply extends SiteApply {
  preEntryTime: string;
  logisticsAmount: number;
  /** There were machines of the order on the site already. */
  isAddMachineApply: boolean;
  lines: ApplyLine[];
}

/** A machine was asked for, and none has taken the place yet. It belongs to a merchant who was given a notice. */
export interface AwaitedMachine {
  id: string;
  orderId: string;
  subletId: string;
  applyId: string;
  noticeId?: string;
}

export interface ExitApply extends SiteApply {
  preLeaseEndTime: string;
  preLeaveTime: string;
  /** The machines that it is about, also after it was cancelled. */
  deviceIds: string[];
}
