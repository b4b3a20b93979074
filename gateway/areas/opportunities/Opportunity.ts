import { pick } from 'es-toolkit';
import type { DeviceDemand } from '@/modules/business/pages/opportunities/device/DeviceDemand';
import type { CostRow } from '@/modules/business/pages/opportunities/editor/CostRow';
import type { SettlementInvoiceTerms } from '@/modules/component/settlement/SettlementInvoiceTerms';
import type { ValuationTerms } from '@/modules/component/valuation/ValuationTerms';
import type { Divisions } from '@/services/places/divisions';
import { time } from '../../model/clock';
import { Records } from '../../model/Records';
import type { Customer } from '../customers/Customer';
import type { CustomerProject } from '../projects/CustomerProject';
import type { Project } from '../projects/Project';
import { sampleTerms } from './sampleTerms';

/** The fields of the opportunity form, stored as they were sent. */
export interface OpportunityTerms extends Divisions {
  customerId: string;
  projectId: string;
  /** Our company that signs the contract. */
  subjectId?: string;
  /** Whether an enterprise is to take over the person's order. */
  needTransferEnterpriseOrder?: boolean;
  customerContacts: string;
  customerContactsPhone: string;
  address?: string;
  constructionContentTypes: string[];
  projectContent?: string;
  deliveryMethod: string;
  devices: DeviceDemand[];
  costs: CostRow[];
  settlementInvoiceTerms: SettlementInvoiceTerms;
  valuation: ValuationTerms;
}

/**
 * We rent machines from merchants and sublet them (转租), only bring both sides together as an intermediary (居间), or
 * leave the customer to a joint venture's store (联营).
 */
export type CooperationMode = 'SUBLET_MODE' | 'INTERMEDIATE_MODE' | 'JOINT_VENTURE_MODE';

/** A deal that is being worked on: machines for a customer's project. */
export interface Opportunity extends OpportunityTerms {
  id: string;
  salesBdId: string;
  creatorId: string;
  createTime: string;
  updateTime: string;
  statusCode: string;
  businessType: 'ORDINARY' | 'ADD_MACHINE';
  /** The opportunity that machines are added to. */
  relationBusinessId?: string;
  /** Set once the dispatcher has found the machines. */
  cooperationMode: CooperationMode;
  /** Why it was lost. */
  defeat?: { reasonId?: string; content: string };
  approvalOpinion?: string;
}

export const isJointVenture = ({ cooperationMode }: Opportunity) => cooperationMode === 'JOINT_VENTURE_MODE';

/**
 * Whether this is an approved joint venture. Its order is created with the approval, and completed later. Machines that
 * are added to an opportunity get no order of their own: they belong to its first one.
 */
export const awaitsOrder = (opportunity: Opportunity) =>
  isJointVenture(opportunity) &&
  opportunity.statusCode === 'APPROVED' &&
  opportunity.businessType === 'ORDINARY';

const FIRST_ID = 340001;

/** The statuses that the sample opportunities have in turn. */
const STATES = [
  'FOLLOWING_UP',
  'WAIT_SCHEDULE',
  'ESTIMATE_WAIT_APPROVAL',
  'WAIT_APPROVAL',
  'APPROVED',
  'APPROVAL_FAILED',
  'DEFEAT',
];

/** Whether the dispatcher has found machines. Sample opportunities that were lost never got that far. */
export const isScheduled = (statusCode: string) =>
  !['FOLLOWING_UP', 'WAIT_SCHEDULE', 'DEFEAT'].includes(statusCode);

const MODES: CooperationMode[] = ['SUBLET_MODE', 'SUBLET_MODE', 'INTERMEDIATE_MODE', 'JOINT_VENTURE_MODE'];

/**
 * Sample opportunities: one for each project of each customer, and those that orders came from. Some add machines to an
 * earlier order of the customer.
 */
export const opportunityRecords = (
  customers: Customer[],
  customerProjects: CustomerProject[],
  projects: Project[],
  ordered: Omit<Opportunity, 'id'>[],
) =>
  new Records<Opportunity>(FIRST_ID, [
    ...customerProjects.map<Omit<Opportunity, 'id'>>(
      ({ customerInfoId: customerId, projectInfoId: projectId }, index) => {
        const salesBdId = customers.find(({ id }) => id === customerId)?.salesBdId ?? '';
        const statusCode = STATES[index % STATES.length]!;
        const added =
          index % 6 === 5
            ? ordered.findIndex(one => one.customerId === customerId && one.statusCode.endsWith('_CONTRACT'))
            : -1;
        const former = ordered[added];
        return {
          ...sampleTerms(index),
          customerId,
          projectId,
          address: projects.find(({ id }) => id === projectId)?.projectAddr.address,
          salesBdId,
          creatorId: salesBdId,
          createTime: time(-index),
          updateTime: time(-index),
          statusCode,
          businessType: 'ORDINARY',
          cooperationMode: isScheduled(statusCode) ? MODES[index % MODES.length]! : 'SUBLET_MODE',
          ...(former && {
            ...pick(former, ['projectId', 'address', 'cooperationMode']),
            businessType: 'ADD_MACHINE',
            relationBusinessId: String(FIRST_ID + customerProjects.length + added),
          }),
          defeat: statusCode === 'DEFEAT' ? { reasonId: '101', content: '同行报价低两成' } : undefined,
          approvalOpinion: statusCode === 'APPROVAL_FAILED' ? '毛利率低于标准，请重新报价' : undefined,
        };
      },
    ),
    ...ordered,
  ]);
