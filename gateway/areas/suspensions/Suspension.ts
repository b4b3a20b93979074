import type { SuspensionType } from '@/config/enums/suspensionEnums';
import type { CustomerStatus, SuspensionTerms, TenantStatus } from '@/modules/suspension/Suspension';

/** Devices for which no rent is paid during a period. */
interface Suspended extends SuspensionTerms {
  id: string;
  type: SuspensionType;
  deviceIds: string[];
  createTime: string;
  rejectedReason?: string;
}

/** A suspension that a customer asks for. */
export interface CustomerSuspension extends Suspended {
  orderId: string;
  status: CustomerStatus;
  contactName: string;
  contactPhone: string;
  applicantId: string;
  /** The BD who is responsible for it. Missing until one is assigned. */
  deliverBdId?: string;
}

/** The part of a customer's suspension that one merchant has to agree to, for the merchant's own devices. */
export interface TenantSuspension extends Suspended {
  customerSuspensionId: string;
  tenantOrderId: string;
  status: TenantStatus;
}
