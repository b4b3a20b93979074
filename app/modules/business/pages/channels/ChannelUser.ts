import type { LetterGroup, LetterQuery } from '@/kit/choosing/LetterGroup';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { RecordSection } from '@/kit/screen/RecordSections';

declare module '@/api/Calls' {
  interface Calls {
    'channel.channelUserList': (query: LetterQuery) => LetterGroup<ListedPartner>[];
    'channel.channelUserNum': () => number;
    'channel.channelUserDetail': (query: { id: string }) => ChannelUser | undefined;
    'channel.invitationCode': () => string;
    'channel.shareUrl': () => string;
    /** The three endpoints below return false if they haven't changed anything. */
    'channel.bankAdd': (form: CardForm) => boolean;
    'channel.bankUpdate': (form: CardForm) => boolean;
    'channel.updateUserStatus': (form: {
      userId: string;
      statusEnum: 'ENABLED' | 'DISABLED';
      newSalesBdId?: string;
    }) => boolean;
  }
}

/** A row in a BD's list of channel partners. */
interface ListedPartner {
  userId: string;
  realName: string;
  status?: string;
  /** The number of clues that they have brought, and the commissions paid for them, in yuan. */
  countClue?: number;
  countAmount?: number;
}

/** The request that saves a partner's bank card. */
export interface CardForm extends Required<Omit<UserBankCard, 'id'>> {
  /** Only set for a card that is already stored. */
  id?: string;
  userId: string;
  accountName: string;
  /** 1 stands for an identity card. */
  certificateType: 1;
}

/** The bank card to which a partner's commissions are paid. */
interface UserBankCard {
  id?: string;
  certificateNum?: string;
  cardNum?: string;
  bankName?: string;
  subBankName?: string;
}

/** A channel partner: somebody outside the company who brings clues to a BD for a commission. */
export interface ChannelUser {
  userId: string;
  realName?: string;
  identityEnumLabel?: string;
  mobile?: string;
  status?: string;
  statusLabel?: string;
  createTime?: string;
  updateTime?: string;
  /** Who changed the account last. */
  modifier?: string;
  salesBdId?: string;
  userBankCardVO?: UserBankCard;
}

export const isDisabled = ({ status }: ChannelUser): boolean => status === 'DISABLED';

export const hasCard = ({ userBankCardVO: card }: Partial<ChannelUser>): boolean => !!card?.id;

const cardRows = ({ certificateNum, cardNum, bankName, subBankName }: UserBankCard): InfoCardItem[] => [
  { name: '身份证号码', value: certificateNum },
  { name: '银行卡号', value: cardNum || '未绑定' },
  { name: '开户行', value: bankName },
  { name: '开户支行', value: subBankName },
];

/** The sections of a partner's page: the person, their bank card, and the state of their account. */
export const channelUserProfile = (user: ChannelUser): RecordSection[] => [
  {
    rows: [
      { name: '姓名', value: user.realName },
      { name: '身份', value: user.identityEnumLabel },
      { name: '手机号码', value: user.mobile, type: 'phone' },
    ],
  },
  { rows: cardRows(user.userBankCardVO ?? {}) },
  {
    rows: [
      { name: '注册时间', value: user.createTime },
      { name: '账号状态', value: user.statusLabel },
      { name: '禁用时间', value: user.updateTime, visible: isDisabled(user) },
      { name: '操作人', value: user.modifier, visible: isDisabled(user) },
    ],
  },
];
