import { approvalRecords } from '../areas/approvals/Approval';
import { authorizerRecords } from '../areas/customers/Authorizer';
import { billRecords } from '../areas/bills/Bill';
import type { BankBranch } from '../areas/enterprises/bankBranches';
import { boundDeviceRecords } from '../areas/devices/BoundDevice';
import { channelUserRecords } from '../areas/channels/ChannelUser';
import { contractReviewRecords } from '../areas/contracts/ContractReview';
import { date, time } from './clock';
import { clueRecords } from '../areas/clues/Clue';
import { companyRecords } from '../areas/enterprises/Company';
import { customerContractRecords } from '../areas/contracts/CustomerContract';
import { customerProjectRecords } from '../areas/projects/CustomerProject';
import { customerRecords } from '../areas/customers/Customer';
import { deviceLabelRecords } from '../areas/devices/DeviceLabel';
import { deviceItemRecords, deviceModelRecords } from '../areas/devices/DeviceModel';
import { type Timesheet, addTimesheetSamples } from '../areas/timesheets/Timesheet';
import { enterpriseRecords } from '../areas/enterprises/Enterprise';
import { machineOperatorRecords } from '../areas/operators/MachineOperator';
import { leagueContractRecords } from '../areas/orders/LeagueContract';
import { customerOrderRecords, leagueOrderRecords, tenantOrderRecords } from '../areas/orders/orderRecords';
import { orderedOpportunities } from '../areas/orders/orderSamples';
import { Logins } from '../areas/signIn/Logins';
import { merchantRecords } from '../areas/merchants/Merchant';
import { messageRecords } from '../areas/messages/Message';
import { opportunityRecords } from '../areas/opportunities/Opportunity';
import { paymentCodeRecords } from '../areas/payments/PaymentCode';
import { projectRecords } from '../areas/projects/Project';
import { feeSheetRecords } from '../areas/orders/FeeSheet';
import { applySampleEffects } from '../areas/orders/workflow';
import { addSiteSamples } from '../areas/site/siteSamples';
import { Records } from './Records';
import { siteRecords } from '../areas/site/siteRecords';
import { signerRecords } from '../areas/signers/Signer';
import type { StoredFile } from '../areas/files/StoredFile';
import { subletOrderRecords } from '../areas/opportunities/SubletOrder';
import type { CustomerSuspension, TenantSuspension } from '../areas/suspensions/Suspension';
import { addSuspensionSamples } from '../areas/suspensions/suspensionSamples';
import { tenantContractRecords } from '../areas/contracts/TenantContract';
import { visitRecords } from '../areas/visits/Visit';
import { warehouseRecords } from '../areas/warehouses/Warehouse';

/** Records that refer to each other. Each kind is created from those above it. */
function businessRecords() {
  const companies = companyRecords();
  const enterprises = enterpriseRecords(companies.all);
  const signers = signerRecords();
  const merchants = merchantRecords(signers.all, enterprises.all);
  const warehouses = warehouseRecords(merchants.all);
  const boundDevices = boundDeviceRecords(warehouses.all);
  const deviceLabels = deviceLabelRecords(boundDevices.all);
  const deviceModels = deviceModelRecords(warehouses.all);
  const operators = machineOperatorRecords(merchants.all);
  const customers = customerRecords(signers.all, enterprises.all);
  const authorizers = authorizerRecords(customers.all, signers.all);
  const customerContracts = customerContractRecords(customers.all, [...signers.all, ...enterprises.all]);
  const approvals = approvalRecords(customers.all, [...signers.all, ...enterprises.all]);
  const projects = projectRecords();
  const customerProjects = customerProjectRecords(customers.all, projects.all);
  const visits = visitRecords(customers.all, merchants.all, projects.all);
  const channelUsers = channelUserRecords();
  const clues = clueRecords(customers.all, signers.all, channelUsers.all);
  const opportunities = opportunityRecords(
    customers.all,
    customerProjects.all,
    projects.all,
    orderedOpportunities(customers.all, customerContracts.all, projects.all),
  );
  const subletOrders = subletOrderRecords(opportunities.all, merchants.all);
  const leagueContracts = leagueContractRecords();
  const leagueOrders = leagueOrderRecords(
    opportunities.all,
    { leagueContracts, subletOrders },
    authorizers.all,
  );
  const tenantContracts = tenantContractRecords(merchants.all);
  const contractReviews = contractReviewRecords(customerContracts.all, tenantContracts.all);
  const customerOrders = customerOrderRecords(opportunities.all, customerContracts.all, authorizers.all);
  const tenantOrders = tenantOrderRecords(
    opportunities.all,
    subletOrders.all,
    tenantContracts.all,
    customers,
  );
  const bills = billRecords(customerOrders.all, merchants.all);
  return {
    companies,
    enterprises,
    signers,
    merchants,
    warehouses,
    boundDevices,
    deviceLabels,
    deviceModels,
    deviceItems: deviceItemRecords(deviceModels.all),
    operators,
    customers,
    authorizers,
    customerContracts,
    approvals,
    projects,
    customerProjects,
    visits,
    channelUsers,
    clues,
    opportunities,
    subletOrders,
    leagueContracts,
    leagueOrders,
    tenantContracts,
    contractReviews,
    customerOrders,
    tenantOrders,
    ...siteRecords(),
    timesheets: new Records<Timesheet>(570001, []),
    customerSuspensions: new Records<CustomerSuspension>(580001, []),
    tenantSuspensions: new Records<TenantSuspension>(590001, []),
    feeSheets: feeSheetRecords(),
    bills,
    paymentCodes: paymentCodeRecords(),
  };
}

/**
 * All of the server's data, created for each gateway. Data that never changes (users, roles, regions,
 * dictionaries) is in constants, in `areas/people/` and `areas/referenceData/`.
 */
const createRecords = () => ({
  ...businessRecords(),
  logins: new Logins(),
  /** The ids of all captcha pictures that were sent. */
  captchas: new Set<string>(),
  /** The mobile numbers that an SMS code was sent to. */
  smsRecipients: new Set<string>(),
  files: new Map<string, StoredFile>(),
  /** Bank account → the branch that was last chosen for it. */
  branchOfAccount: new Map<string, BankBranch>(),
  messages: messageRecords(),
  notices: [{ id: '1', content: '雨季施工请注意设备防水，进场前务必核对二维码。' }],
  /** The number of customer-service tickets that wait for an answer. */
  waitingTickets: 2,
  /** Devices may not enter a site before this day. */
  enterLimitDate: date(-30),
  /** The newest published version of the app. */
  appVersion: {
    versionNumber: '1.0.0',
    upgradeWayEnum: 'INQUIRY' as 'INQUIRY' | 'FORCE',
    upgradeUrl: '',
    upgradeTime: time(-30),
  },
});

export type Model = ReturnType<typeof createRecords>;

export function createModel(): Model {
  const model = createRecords();
  applySampleEffects(model);
  addSiteSamples(model);
  addTimesheetSamples(model);
  addSuspensionSamples(model);
  return model;
}
