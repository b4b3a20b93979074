import type { SuspensionType } from '@/config/enums/suspensionEnums';
import type { CustomerStatus, SuspensionTerms, TenantStatus } from '@/modules/suspension/Suspension';

/** Devices that nobody pays rent for in that time. */
interface Suspended extends SuspensionTerms {
  id: string;
  type: SuspensionType;
  deviceIds: string[];
  createTime: string;
  rejectedReason?: string;
}

/** What a customer asks for. */
export interface CustomerSuspension extends Suspended {
  orderId: string;
  status: CustomerStatus;
  contactName: string;
  contactPhone: string;
  applicantId: string;
  /** Missing until somebody is asked to see to it. */
  deliverBdId?: string;
}

/** The same, asked of one merchant for those of the devices that are theirs. */
export interface TenantSuspension extends Suspended {
  customerSuspensionId: string;
  tenantOrderId: string;
  status: TenantStatus;
}
