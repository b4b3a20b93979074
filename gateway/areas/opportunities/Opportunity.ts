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

/** What the opportunity form says, kept as it was sent. */
export interface OpportunityTerms extends Divisions {
  customerId: string;
  projectId: string;
  /** The operator's company that is to sign. */
  subjectId?: string;
  /** Whether a person's order is to become that of an enterprise. */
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
  /** Settled when the dispatcher finds the machines. */
  cooperationMode: CooperationMode;
  /** Why it was lost. */
  defeat?: { reasonId?: string; content: string };
  approvalOpinion?: string;
}

export const isJointVenture = ({ cooperationMode }: Opportunity) => cooperationMode === 'JOINT_VENTURE_MODE';

/** The order of a joint venture is there once its opportunity is approved. Machines that are added come under the first. */
export const awaitsOrder = (opportunity: Opportunity) =>
  isJointVenture(opportunity) &&
  opportunity.statusCode === 'APPROVED' &&
  opportunity.businessType === 'ORDINARY';

const FIRST_ID = 340001;

/** The road of an opportunity, and where it may end. */
const STATES = [
  'FOLLOWING_UP',
  'WAIT_SCHEDULE',
  'ESTIMATE_WAIT_APPROVAL',
  'WAIT_APPROVAL',
  'APPROVED',
  'APPROVAL_FAILED',
  'DEFEAT',
];

/** Whether somebody has looked for machines; lost opportunities never got that far. */
export const isScheduled = (statusCode: string) =>
  !['FOLLOWING_UP', 'WAIT_SCHEDULE', 'DEFEAT'].includes(statusCode);

const MODES: CooperationMode[] = ['SUBLET_MODE', 'SUBLET_MODE', 'INTERMEDIATE_MODE', 'JOINT_VENTURE_MODE'];

/**
 * One for each part that a customer has in a project, and those that orders came from. Some add machines to what the
 * customer has ordered.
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
