import { isNil, mapKeys, omitBy, pickBy } from 'es-toolkit';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { InvoiceInfo } from '../partyProfile';
import { minLength, digitsOnly } from './rules';

/**
 * The prefix for fields of the invoice record: it shares a form with the party, some of whose fields have the same
 * names.
 */
const PREFIX = 'invoice.';
const withPrefix = <Info extends object>(record: Info) =>
  mapKeys(record, (_, key) => PREFIX + String(key)) as {
    [Key in keyof Info & string as `${typeof PREFIX}${Key}`]: Info[Key];
  };

/** The form's values for an invoice record. Missing values are left out, so that those from the enterprise remain. */
export const invoiceValues = (info: InvoiceInfo): FormValues => withPrefix(omitBy({ ...info }, isNil));

/** Separates the form's values into those of the party and those of the invoice record. */
export function withoutInvoiceInfo<Values extends object>(
  values: Values,
): [others: Values, info: InvoiceInfo] {
  const isOfInvoice = (_: unknown, key: string) => key.startsWith(PREFIX);
  const info = mapKeys(pickBy(values, isOfInvoice), (_, key) => key.slice(PREFIX.length));
  return [omitBy(values, isOfInvoice) as Values, info];
}

/** The data on invoices to the party. For an enterprise, the name and the tax number come from the public registry. */
export function invoiceFields(personal: boolean) {
  const hint = (name: string) => (personal ? `请输入${name}` : '请先选择所属企业');
  return withPrefix({
    invoiceSubject: {
      title: '开票主体',
      maxLength: 50,
      editable: personal,
      placeholder: hint('开票主体名称'),
    },
    txIdNum: { title: '纳税人识别号', maxLength: 50, editable: personal, placeholder: hint('纳税人识别号') },
    contactAddress: { title: '开票地址', maxLength: 50, placeholder: '（专票必填）请输入开票地址' },
    phone: {
      title: '开票电话',
      maxLength: 20,
      keyboardType: 'phone-pad',
      rules: [digitsOnly('开票电话只能输入数字！'), minLength(7, '开票电话最少输入7位!')],
      placeholder: '（专票必填）请输入开票电话',
    },
    bankName: { title: '开户行', maxLength: 50, placeholder: '（专票必填）请输入开户行地址' },
    bankAccount: {
      title: '银行账号',
      maxLength: 30,
      keyboardType: 'numeric',
      rules: [digitsOnly('对公银行账号只能输入数字！'), minLength(8, '对公银行账号最少输入8位!')],
      placeholder: '（专票必填）请输入银行账号',
    },
  } satisfies Fields);
}
