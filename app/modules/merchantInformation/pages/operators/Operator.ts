import type { OperatorItem } from '@/modules/component/operator/operators';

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
  credentials?: { credentialsFileId?: string; credentialsUrl?: string }[];
  operatorTenantRelationList?: OwnMerchant[];
}

export const isVerified = ({ realNameAuth }: OperatorItem) => realNameAuth === 'VERIFIED';
