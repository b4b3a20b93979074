import type { Area } from './Area';
import { appVersion } from './handlers/appVersion';
import { channels } from './handlers/channels';
import { clues } from './handlers/clues';
import { contracts } from './handlers/contracts';
import { customerChoices } from './handlers/customerChoices';
import { customers } from './handlers/customers';
import { documents } from './handlers/documents';
import { enterprises } from './handlers/enterprises';
import { files } from './handlers/files';
import { home } from './handlers/home';
import { lookUps } from './handlers/lookUps';
import { merchants } from './handlers/merchants';
import { messages } from './handlers/messages';
import { opportunities } from './handlers/opportunities';
import { orders } from './handlers/orders';
import { people } from './handlers/people';
import { projects } from './handlers/projects';
import { signers } from './handlers/signers';
import { signIn } from './handlers/signIn';
import { visits } from './handlers/visits';

/** Everything this gateway does, area by area. A new area is one file and one line here. */
export const areas: Area[] = [
  signIn,
  appVersion,
  home,
  messages,
  people,
  customers,
  customerChoices,
  enterprises,
  signers,
  projects,
  visits,
  clues,
  opportunities,
  orders,
  contracts,
  merchants,
  channels,
  lookUps,
  files,
  documents,
];
