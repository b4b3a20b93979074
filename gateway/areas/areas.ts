import type { Area } from '../Area';
import { appVersion } from './home/appVersion';
import { approvals } from './approvals/approvals';
import { authorizers } from './customers/authorizers';
import { bills } from './bills/bills';
import { channels } from './channels/channels';
import { clues } from './clues/clues';
import { contracts } from './contracts/contracts';
import { contractReviews } from './contracts/contractReviews';
import { customerChoices } from './customers/customerChoices';
import { customers } from './customers/customers';
import { devices } from './devices/devices';
import { timesheets } from './timesheets/timesheets';
import { deviceModels } from './devices/deviceModels';
import { documents } from './files/documents';
import { enterprises } from './enterprises/enterprises';
import { files } from './files/files';
import { home } from './home/home';
import { inventories } from './devices/inventories';
import { referenceData } from './referenceData/referenceData';
import { merchants } from './merchants/merchants';
import { messages } from './messages/messages';
import { operators } from './operators/operators';
import { opportunities } from './opportunities/opportunities';
import { entryChecks } from './orders/entryChecks';
import { fees } from './orders/fees';
import { carriers } from './site/carriers';
import { departure } from './site/departure';
import { enterApplies } from './site/enterApplies';
import { enterNotices } from './site/enterNotices';
import { exitApplies } from './site/exitApplies';
import { exitHandover } from './site/exitHandover';
import { exitNotices } from './site/exitNotices';
import { fulfillment } from './site/fulfillment';
import { handover } from './site/handover';
import { labelChecks } from './site/labelChecks';
import { newEnterApplies } from './site/newEnterApplies';
import { newExitApplies } from './site/newExitApplies';
import { peopleOnSite } from './site/peopleOnSite';
import { confirmations } from './site/confirmations';
import { leagueOrders } from './orders/leagueOrders';
import { newOrders } from './orders/newOrders';
import { orderContracts } from './orders/orderContracts';
import { orders } from './orders/orders';
import { payments } from './payments/payments';
import { people } from './people/people';
import { projects } from './projects/projects';
import { signers } from './signers/signers';
import { signing } from './contracts/signing';
import { signIn } from './signIn/signIn';
import { approversAndSigners } from './suspensions/approversAndSigners';
import { customerSuspensions } from './suspensions/customerSuspensions';
import { tenantContracts } from './contracts/tenantContracts';
import { tenantSuspensions } from './suspensions/tenantSuspensions';
import { visits } from './visits/visits';
import { warehouses } from './warehouses/warehouses';

/** All areas of the gateway. A new area needs a line here. */
export const areas: Area[] = [
  signIn,
  appVersion,
  home,
  messages,
  people,
  customers,
  customerChoices,
  authorizers,
  approvals,
  enterprises,
  signers,
  projects,
  visits,
  clues,
  opportunities,
  orders,
  newOrders,
  leagueOrders,
  orderContracts,
  entryChecks,
  fulfillment,
  newEnterApplies,
  enterApplies,
  enterNotices,
  carriers,
  departure,
  labelChecks,
  handover,
  newExitApplies,
  exitApplies,
  exitNotices,
  exitHandover,
  confirmations,
  peopleOnSite,
  fees,
  bills,
  payments,
  contracts,
  tenantContracts,
  contractReviews,
  signing,
  merchants,
  warehouses,
  devices,
  deviceModels,
  inventories,
  operators,
  timesheets,
  customerSuspensions,
  tenantSuspensions,
  approversAndSigners,
  channels,
  referenceData,
  files,
  documents,
];
