import { api } from '@/api/api';
import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { OperatorItem } from '@/modules/component/operator/operators';

declare module '@/api/Calls' {
  interface Calls {
    'operator.list': (
      query: PagedQuery & { operatorInfo?: string },
    ) => PagedResult<OperatorItem & { id: string }>;
    /** The response doesn't include the machine operator's id. */
    'operator.details': (query: { operatorId: string }) => Omit<Operator, 'id'>;
    'operator.operatorAdd': (form: OperatorForm) => void;
    'operator.operatorEdit': (form: OperatorForm) => void;
    /** Whether the machine operator may leave the merchant. They can't while timesheets are missing there. */
    'operator.operatorCanunbind': (form: { operatorId: string; tenantId: string }) => boolean;
  }
}

/** The request that saves a machine operator. */
export interface OperatorForm {
  /** Missing for a new machine operator. */
  operatorId?: string;
  name: string;
  phone: string;
  idCardNumber: string;
  tenantList: (OwnMerchant & { enterpriseName?: string })[];
}

/** A merchant for whom a machine operator works. */
export interface OwnMerchant {
  tenantId: string;
  tenantName?: string;
}

/** Everything the server knows of one machine operator. */
export interface Operator extends OperatorItem {
  id: string;
  operatorCode?: string;
  idCardNumber?: string;
  idCardFront?: string;
  idCardBack?: string;
  credentials: { credentialsFileId?: string; credentialsUrl?: string }[];
  operatorTenantRelationList: OwnMerchant[];
}

export const loadOperator = async (id: string): Promise<Operator> => ({
  ...(await api.operator.details({ operatorId: id })),
  id,
});

export const isVerified = ({ realNameAuth }: OperatorItem) => realNameAuth === 'VERIFIED';
