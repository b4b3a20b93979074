import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';

declare module '@/api/Calls' {
  interface Calls {
    'billing.billSubjectDetail': (query: { subjectId?: string }) => PayeeAccount | undefined;
  }
}

/** The bank account that a transfer goes to. */
export interface PayeeAccount {
  name?: string;
  bankAccount?: string;
  bankName?: string;
  bankBranchNum?: string;
  bankBranch?: string;
}

export const payeeRows = (payee: PayeeAccount, isIntermediary: boolean): InfoCardItem[] => [
  { name: '户名', value: payee.name },
  { name: '账号', value: payee.bankAccount },
  { name: '开户行', value: payee.bankName },
  { name: '开户行号', value: payee.bankBranchNum, visible: isIntermediary },
  { name: '开户网点', value: payee.bankBranch, visible: isIntermediary },
];

const INDENT = `\n${' '.repeat(10)}`;

/** The text that the BD copies to send it to the customer. */
export const transferText = ({ name, bankAccount, bankName }: PayeeAccount): string =>
  [
    '',
    `户名${' '.repeat(8)}${name || '-'}`,
    `账号${' '.repeat(8)}${bankAccount || '-'}`,
    `开户行${' '.repeat(4)}${bankName || '-'}`,
    '',
  ].join(INDENT);
