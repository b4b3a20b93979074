import { common } from './catalog/common';
import { server } from './catalog/server';
import { user } from './catalog/user';
import { project } from './catalog/project';
import { devices } from './catalog/devices';
import { customer } from './catalog/customer';
import { merchant } from './catalog/merchant';
import { order } from './catalog/order';
import { leagueOrder } from './catalog/leagueOrder';
import { businessApproval } from './catalog/businessApproval';
import { operator } from './catalog/operator';
import { deskSchedule } from './catalog/deskSchedule';
import { contract } from './catalog/contract';
import { warehouse } from './catalog/warehouse';
import { clue } from './catalog/clue';
import { pdf } from './catalog/pdf';
import { business } from './catalog/business';
import { visit } from './catalog/visit';
import { thirdParty } from './catalog/thirdParty';
import { channel } from './catalog/channel';
import { approve } from './catalog/approve';
import { enter } from './catalog/enter';
import { enterNotice } from './catalog/enterNotice';
import { enterConfirm } from './catalog/enterConfirm';
import { exit } from './catalog/exit';
import { exitNotice } from './catalog/exitNotice';
import { exitConfirm } from './catalog/exitConfirm';
import { enterprise } from './catalog/enterprise';
import { recognition } from './catalog/recognition';
import { signer } from './catalog/signer';
import { contractApprove } from './catalog/contractApprove';
import { billing } from './catalog/billing';
import { logistics } from './catalog/logistics';
import { suspension } from './catalog/suspension';
import { message } from './catalog/message';
import { merchantCenter } from './catalog/merchantCenter';
import { ticket } from './catalog/ticket';

/** Every request the app can make, by group and name. */
export const catalog = {
  common,
  server,
  user,
  project,
  devices,
  customer,
  merchant,
  order,
  leagueOrder,
  businessApproval,
  operator,
  deskSchedule,
  contract,
  warehouse,
  clue,
  pdf,
  business,
  visit,
  thirdParty,
  channel,
  approve,
  enter,
  enterNotice,
  enterConfirm,
  exit,
  exitNotice,
  exitConfirm,
  enterprise,
  recognition,
  signer,
  contractApprove,
  billing,
  logistics,
  suspension,
  message,
  merchantCenter,
  ticket,
};
