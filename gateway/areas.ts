import type { Area } from './Area';
import { appVersion } from './handlers/appVersion';
import { customers } from './handlers/customers';
import { enterprises } from './handlers/enterprises';
import { files } from './handlers/files';
import { home } from './handlers/home';
import { lookUps } from './handlers/lookUps';
import { messages } from './handlers/messages';
import { people } from './handlers/people';
import { signers } from './handlers/signers';
import { signIn } from './handlers/signIn';

/** Everything this gateway does, area by area. A new area is one file and one line here. */
export const areas: Area[] = [
  signIn,
  appVersion,
  home,
  messages,
  people,
  customers,
  enterprises,
  signers,
  lookUps,
  files,
];
