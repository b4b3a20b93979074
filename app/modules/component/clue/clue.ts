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

/** Grounds of the badge that tells how promising a clue is. */
export const CLUE_LEVEL_COLORS: Record<string, string | undefined> = {
  S: '#e74321',
  A: '#F26500',
  B: '#F2A200',
  C: '#F2DE00',
};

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
