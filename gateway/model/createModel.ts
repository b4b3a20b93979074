import type { BankBranch } from './bankBranches';
import { channelUserRecords } from './channelUsers';
import { date, time } from './clock';
import { clueRecords } from './clues';
import { companyRecords } from './companies';
import { customerContractRecords } from './customerContracts';
import { customerOrderRecords } from './customerOrders';
import { customerProjectRecords } from './customerProjects';
import { customerRecords } from './customers';
import { enterpriseRecords } from './enterprises';
import { Logins } from './Logins';
import { merchantRecords } from './merchants';
import { messages } from './messages';
import { opportunityRecords } from './opportunities';
import { projectRecords } from './projects';
import { signerRecords } from './signers';
import type { StoredFile } from './StoredFile';
import { visitRecords } from './visits';

/** Records that refer to one another: each kind is made from those above it. */
function businessRecords() {
  const companies = companyRecords();
  const enterprises = enterpriseRecords(companies.all);
  const signers = signerRecords();
  const merchants = merchantRecords(signers.all, enterprises.all);
  const customers = customerRecords(signers.all, enterprises.all);
  const customerContracts = customerContractRecords(customers.all, [...signers.all, ...enterprises.all]);
  const projects = projectRecords();
  const customerProjects = customerProjectRecords(customers.all, projects.all);
  const visits = visitRecords(customers.all);
  const clues = clueRecords(customers.all);
  const opportunities = opportunityRecords(customers.all, customerProjects.all);
  const customerOrders = customerOrderRecords(customers.all, customerContracts.all, projects.all);
  return {
    companies,
    enterprises,
    signers,
    merchants,
    customers,
    customerContracts,
    projects,
    customerProjects,
    visits,
    clues,
    opportunities,
    customerOrders,
  };
}

/**
 * Everything the operator knows, fresh for each gateway. What never changes (users, roles, regions,
 * dictionaries) stands in tables of its own beside this file.
 */
export const createModel = () => ({
  ...businessRecords(),
  logins: new Logins(),
  /** Captcha pictures that were handed out. */
  captchas: new Set<string>(),
  /** Mobile numbers that were sent an SMS code. */
  texted: new Set<string>(),
  files: new Map<string, StoredFile>(),
  channelUsers: channelUserRecords(),
  /** Bank account → the branch that was last chosen for it. */
  branchOfAccount: new Map<string, BankBranch>(),
  messages: messages(),
  notices: [{ id: '1', content: '雨季施工请注意设备防水，进场前务必核对二维码。' }],
  /** Customer-service tickets that wait for an answer. */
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

export type Model = ReturnType<typeof createModel>;
