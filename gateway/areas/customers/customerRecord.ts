import type { Call } from '../../Area';
import { invoiceRecord, partyRecord } from '../parties/partyRecord';
import { companyTags } from '../enterprises/Company';
import { dictText } from '../referenceData/dictionaries';
import { salesRegionsOf } from '../people/salesRegions';
import { findUser, nobody } from '../people/users';
import type { Customer } from './Customer';
import { mayReassign } from './customerRights';
import { sourceName } from './customerSources';

/** The details that a contract requires. */
const NEEDED = {
  ENTERPRISE: [
    'idCardNumber',
    'invoiceBankCityName',
    'invoiceBankAccount',
    'invoiceBankName',
    'invoiceBankNum',
  ],
  PERSONAL: ['idCardNumber', 'idCardFront', 'idCardBack'],
} as const;

const labels = (type: string, codes: string[] = []) => codes.map(code => dictText(type, code));

/** A customer as lists and details show it to the user. */
export function customerRecord({ model, user }: Call, customer: Customer) {
  const { id, createTime, signerId, salesBdId, cooperateBdIds } = customer;
  const { invoiceInfoAddDTO, ...profile } = customer.profile;
  const { nature, addr } = profile;
  const signer = model.signers.get(signerId);
  const salesBd = salesBdId ? findUser({ id: salesBdId }) : nobody;
  const party = partyRecord(model, customer, addr, profile, NEEDED[nature]);
  const tags = companyTags(model, party.unifiedSocialCreditCode);

  const contracts = model.customerContracts.all.filter(({ customerId }) => customerId === id);
  const cooperationStatus = contracts.some(({ status }) => status === 'HAVE_SIGN')
    ? 'COOPERATED'
    : 'INTENTION_CUSTOMER';

  const hasContract = contracts.some(({ status }) => status !== 'APPROVE_FAIL');

  return {
    ...profile,
    ...party,
    id,
    code: `KH${id}`,
    createTime,
    contacts: customer.contacts || signer.name,
    phone: customer.phone || signer.mobile,

    idCardNum: nature === 'PERSONAL' ? signer.idCardNumber : undefined,

    signerAccount: signer.mobile,
    signerAuth: signer.realNameAuth,
    signerAuthDesc: dictText('REAL_NAME_AUTH', signer.realNameAuth),

    tags,
    enterpriseTags: tags,

    salesBdId,
    salesBdName: salesBd.realName,
    salesBdPhone: salesBd.mobile,
    regionName: salesRegionsOf(salesBdId).store?.name,
    cooperateBds: cooperateBdIds.map(bdId => {
      const { realName, deptName } = findUser({ id: bdId });
      return { id: bdId, realName, deptName };
    }),
    isOperateTransfer: mayReassign(user, customer),
    address: addr.address,

    cooperationStatus,
    cooperationStatusDesc: dictText('COOPERATION_STATUS', cooperationStatus),
    hasContract,
    customerVerified: hasContract || party.enterpriseRealNameAuth === 'VERIFIED',

    customerSourceSubDesc: sourceName(profile.customerSourceSubId),
    customerLevelDesc: dictText('CUSTOMER_LEVEL', profile.customerLevel),
    enterpriseTypeDesc: dictText('ENTERPRISE_TYPE', profile.enterpriseType),
    businessDomainLabels: labels('BUILD_FIELD', profile.businessDomains),
    constructionTypeLabels: labels('CONSTRUCTION_TYPE', profile.constructionTypes),
    deviceTypeLabels: labels('DEVICE_TYPE', profile.deviceTypes),
    businessCoverageDesc: dictText('BUSINESS_COVERAGE', profile.businessCoverage),
    paymentMethodDesc: dictText('PAYMENT_METHOD', profile.paymentMethod),

    customerInvoiceInfoVO: invoiceRecord(id, invoiceInfoAddDTO, party),
  };
}

export const customerOf = (call: Call, id: string) => customerRecord(call, call.model.customers.get(id));

export type CustomerRecord = ReturnType<typeof customerRecord>;
