import type { CardForm } from '@/modules/business/pages/channels/ChannelUser';
import { personName } from '../../model/names';
import { time } from '../../model/clock';
import { Records } from '../../model/Records';

/** The bank account that commissions are paid to. */
interface BankCard extends CardForm {
  id: string;
}

/** Somebody outside the company who brings opportunities to a BD, for a commission. */
export interface ChannelUser {
  id: string;
  realName: string;
  /** What they do for a living. */
  identity: string;
  mobile: string;
  status: 'ENABLED' | 'DISABLED';
  salesBdId: string;
  card?: BankCard;
  createTime: string;
  /** When the account was disabled or enabled last, and by whom. */
  updateTime: string;
  modifierId: string;
}

const FIRST_ID = 220001;

/** The id of a user's bank card. Nobody has more than one. */
export const cardIdOf = (userId: string) => `22${userId}`;

const cardOf = (number: number, accountName: string): BankCard => ({
  id: cardIdOf(String(FIRST_ID + number)),
  certificateType: 1,
  certificateNum: `3101041980010${1 + (number % 9)}${100 + number}X`,
  cardNum: `62220210010${10000000 + number * 7919}`,
  bankName: '中国工商银行',
  subBankName: '上海徐汇支行',
  accountName,
  userId: String(FIRST_ID + number),
});

export const channelUserRecords = () =>
  new Records<ChannelUser>(
    FIRST_ID,
    Array.from({ length: 12 }, (_, index) => {
      const realName = personName(300 + index);
      const salesBdId = index % 3 ? '1001' : '1005';
      return {
        realName,
        identity: ['工地负责人', '设备经纪人', '材料供应商'][index % 3]!,
        mobile: String(13716000000 + index * 79193),
        status: index % 6 === 4 ? 'DISABLED' : 'ENABLED',
        salesBdId,
        card: index % 2 ? cardOf(index, realName) : undefined,
        createTime: time(-90 - index),
        updateTime: time(-index),
        modifierId: salesBdId,
      };
    }),
  );
