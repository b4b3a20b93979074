import { Authority } from '@/stores/Authority';

/** The codes of whole groups of the app's permission table. */
const codesOf = (...groups: object[]): string[] =>
  groups.flatMap(group =>
    Object.values(group).flatMap((entry: string | object) =>
      typeof entry === 'string' ? entry : codesOf(entry),
    ),
  );

/** What everybody in the field may do. */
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

/** Role → what the roles are called and which permission codes they bring. */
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
      // They complete the orders of joint ventures from their opportunities.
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
      // Their home page counts these, so they may look at them.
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
  /** Uses the outside CRM only, so the app shows no business tabs. */
  CRM_USER: { name: '市场专员', codes: codesOf(Authority.customerBusiness) },
};

export type Role = keyof typeof roles;
