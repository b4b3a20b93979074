import type { DeviceDemand } from '@/modules/business/pages/opportunities/device/DeviceDemand';
import { date, time } from '../../model/clock';
import type { CustomerContract } from '../contracts/CustomerContract';
import type { Customer } from '../customers/Customer';
import type { CooperationMode, Opportunity } from '../opportunities/Opportunity';
import { sampleTerms } from '../opportunities/sampleTerms';
import type { Project } from '../projects/Project';
import type { OrderStatus, SignMethod } from './Order';

/** The status of a sample order, and of the merchants' orders that belong to it. */
interface OrderSample {
  status: OrderStatus;
  signMethod?: SignMethod;
  cooperationMode?: CooperationMode;
  merchant?: { status: OrderStatus; signMethod?: SignMethod };
}

const signed = { status: 'COMPLETED_SIGN', signMethod: 'ONLINE_SIGN' } as const;
const onPaper = { signMethod: 'OFFLINE_SIGN' } as const;
const intermediary = { cooperationMode: 'INTERMEDIATE_MODE' } as const;
const jointVenture = { cooperationMode: 'JOINT_VENTURE_MODE' } as const;

const SAMPLES: OrderSample[] = [
  { ...signed, merchant: signed },
  { status: 'WAIT_SIGN', signMethod: 'ONLINE_SIGN', merchant: { status: 'WAIT_START_SIGN' } },
  { status: 'APPROVE_IN', ...onPaper, merchant: { status: 'WAIT_SIGN', ...onPaper } },
  { ...signed, merchant: { status: 'APPROVE_IN', ...onPaper } },
  { status: 'CANCEL', merchant: { status: 'CANCEL' } },
  { status: 'WAIT_START_SIGN', merchant: { status: 'WAIT_SIGN', signMethod: 'ONLINE_SIGN' } },
  { status: 'APPROVE_NO_PASS', ...onPaper, merchant: { status: 'APPROVE_NO_PASS', ...onPaper } },
  { status: 'WAIT_SIGN', ...onPaper, merchant: signed },
  // In intermediary mode, the merchant signs first.
  {
    status: 'WAIT_START_SIGN',
    ...intermediary,
    merchant: { status: 'WAIT_SIGN', signMethod: 'ONLINE_SIGN' },
  },
  { status: 'WAIT_SIGN', signMethod: 'ONLINE_SIGN', ...intermediary, merchant: signed },
  { ...signed, ...jointVenture },
  { status: 'WAIT_SIGN', signMethod: 'ONLINE_SIGN', ...jointVenture },
];

/** The age of sample orders in days. The machines of the first ones have been on the site for weeks. */
const AGE_IN_DAYS = 40;

/** Joint ventures ask for a number of machines, so each line has several. */
const threeOf = (line: DeviceDemand): DeviceDemand => ({ ...line, num: 3 });

const orderedOpportunity = (
  { id: customerId, salesBdId, profile }: Customer,
  { id: projectId, projectAddr: { address } }: Project,
  number: number,
): Omit<Opportunity, 'id'> => ({
  ...sampleTerms(number + 1),
  devices: sampleTerms(number + 1).devices.map(line => ({ ...line, entryDate: date(-AGE_IN_DAYS) })),
  // These terms include a prepayment.
  settlementInvoiceTerms: sampleTerms(0).settlementInvoiceTerms,
  // Some persons order for themselves until their company takes over the order.
  needTransferEnterpriseOrder: profile.nature === 'PERSONAL' && number % 2 === 1,
  customerId,
  projectId,
  address,
  salesBdId,
  creatorId: salesBdId,
  createTime: time(-AGE_IN_DAYS - number - 2),
  updateTime: time(-AGE_IN_DAYS - number - 1),
  statusCode: 'APPROVED',
  businessType: 'ORDINARY',
  cooperationMode: 'JOINT_VENTURE_MODE',
});

/**
 * Sample opportunities that have led to an order, and one of a joint venture that is about to. Their customers have a
 * signed contract. The first customer has ordered often, the others once or twice.
 */
export function orderedOpportunities(
  customers: Customer[],
  contracts: CustomerContract[],
  projects: Project[],
): Omit<Opportunity, 'id'>[] {
  const buyers = customers.filter(({ id }) =>
    contracts.some(({ customerId, status }) => customerId === id && status === 'HAVE_SIGN'),
  );
  return [
    orderedOpportunity(buyers[0]!, projects[0]!, 0),
    ...buyers
      .flatMap((customer, index) => Array.from({ length: index ? 1 + (index % 2) : 12 }, () => customer))
      .map((customer, index) => {
        const { status, cooperationMode = 'SUBLET_MODE' } = SAMPLES[index % SAMPLES.length]!;
        const agreed = orderedOpportunity(customer, projects[index % projects.length]!, index);
        return {
          ...agreed,
          devices: cooperationMode === 'JOINT_VENTURE_MODE' ? agreed.devices.map(threeOf) : agreed.devices,
          statusCode: status === 'COMPLETED_SIGN' ? 'SIGNED_CONTRACT' : 'WAIT_SIGN_CONTRACT',
          cooperationMode,
        };
      }),
  ];
}

/** The opportunities that have led to an order, each with the status of its sample order. */
export const sampleOrders = (opportunities: Opportunity[]) =>
  opportunities
    .filter(({ statusCode }) => ['SIGNED_CONTRACT', 'WAIT_SIGN_CONTRACT'].includes(statusCode))
    .map((opportunity, index) => ({ opportunity, sample: SAMPLES[index % SAMPLES.length]! }));
