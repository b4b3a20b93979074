import { isEqual, pick, sortBy } from 'es-toolkit';
import { PAYMENT_TYPE, SIGN_METHOD } from '@/config/enums/leaseEnums';
import type { AuthorizedOrder, SiteAuthorizer } from '@/form/authorizers/SiteAuthorizer';

/** The maximum number of people in an order, and in a customer's list. */
const MAX_CHOSEN = 5;
const MAX_KEPT = 10;

const WITHOUT_DEBT: unknown[] = [
  PAYMENT_TYPE.FULL_PREPAY.value,
  PAYMENT_TYPE.TURN_UP_BEFORE_PAY.value,
  PAYMENT_TYPE.PAY_IN_END.value,
];

/** Identity numbers are only optional for orders that are signed on paper and leave no debt. */
export const needsIdNumber = ({ settlementInvoiceTerms, signMethod }: AuthorizedOrder = {}): boolean =>
  signMethod !== SIGN_METHOD.OFFLINE_SIGN ||
  !WITHOUT_DEBT.includes(settlementInvoiceTerms?.settlementPaymentType);

/** Returns why the choice isn't valid, or nothing if it is. */
export function choiceProblem(people: SiteAuthorizer[], chosen: SiteAuthorizer[], title: string) {
  if (people.length === 0) return `暂无可选择的${title}，请添加${title}`;
  if (chosen.length === 0) return `请选择${title}`;
  if (chosen.length > MAX_CHOSEN) return `最多选择${MAX_CHOSEN}名${title}`;
}

/** The fields of a person that an order stores. */
export const toOrderAuthorizer = (person: SiteAuthorizer): SiteAuthorizer =>
  pick(person, [
    'id',
    'authorizerIdNumber',
    'authorizerName',
    'authorizerPhone',
    'isSourceOrder',
    'isTransferEnterpriseAuthorizer',
  ]);

export const areSamePeople = (some: SiteAuthorizer[], others: SiteAuthorizer[]): boolean =>
  isEqual(sortBy(some.map(toOrderAuthorizer), ['id']), sortBy(others.map(toOrderAuthorizer), ['id']));

/** Returns who is deleted for a new person if the list is full: the last one who is neither ticked nor the signer. */
export const personToReplace = (people: SiteAuthorizer[], ticked: string[]): string | undefined =>
  people.length === MAX_KEPT
    ? people.findLast(({ id, isSigner }) => !ticked.includes(id) && !isSigner)?.id
    : undefined;
