import type { SideName } from '@/modules/component/party/PARTIES';

declare module '@/api/Calls' {
  interface Calls {
    'order.customerOrderCheckContract': (query: { customerId: string; subjectId: string }) => ContractCheck;
    'order.tenantOrderCheckContract': (query: { tenantId: string; subjectId: string }) => ContractCheck;
    'contract.tenantIfSign': (query: { tenantId: string }) => { ifSign?: boolean } | undefined;
    'contract.createTenantContractValid': (query: { tenantId: string }) => void;
    'leagueOrder.createOrderPreCheck': (query: { businessId: string }) => LeagueCheck | undefined;
  }
}

/** Why an order can't be created yet, and which screen fixes that. */
export interface Obstacle {
  text: string;
  /** The label of the button that opens that screen. */
  confirm: string;
  fix: 'showContract' | 'createContract' | 'editCustomer';
}

const WORDS = {
  customer: {
    party: '客户',
    missing: (subject: string) => `客户要求与【${subject}】合作，请先为客户创建对应主体的合同，并完成审批。`,
  },
  tenant: {
    party: '商户',
    missing: (subject: string) =>
      `商户要求与【${subject}】合作，请先为客户/商户创建对应主体的合同，并完成合同审批。`,
  },
};

/** PASS, or a code for what the framework contract with our company lacks. Empty if there is no contract. */
type ContractCheck = string | undefined;

/** An order needs an approved framework contract with our company. `response` is the server's. */
export function contractObstacle(
  side: SideName,
  response: string | undefined,
  subjectName?: string,
): Obstacle | undefined {
  if (response === 'PASS') return undefined;
  const { party, missing } = WORDS[side];
  const subject = subjectName || '-';
  return response === 'UNREVIEWED_REVIEWED_FAIL'
    ? {
        text: `该${party}要求与【${subject}】合作，框架合同已创建，但未完成审核，请联系业务管理员。`,
        confirm: `查看${party}合同`,
        fix: 'showContract',
      }
    : { text: missing(subject), confirm: `创建${party}合同`, fix: 'createContract' };
}

/** Whether a customer's data is complete enough for the order of a joint venture. */
export interface LeagueCheck {
  infoIsPerfect?: boolean;
  addressIsPerfect?: boolean;
  customerNature?: string;
}

export function leagueObstacle({
  infoIsPerfect,
  addressIsPerfect,
  customerNature,
}: LeagueCheck): Obstacle | undefined {
  if (infoIsPerfect && addressIsPerfect) return undefined;
  return {
    text:
      customerNature === 'ENTERPRISE'
        ? '企业客户，需完善客户信息、企业信息、通讯地址，才可创建订单'
        : '个人客户，需完善姓名、身份证号、通讯地址，才可创建订单',
    confirm: '编辑客户信息',
    fix: 'editCustomer',
  };
}
