import type { Choice } from '@/kit/choosing/ChoiceRow';
import { isEnterprise } from '@/modules/component/party/partyCodes';
import type { SelectListConfig } from '@/modules/component/selectList/SELECT_TYPE';
import { phoneEncrypt } from '@/services/formats';

export type RowKind = NonNullable<SelectListConfig['selectType']>;

/** A customer, merchant, project or channel user. Each kind only has the fields that its row shows. */
export interface ListedRow {
  name?: string;
  code?: string;
  salesBdName?: string;
  contractSignerName?: string;
  contractSignerPhone?: string;
  contacts?: string;
  phone?: string;

  projectCode?: string;
  projectCreator?: string;
  projectAddr?: { address?: string };
  /** The project is already linked to the customer. */
  existRela?: boolean;

  tenantName?: string;
  property?: string;

  userId?: string;
  realName?: string;
  status?: string;
  countClue?: number;
  countAmount?: number;

  [field: string]: unknown;
}

interface RowOptions {
  /** The row's text in the list's `labelField`. */
  label: string;
  showExistRelaLabel?: boolean;
  /** Shows merchants together with their signer. */
  labelShow?: boolean;
}

const firstText = (...texts: (string | undefined)[]) => texts.find(text => !!text) ?? '-';

function merchantWithSigner(row: ListedRow): string {
  const enterprise = isEnterprise(row.property);
  const signer = enterprise && row.contractSignerName;
  const phone = phoneEncrypt(enterprise ? row.contractSignerPhone : row.phone);
  return [row.tenantName || '商户为空了!', signer, phone].filter(Boolean).join(' ');
}

/** What the rows of each kind show. */
export const choiceContents: Record<RowKind, (row: ListedRow, asked: RowOptions) => Choice> = {
  customer: (row, { label }) => ({
    title: label,
    side: firstText(row.salesBdName),
    lines: [
      `客户编码：${firstText(row.code)}`,
      `客户联系人：${firstText(row.contractSignerName, row.contacts)} ${firstText(row.contractSignerPhone, row.phone)}`,
    ],
  }),
  project: (row, { label, showExistRelaLabel }) => ({
    title: label,
    tag: showExistRelaLabel && row.existRela && '关联工程',
    side: firstText(row.projectCreator),
    lines: [`工程编码：${firstText(row.projectCode)}`, `详细地址：${firstText(row.projectAddr?.address)}`],
  }),
  channel: ({ realName = '', status, countClue = 0, countAmount = 0 }) => ({
    title: realName,
    tag: status === 'DISABLED' && '账号已禁用',
    lines: [`提供商机${countClue}条，累计佣金${countAmount}元`],
  }),
  channelCustomer: row => ({
    title: row.name ?? '',
    lines: [
      `销售BD：${firstText(row.salesBdName)}`,
      `联系人：${firstText(row.contacts)} ${firstText(row.phone)}`,
    ],
  }),
  tenantlist: (row, { label, labelShow }) => ({ title: labelShow ? merchantWithSigner(row) : label }),
};
