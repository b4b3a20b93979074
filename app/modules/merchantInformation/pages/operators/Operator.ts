import { api } from '@/api/api';
import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { OperatorItem } from '@/modules/component/operator/operators';

declare module '@/api/Calls' {
  interface Calls {
    'operator.list': (
      query: PagedQuery & { operatorInfo?: string },
    ) => PagedResult<OperatorItem & { id: string }>;
    /** Whoever is asked for by their id comes without it. */
    'operator.details': (query: { operatorId: string }) => Omit<Operator, 'id'>;
    'operator.operatorAdd': (form: OperatorForm) => void;
    'operator.operatorEdit': (form: OperatorForm) => void;
    /** Whether the operator may leave that merchant: none of their shift sheets is missing there. */
    'operator.operatorCanunbind': (form: { operatorId: string; tenantId: string }) => boolean;
  }
}

/** What is sent to save an operator. */
export interface OperatorForm {
  /** Only of one who is there already. */
  operatorId?: string;
  name: string;
  phone: string;
  idCardNumber: string;
  tenantList: (OwnMerchant & { enterpriseName?: string })[];
}

/** A merchant whose machines an operator drives. */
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
