import { isNil, mapKeys, omitBy, pickBy } from 'es-toolkit';
import type { FormValues } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import type { InvoiceInfo } from '../partyProfile';
import { minLength, digitsOnly } from './rules';

/** The invoice record shares a form with the party, whose own fields have some of the same names. */
const PREFIX = 'invoice.';
const withPrefix = <Info extends object>(record: Info) =>
  mapKeys(record, (_, key) => PREFIX + String(key)) as {
    [Key in keyof Info & string as `${typeof PREFIX}${Key}`]: Info[Key];
  };

/** What the form holds of an invoice record. What the record lacks is left as the enterprise has it. */
export const invoiceValues = (info: InvoiceInfo): FormValues => withPrefix(omitBy({ ...info }, isNil));

/** What the form holds, without the invoice record and that record. */
export function withoutInvoiceInfo<Values extends object>(
  values: Values,
): [others: Values, info: InvoiceInfo] {
  const isOfInvoice = (_: unknown, key: string) => key.startsWith(PREFIX);
  const info = mapKeys(pickBy(values, isOfInvoice), (_, key) => key.slice(PREFIX.length));
  return [omitBy(values, isOfInvoice) as Values, info];
}

/** What invoices to the party are made out with. An enterprise's name and number come from its register entry. */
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
