import { date, time } from '../../model/clock';
import type { CustomerProject } from '../projects/CustomerProject';
import type { Customer } from '../customers/Customer';
import { Records } from '../../model/Records';

/** A deal that is being worked on: machines for a customer's project. */
export interface Opportunity {
  id: string;
  customerId: string;
  projectId: string;
  salesBdId: string;
  statusCode: string;
  businessType: string;
  cooperationMode: 'SUBLET_MODE' | 'INTERMEDIATE_MODE' | 'JOINT_VENTURE_MODE';
  /** When the machines should be on site. */
  entryDate: string;
  createTime: string;
}

const STATES = ['FOLLOWING_UP', 'WAIT_SCHEDULE', 'WAIT_APPROVAL', 'APPROVED', 'DEFEAT'];
const MODES = ['SUBLET_MODE', 'SUBLET_MODE', 'INTERMEDIATE_MODE', 'JOINT_VENTURE_MODE'] as const;

/** One for each part that a customer has in a project. */
export const opportunityRecords = (customers: Customer[], customerProjects: CustomerProject[]) =>
  new Records<Opportunity>(
    340001,
    customerProjects.map(({ customerInfoId, projectInfoId }, number) => ({
      customerId: customerInfoId,
      projectId: projectInfoId,
      salesBdId: customers.find(({ id }) => id === customerInfoId)?.salesBdId ?? '',
      statusCode: STATES[number % STATES.length]!,
      businessType: number % 6 === 5 ? 'ADD_MACHINE' : 'ORDINARY',
      cooperationMode: MODES[number % MODES.length]!,
      entryDate: date(7 + number),
      createTime: time(-number),
    })),
  );
