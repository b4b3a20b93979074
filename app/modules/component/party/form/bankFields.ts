import type { FieldConfig, Fields } from '@/form/fieldTypes';
import { bankAccountField } from './partyFields';
import { digitsOnly } from './rules';

/** The names of the fields for a bank account, which differ between customers and merchants. */
export interface BankKeys {
  address: string;
  account: string;
  branch: string;
  head: string;
  number: string;
  accountTitle: string;
  /** Added to the placeholders: says that contracts need these fields. */
  needed?: string;
  /** Sends the chosen branch to the server, which remembers it for the account. */
  isBranchReported?: boolean;
}

interface Open {
  locked: boolean;
  /** Whether the bank's city has been chosen, and the account number entered. */
  address: boolean;
  account: boolean;
}

/** A field that can be edited once another one is filled in. If pressed before, it says which one. */
function editableUnless(reason: string | undefined, { locked }: Open) {
  return { editable: !locked && !reason, disabledToastText: locked ? undefined : reason };
}

/** The fields under the names given by `BankKeys`. */
type BankFields<Keys extends BankKeys> = Record<Keys['address'], { valueType: 'address' }> &
  Record<Keys['account' | 'branch' | 'head' | 'number'], { title: string }>;

export function bankFields<const Keys extends BankKeys>(keys: Keys, open: Open) {
  const noAddress = open.address ? undefined : '请选择开户行所在省市。';
  const missing = noAddress ?? (open.account ? undefined : '请填写企业银行账号。');
  const hint = (text: string) => (open.locked ? '-' : keys.needed && text + keys.needed);
  const text = (title: string, name = title): FieldConfig => ({
    title,
    maxLength: 30,
    placeholder: hint(`填写${name}`),
    ...editableUnless(missing, open),
  });
  return {
    [keys.address]: {
      title: '开户行所在省市',
      valueType: 'address',
      level: 'cities',
      disabled: open.locked,
      placeholder: hint('选择开户行所在省市'),
    },
    [keys.account]: bankAccountField(keys.accountTitle, {
      placeholder: hint(`请输入${keys.accountTitle}`),
      ...(open.locked && { rules: [] }),
      ...editableUnless(noAddress, open),
    }),
    [keys.branch]: { ...text('开户行支行全称'), valueType: 'searchInput' } as FieldConfig,
    [keys.head]: text('开户行总行名称'),
    [keys.number]: {
      ...text('联行号/大额行号', '银行联行号'),
      keyboardType: 'numeric',
      rules: open.locked ? [] : [digitsOnly('银行联行号只能输入数字！')],
    } as FieldConfig,
  } satisfies Fields as BankFields<Keys>;
}
