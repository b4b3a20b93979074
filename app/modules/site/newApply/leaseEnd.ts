import { emphasis, type Sentence, sentence } from '@/kit/sentence/sentence';
import { formatDate } from '@/services/dates';
import { available } from './lines';
import type { OrderLine, PreApply } from './NewApplyStep1Data';

type Lease = Partial<Pick<PreApply, 'expDate' | 'expDateRemainDays'>>;

const red = (value: string | number = '') => emphasis(String(value));
const dayOf = ({ expDate }: Lease) => formatDate(expDate, 'YYYY年MM月DD日');

/** Tells users to tick the machines that they need. For joint ventures, it also says when the lease ends. */
export const selectionTip = (lease: Lease = {}): Sentence =>
  lease.expDate
    ? sentence`请先勾选进场设备，本次租赁将在 ${red(dayOf(lease))} 到期，有效期还剩 ${red(lease.expDateRemainDays)} 天，租赁到期，在租设备需全部退场。`
    : sentence`请勾选需要进场的设备`;

export const leaseQuestion = (lease: Lease): Sentence =>
  sentence`本次租赁将在 ${red(`${dayOf(lease)}24点`)} 到期，设备仅可继续租用 ${red(lease.expDateRemainDays)} 天，到期后未退场，则会强制退场，请确认是否继续进场？`;

export const remainingMachines = (line: OrderLine): Sentence =>
  sentence`该设备品类约定租赁 ${red(line.orderDeviceNum)} 台，已进场 ${red(line.enterNum)} 台，还可以进场 ${red(available(line))} 台。`;
