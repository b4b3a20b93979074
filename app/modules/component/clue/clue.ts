import type { InfoCardItem } from '../InfoCard/InfoCardItem';

/** A lead in a list: a BD's own, or one that came through a channel partner. */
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
