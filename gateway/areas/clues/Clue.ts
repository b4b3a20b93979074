import type { ClueBase } from '@/modules/business/pages/clues/ClueRecord';
import type { ChannelUser } from '../channels/ChannelUser';
import type { Customer } from '../customers/Customer';
import type { Signer } from '../signers/Signer';
import { date, time } from '../../model/clock';
import { Records } from '../../model/Records';

/** A sign that a customer may need machines. */
export interface Clue extends ClueBase {
  id: string;
  /** The channel partner who brought the clue. A BD's own clue has none. */
  channelUserId?: string;
  creatorId: string;
  salesBdId: string;
  clueStatus: string;
  /** The opportunity that was created from the clue. */
  opportunityId?: string;
  /** Why the clue is invalid. */
  msg?: string;
  /** The number of machines of each category. */
  devices: { categoryId: string; amount: number }[];
  createTime: string;
}

const STATES = ['PENDING', 'FOLLOWING_UP', 'CONVERTED', 'EXPIRED'];
const CHANNEL_STATES = ['PENDING', 'FOLLOWING_UP', 'PENDING', 'INVALID', 'COMPLETION'];

/** Sample clues: one for every third customer, and some from channel partners. */
export function clueRecords(customers: Customer[], signers: Signer[], channelUsers: ChannelUser[]) {
  const clueOf = ({ id, salesBdId, signerId, profile }: Customer, number: number, clueStatus: string) => {
    const signer = signers.find(one => one.id === signerId);
    return {
      customerId: id,
      customerContacts: signer?.name ?? '',
      customerPhone: signer?.mobile ?? '',
      creatorId: salesBdId,
      salesBdId,
      clueLevel: ['S', 'A', 'B', 'NONE'][number % 4],
      clueStatus,
      msg: clueStatus === 'INVALID' ? '客户已从别处租到设备' : undefined,
      expiration: date(clueStatus === 'EXPIRED' ? -3 : 20 + number),
      address: profile.addr,
      addressDescription: number % 2 ? undefined : '东门进，找门卫登记',
      constructionType: ['HOUSING', 'MUNICIPAL', undefined][number % 3],
      devices: [{ categoryId: ['3011', '3022', '3031'][number % 3]!, amount: 1 + (number % 6) }],
      createTime: time(-3 * number - 12),
    };
  };
  const own = customers
    .filter((_, index) => index % 3 === 0)
    .map((customer, index) => clueOf(customer, index, STATES[index % STATES.length]!));
  const brought = channelUsers.flatMap(({ id: channelUserId, salesBdId }, user) =>
    customers
      .filter(customer => customer.salesBdId === salesBdId)
      .slice(0, user % 4)
      .map((customer, index) => ({
        ...clueOf(customer, index, CHANNEL_STATES[(user + index) % CHANNEL_STATES.length]!),
        channelUserId,
      })),
  );
  return new Records<Clue>(330001, [...own, ...brought]);
}
