import { uniq } from 'es-toolkit';
import type { FormValues } from '@/form/fields';
import type { FormHandle } from '@/form/FormStore';
import { isBlank, isSameValue } from '@/form/isSameValue';
import { askEither } from '@/kit/screen/ask';
import { signerRequest, type SignerValues } from './useSignatory';

/** What a party's form says about its enterprise or, for a person, about that person. */
const TITLES: Record<string, string> = {
  invoiceBankAccount: '银行账号',
  toPublicBankAccount: '银行账号',
  bankAccount: '银行账号',
  'invoice.invoiceSubject': '开票信息',
  'invoice.txIdNum': '开票信息',
  'invoice.contactAddress': '开票信息',
  'invoice.phone': '开票信息',
  'invoice.bankName': '开票信息',
  'invoice.bankAccount': '开票信息',
  authorizationLetter: '企业授权书',
  idCardFront: '身份证照片',
  idCardBack: '身份证照片',
  idCard: '身份证照片',
};

type Party = { enterprise?: { id?: string } } & SignerValues;

const isReplaced = (former: unknown, current: unknown) => !isBlank(former) && !isSameValue(former, current);

const isOtherEnterprise = (former: Party, party: Party) =>
  isReplaced(former.enterprise?.id, party.enterprise?.id);

/** Whoever still has the same name and phone number is the same person, whose identity number was corrected. */
const isOtherPerson = (former: Party, party: Party) =>
  isReplaced(signerRequest(former).contractSignerId, signerRequest(party).contractSignerId) &&
  (isReplaced(former.contractSignerName, party.contractSignerName) ||
    isReplaced(former.contractSignerPhone, party.contractSignerPhone));

/**
 * If the user has chosen another enterprise or person, asks whether to keep what still belongs to the former one:
 * contracts would name its account. `opened` has the values that the form was opened with; a new party has none.
 */
export async function confirmFormerData(form: FormHandle, opened?: FormValues): Promise<boolean> {
  if (!opened) return true;
  const former = form.submittedOf(opened);
  const party: FormValues = form.getData();
  const [who, whose, isOther] = party.enterprise
    ? ['所属企业', '原企业', isOtherEnterprise]
    : ['签署人', '原签署人', isOtherPerson];
  if (!isOther(former, party)) return true;

  const [first, ...others] = Object.keys(TITLES).filter(
    key => form.isShown(key) && !isBlank(party[key]) && isSameValue(former[key], party[key]),
  );
  if (!first) return true;
  const kept = uniq([first, ...others].map(key => TITLES[key])).join('、');
  const answer = await askEither({
    title: '请核对',
    text: `${who}已更换，${kept}仍是${whose}的。`,
    confirm: '去修改',
    cancel: '仍要保存',
  });
  if (answer) form.markField(first, `仍是${whose}的`);
  return answer === false;
}
