import { isEqual, pick, sortBy } from 'es-toolkit';
import { PAYMENT_TYPE, SIGN_METHOD } from '@/config/enums/leaseEnums';
import type { AuthorizedOrder, SiteAuthorizer } from '@/form/authorizers/SiteAuthorizer';

/** How many people an order names at most, and how many a customer keeps. */
const MAX_CHOSEN = 5;
const MAX_KEPT = 10;

const WITHOUT_DEBT: unknown[] = [
  PAYMENT_TYPE.FULL_PREPAY.value,
  PAYMENT_TYPE.TURN_UP_BEFORE_PAY.value,
  PAYMENT_TYPE.PAY_IN_END.value,
];

/** People without an identity number will do where the order is signed on paper and leaves no debt. */
export const needsIdNumber = ({ settlementInvoiceTerms, signMethod }: AuthorizedOrder = {}): boolean =>
  signMethod !== SIGN_METHOD.OFFLINE_SIGN ||
  !WITHOUT_DEBT.includes(settlementInvoiceTerms?.settlementPaymentType);

/** Why the ticked people can't be taken over; nothing when they can. */
export function choiceProblem(people: SiteAuthorizer[], chosen: SiteAuthorizer[], title: string) {
  if (people.length === 0) return `暂无可选择的${title}，请添加${title}`;
  if (chosen.length === 0) return `请选择${title}`;
  if (chosen.length > MAX_CHOSEN) return `最多选择${MAX_CHOSEN}名${title}`;
}

/** What an order keeps of a person. */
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

/** Who makes room for a new person where the customer keeps no more: the last one who is neither ticked nor signs. */
export const personToReplace = (people: SiteAuthorizer[], ticked: string[]): string | undefined =>
  people.length === MAX_KEPT
    ? people.findLast(({ id, isSigner }) => !ticked.includes(id) && !isSigner)?.id
    : undefined;
