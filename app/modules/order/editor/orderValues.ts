import { omitBy, pick } from 'es-toolkit';
import { isEmptyValue } from '@/form/validateFormFields';
import { userStore } from '@/stores/userStore';
import type { OrderParties, OrderDetail } from '../OrderDetail';
import { isIntermediary } from '../orderState';
import type { FrameworkContract, OrderCreateParams, OrderDraft } from './OrderDraft';
import { isForPerson } from './orderFields';

const CONTACTS = [
  'partyAContacts',
  'partyAPhone',
  'partyBContacts',
  'partyBPhone',
  'partyBContactName',
  'partyBContactPhone',
  'customerContactName',
  'customerContactPhone',
  'authorizers',
] as const satisfies readonly (keyof OrderParties)[];

/** The contacts for a new order, as far as they are known. */
function firstContacts(draft: OrderDraft): OrderParties {
  const { side, terms, contract } = draft;
  if (isIntermediary(terms as OrderDetail)) return pick({ ...contract }, ['partyAContacts', 'partyAPhone']);
  if (side !== 'tenant') {
    const { realName, mobile } = userStore.userInfo;
    return { partyAContacts: realName, partyAPhone: mobile };
  }
  const { tenantContacts, tenantPhone, siteContactName, siteContactPhone } = terms;
  return {
    partyAContacts: tenantContacts,
    partyAPhone: tenantPhone,
    ...(isForPerson(draft)
      ? { customerContactName: siteContactName, customerContactPhone: siteContactPhone }
      : { partyBContactName: siteContactName, partyBContactPhone: siteContactPhone }),
  };
}

const contractNames = ({ contractName, contractCode, status, contractStatus }: FrameworkContract) => ({
  contractName:
    contractName && ((status ?? contractStatus) === 'HAVE_SIGN' ? contractName : `【未签约】${contractName}`),
  contractCode,
});

/**
 * The starting values of the form: the parties of the framework contract, and the contacts of the order. A changed
 * order keeps its parties. An enterprise that takes over a person's order gets its contacts, but not the person's data.
 */
export function orderValues(draft: OrderDraft, { transferEnterpriseOrderData: transfer }: OrderCreateParams) {
  const { contract = {}, saved } = draft;
  const filled = omitBy(saved ?? {}, isEmptyValue);
  return {
    ...contract,
    ...contractNames(contract),
    ...(saved ? (transfer?.need ? pick(filled, CONTACTS) : filled) : firstContacts(draft)),
  };
}
