import type { FileAttachment } from '@/form/attachments/FileAttachment';
import { formatDate } from '@/services/dates';
import { Authority } from '@/stores/Authority';
import type { InfoCardItem } from '../InfoCard/InfoCardItem';

/** A visit to a customer, a merchant or a project. */
export interface VisitItem {
  id?: string;
  type?: string;
  customerId?: string;
  customerName?: string;
  tenantId?: string;
  tenantName?: string;
  projectId?: string;
  projectName?: string;
  summary?: string | null;
  pictures?: FileAttachment[] | null;
  visitTime?: string | null;
  visitModeLabel?: string | null;
  creator?: string;
  creatorId?: string;
  objectModels?: { visitObjectiveDesc?: string }[] | null;
  /** Purposes, with "，" between them. */
  visitPurposeDesc?: string | null;
}

/** What a visit card shows and opens, by who or what was visited. */
export const visitKinds = {
  PROJECT: {
    badge: '工',
    name: 'projectName',
    id: 'projectId',
    screen: 'ProjectDetails',
    editCode: Authority.visit.editProject,
  },
  CUSTOMER: {
    badge: '客',
    name: 'customerName',
    id: 'customerId',
    screen: 'CustomerDetails',
    editCode: Authority.visit.editCustomer,
  },
  TENANT: {
    badge: '商',
    name: 'tenantName',
    id: 'tenantId',
    screen: 'MerchantDetails',
    editCode: Authority.visit.editMerchant,
  },
} as const;

export type VisitKind = keyof typeof visitKinds;

export const visitPurposes = ({ visitPurposeDesc, objectModels }: VisitItem, kind: VisitKind) =>
  kind === 'TENANT'
    ? (visitPurposeDesc ?? '').split('，')
    : (objectModels ?? []).map(({ visitObjectiveDesc }) => visitObjectiveDesc);

/** 2024-03-05 10:30 其他方式拜访 */
export function whenAndHow({ visitTime, visitModeLabel }: VisitItem): string {
  const way = visitModeLabel === '其他' ? '其他方式拜访' : visitModeLabel || '-';
  return `${formatDate(visitTime, 'YYYY-MM-DD HH:mm')} ${way}`;
}

export const visitRows = (visit: VisitItem): InfoCardItem[] => [
  { value: visit.summary?.trim(), numberOfLines: 3, visible: !!visit.summary?.trim() },
  { value: visit.pictures?.slice(0, 3), type: 'imgList', visible: !!visit.pictures?.length },
];
