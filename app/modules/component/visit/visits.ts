import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { LocationValue } from '@/form/places/FormLocation';
import { formatDate } from '@/services/dates';
import { userStore } from '@/stores/userStore';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';

declare module '@/api/Calls' {
  interface Calls {
    'visit.visitCustomer': (query: VisitQuery) => PagedResult<Visit>;
    'visit.visitCustomerDetails': (query: { id: string }) => Visit;
    /** Adding a visit returns its id. */
    'visit.visitCustomerAdd': (form: VisitForm) => string;
    'visit.visitCustomerEdit': (form: VisitForm) => void;
    'visit.visitTenant': (query: VisitQuery) => PagedResult<Visit>;
    'visit.visitTenantDetails': (query: { id: string }) => Visit;
    'visit.visitTenantAdd': (form: VisitForm) => string;
    'visit.visitTenantEdit': (form: VisitForm) => void;
    'visit.visitProject': (query: VisitQuery) => PagedResult<Visit>;
    'visit.visitProjectDetails': (query: { id: string }) => Visit;
    'visit.visitProjectAdd': (form: VisitForm) => string;
    'visit.visitProjectEdit': (form: VisitForm) => void;
  }
}

export interface VisitQuery extends PagedQuery {
  /** Only visits to this customer, merchant or project. */
  customerId?: string;
  tenantId?: string;
  projectId?: string;
  search?: string;
  /** The purpose of the visit. For merchants, there are a purpose and a sub-purpose instead. */
  visitObjective?: string;
  visitPurposeId?: string;
  visitSubPurposeId?: string;
}

/** The customer, merchant or project that was visited. */
interface VisitedRecord {
  type?: string;
  customerId?: string;
  customerName?: string;
  tenantId?: string;
  tenantName?: string;
  projectId?: string;
  projectName?: string;
}

/** What the record of a visit and the request that saves it have in common. */
export interface VisitBase {
  visitor?: string;
  visitorTitle?: string;
  /** Describes a purpose that isn't in the list. */
  visitObjectiveMsg?: string;
  nextVisitTime?: string;
  addressModel?: LocationValue;
  pictures?: FileAttachment[];
}

/** What is sent to save a visit. */
export interface VisitForm extends VisitedRecord, VisitBase {
  /** Only for a visit that exists already. */
  id?: string;
  visitTime: string;
  visitMode: string;
  summary: string;
  /** Only for customers and projects. */
  visitObjectives?: string[];
  /** Only for merchants: ids separated by commas. */
  visitPurposeId?: string;
  visitSubPurposeId?: string;
}

interface Address {
  address?: string | null;
}

/** A visit to a customer, a merchant or a project. Lists leave out what only its details show. */
export interface Visit extends VisitedRecord, VisitBase {
  id?: string;
  code?: string;
  customerAddressModel?: Address;
  tenantAddressModel?: Address;
  projectAddressModel?: Address;
  creator?: string;
  creatorId?: number | string;
  visitTime?: string;
  visitMode?: string;
  visitModeLabel?: string;
  objectModels?: { visitObjective?: string; visitObjectiveDesc?: string }[];
  /** The purposes of a visit to a merchant, separated by "，". Their ids below are separated by commas. */
  visitPurposeDesc?: string;
  visitPurposeId?: string;
  visitSubPurposeId?: string;
  summary?: string;
}

/**
 * Visits can only be edited by the user who made them, and only with the permission. Either id may be a number or a
 * text.
 */
export const mayEdit = ({ creatorId }: Visit, code: string): boolean =>
  !!creatorId && String(creatorId) === String(userStore.userInfo.id) && userStore.checkAuthority(code);

/** 2024-03-05 10:30 其他方式拜访 */
export function visitTimeAndMode({ visitTime, visitModeLabel }: Visit): string {
  const way = visitModeLabel === '其他' ? '其他方式拜访' : visitModeLabel || '-';
  return `${formatDate(visitTime, 'YYYY-MM-DD HH:mm')} ${way}`;
}

export const visitRows = (visit: Visit): InfoCardItem[] => [
  { value: visit.summary?.trim(), numberOfLines: 3, visible: !!visit.summary?.trim() },
  { value: visit.pictures?.slice(0, 3), type: 'imgList', visible: !!visit.pictures?.length },
];
