import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';

declare module '@/api/Calls' {
  interface Calls {
    'clue.list': (
      query: ClueQuery & { salesBdId?: string; regionId?: string; clueLevel?: string },
    ) => PagedResult<Clue>;
    /** Clues from all channel partners, or from one of them. */
    'clue.channelList': (
      query: ClueQuery & { channelUserId?: string; clueStatus?: string },
    ) => PagedResult<Clue>;
    /** All clues of a customer. */
    'clue.listById': (query: PagedQuery & { id: string }) => Clue[];
  }
}

interface ClueQuery extends PagedQuery {
  customerName?: string;
}

/** A clue in a list: a BD's own, or one from a channel partner. */
export interface Clue {
  id?: string;
  customerName?: string;
  creator?: string;
  createTime?: string;
  clueStatus?: string;
  clueStatusLabel?: string;
  clueLevel?: string;
  isExpiration?: boolean;
  salesBdName?: string;
  expiration?: string;
  deviceNum?: number;
  cityName?: string;
  districtName?: string;
  customerContacts?: string;
  customerPhone?: string;
}

export const clueRows = (clue: Clue, channel: boolean): InfoCardItem[] =>
  channel
    ? [
        { name: '工程所在地', value: `${clue.cityName ?? ''}${clue.districtName ?? ''}` },
        { name: '客户联系人', value: [clue.customerContacts, clue.customerPhone].filter(Boolean).join(' ') },
      ]
    : [
        { name: '需求时间节点', value: clue.expiration },
        { name: '预估台量', value: clue.deviceNum },
      ];
