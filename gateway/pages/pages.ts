import type { GatewayReply, GatewayRequest } from '../createGateway';
import type { Model } from '../model/createModel';
import { adminWeb } from './adminWeb';
import { commissionRules, privacyPolicy, userProtocol } from './agreements';
import { billSpreadsheets } from './billSpreadsheets';
import { crm } from './crm';
import { documentPages } from './documentPages';
import { maps } from './maps';
import { outside } from './outside';
import { remoteConfig } from './remoteConfig';
import { storedFile } from './storedFile';

export interface PageCall {
  model: Model;
  request: GatewayRequest;
  origin: string;
}

export type Page = (request: PageCall) => GatewayReply | Promise<GatewayReply>;

/** Paths that the app's catalog doesn't contain. One that ends in a slash includes everything below it. */
const pages: Record<string, Page> = {
  '/outside': outside,
  '/static/crm_rule/app-crm-user-protocol.html': userProtocol,
  '/static/crm_rule/app-crm-privacy-policy.html': privacyPolicy,
  '/static/applet/protocol/channel-commission-rules.html': commissionRules,
  '/native/': adminWeb,
  '/crm/': crm,
  '/files/': storedFile,
  '/amap/': maps,
  ...documentPages,
  ...billSpreadsheets,
  '/api/config/v1/app/config/getConfig': remoteConfig,
};

export const findPage = (path: string): Page | undefined =>
  pages[path] ?? Object.entries(pages).find(([start]) => start.endsWith('/') && path.startsWith(start))?.[1];
