import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { LocationValue } from '@/form/places/FormLocation';
import { formatDate } from '@/services/dates';
import { userStore } from '@/stores/userStore';
import type { InfoCardItem } from '../InfoCard/InfoCardItem';

interface Address {
  address?: string | null;
}

/** A visit to a customer, a merchant or a project. Lists leave out what only its details show. */
export interface VisitItem {
  id?: string;
  code?: string;
  type?: string;
  customerId?: string;
  customerName?: string;
  customerAddressModel?: Address | null;
  tenantId?: string;
  tenantName?: string;
  tenantAddressModel?: Address | null;
  projectId?: string;
  projectName?: string;
  projectAddressModel?: Address | null;
  creator?: string;
  creatorId?: string;
  visitor?: string | null;
  visitorTitle?: string | null;
  visitTime?: string | null;
  visitMode?: string;
  visitModeLabel?: string | null;
  objectModels?: { visitObjective?: string; visitObjectiveDesc?: string }[] | null;
  /** What an "other" purpose was. */
  visitObjectiveMsg?: string | null;
  /** Purposes of visits to merchants, with "，" between them; ids have commas. */
  visitPurposeDesc?: string | null;
  visitPurposeId?: string | null;
  visitSubPurposeId?: string | null;
  summary?: string | null;
  nextVisitTime?: string | null;
  addressModel?: LocationValue | null;
  pictures?: FileAttachment[] | null;
}

/** Who made a visit may change it, with the permission for that. */
export const mayEdit = ({ creatorId }: VisitItem, code: string): boolean =>
  !!creatorId && creatorId === userStore.userInfo.id && userStore.checkAuthority(code);

/** 2024-03-05 10:30 其他方式拜访 */
export function whenAndHow({ visitTime, visitModeLabel }: VisitItem): string {
  const way = visitModeLabel === '其他' ? '其他方式拜访' : visitModeLabel || '-';
  return `${formatDate(visitTime, 'YYYY-MM-DD HH:mm')} ${way}`;
}

export const visitRows = (visit: VisitItem): InfoCardItem[] => [
  { value: visit.summary?.trim(), numberOfLines: 3, visible: !!visit.summary?.trim() },
  { value: visit.pictures?.slice(0, 3), type: 'imgList', visible: !!visit.pictures?.length },
];
