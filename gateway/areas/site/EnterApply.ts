import type { SiteAddress, SitePerson } from '@/modules/component/siteRecord/siteRows';

/** An application to bring machines of an order to its site, or to take them off it. */
export interface SiteApply {
  id: string;
  orderId: string;
  creatorId: string;
  createTime: string;
  /** The BD who is responsible for it on the site. */
  deliverBdId?: string;
  /** The signer who was last asked to confirm for the customer. */
  signerId?: string;
  deliveryAddress?: SiteAddress;
  firstContactsName: string;
  firstContactsPhone: string;
  otherContacts?: SitePerson[];
}

/** Machines of one kind that an application asks for. */
export interface ApplyLine {
  subletId: string;
  num: number;
  /** How long each machine is needed, in days or shifts. */
  unitValue: number;
  remarks?: string;
}

export interface EnterApply extends SiteApply {
  preEntryTime: string;
  logisticsAmount: number;
  /** The order already had machines on the site. */
  isAddMachineApply: boolean;
  lines: ApplyLine[];
}

/** A machine that was applied for, but not sent yet. With a `noticeId`, its merchant has been asked to bring it. */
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
  /** The machines of the application, which still lists them after it was cancelled. */
  deviceIds: string[];
}
