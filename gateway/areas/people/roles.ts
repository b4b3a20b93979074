import { Authority } from '@/stores/Authority';

/** All permission codes in these groups of the app's table. */
const codesOf = (...groups: object[]): string[] =>
  groups.flatMap(group =>
    Object.values(group).flatMap((entry: string | object) =>
      typeof entry === 'string' ? entry : codesOf(entry),
    ),
  );

/** The permissions that everybody in the field has. */
const field = [
  'WORK_BENCH',
  'LEAGUE',
  'LEAGUE_BILL',
  'CUSTOMER_SERVICE',
  'QUERY_PRICE_TOOL',
  'DEVICE_SUPPLY',
  'ENTERPRISE',
  'WORK_ORDER',
  'DESK_SCHEDULE',
  'BILLING',
  'FEE',
  'ENTER',
  'EXIT',
  'APPLY_SUSPENSION',
  ...codesOf(Authority.enterprise, Authority.deskSchedule, Authority.billCenter, Authority.visit),
  ...codesOf(Authority.enterApply, Authority.exitApply),
];

/** The name and the permission codes of each role. */
export const roles = {
  SALES_BD: {
    name: '销售BD',
    codes: [
      ...field,
      'CUSTOMER',
      'PROJECT',
      'VISIT',
      'CLUE',
      'BUSINESS',
      'ORDER',
      'CONTRACT',
      'JOB_MANAGE',
      'CONTRACT_APPROVE',
      'BUSINESS_APPROVAL',
      ...codesOf(Authority.customer, Authority.project, Authority.clue, Authority.customerBusiness),
      ...codesOf(Authority.order, Authority.leagueOrder, Authority.customerOrder, Authority.customerContract),
      ...codesOf(Authority.leagueEnterApply, Authority.contractApprove, Authority.applySuspension.customer),
    ],
  },
  MERCHANTS_BD: {
    name: '招商BD',
    codes: [
      ...field,
      'MERCHANT',
      'VISIT',
      'DEVICE',
      'OPERATOR',
      'BUSINESS',
      'ORDER',
      'CONTRACT',
      'MERCHANT_WAREHOUSE',
      // Merchant BDs complete the orders of joint ventures, which they open from the opportunity.
      Authority.order.leagueOrderList,
      ...codesOf(Authority.merchant, Authority.merchantCenter, Authority.merchantBusiness),
      ...codesOf(Authority.merchantOrder, Authority.merchantContract, Authority.applySuspension.tenant),
      ...codesOf(Authority.enterNotify, Authority.exitNotify, Authority.logistics),
    ],
  },
  DELIVER_BD: {
    name: '交付BD',
    codes: [
      ...field,
      'CUSTOMER',
      'MERCHANT',
      'PROJECT',
      'ORDER',
      'OPERATOR',
      'DEVICE',
      // Their home tab shows how many of these there are, so they may open the lists.
      'VISIT',
      'BUSINESS',
      'CONTRACT',
      'CUSTOMER_BUSINESS',
      'CUSTOMER_ORDER',
      'CUSTOMER_CONTRACT',
      ...codesOf(Authority.enterNotify, Authority.enterConfirm, Authority.exitNotify, Authority.exitConfirm),
      ...codesOf(Authority.logistics, Authority.applySuspension, Authority.merchantCenter),
      ...codesOf(Authority.order, Authority.leagueEnterApply),
    ],
  },
  /** Works in the external CRM only, so the app shows no business tabs. */
  CRM_USER: { name: '市场专员', codes: codesOf(Authority.customerBusiness) },
};

export type Role = keyof typeof roles;
