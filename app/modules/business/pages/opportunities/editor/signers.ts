import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import type { FormHost } from '@/form/fields';
import { latest } from '@/services/latest';
import type { CustomerChoice, OpportunityValues } from './OpportunityValues';

interface Signer {
  singerName?: string;
  singerPhone?: string;
}

/** One of the operator's companies, and who signs towards it for a customer. */
interface SignSubject extends Signer {
  subjectId: string;
  subjectName: string;
  taxpayerQualificationType?: string;
  isDefault?: boolean;
  hasSign?: boolean;
}

const loadSubjects = async (customerId: string | undefined) =>
  (await api.business.getSignSubjectList<SignSubject[] | undefined>({ customerId })) ?? [];

/** The company that the customer has signed with, where that is settled. */
const ownSubject = (subjects: SignSubject[]) =>
  subjects.find(({ isDefault, hasSign }) => isDefault && hasSign);

/** What is settled of a new opportunity: with which company the customer signs, and who does. Both can be chosen. */
export async function settledSigning(customerId: string) {
  const own = ownSubject(await loadSubjects(customerId).catch(() => []));
  return (
    own && pick(own, ['subjectId', 'subjectName', 'taxpayerQualificationType', 'singerName', 'singerPhone'])
  );
}

/** As it is shown; a dash where it isn't known, or not yet. */
export const signerText = ({ singerName, singerPhone }: Signer, otherwise = '-') =>
  singerName && singerPhone ? `${singerName}  ${singerPhone}` : otherwise;

const NOBODY = { singer: '-', singerName: '', singerPhone: '' };

const answered = ({ singerName = '', singerPhone = '' }: Signer = {}) => ({
  singer: signerText({ singerName, singerPhone }, '未签约'),
  singerName,
  singerPhone,
});

/**
 * Looks up who signs for the customer, and towards which company. An answer that comes after another choice was made
 * is dropped; a lookup that fails leaves open who signs.
 */
export function signerLookUp(form: () => FormHost, onSubject: () => void) {
  const begin = latest();

  const signerOfSubject = async () => {
    const isNewest = begin();
    const { customer, subject } = form().getData() as OpportunityValues;
    form().setData(NOBODY);
    if (!customer?.value || !subject?.value) return;
    const ids = { customerId: customer.value, subjectId: subject.value };
    const signer = await api.business.getSinger<Signer | undefined>(ids);
    if (isNewest()) form().setData(answered(signer));
  };

  const subjectOfCustomer = async ({ value: customerId }: CustomerChoice) => {
    const isNewest = begin();
    form().setData(NOBODY);
    const subjects = await loadSubjects(customerId);
    if (!isNewest()) return;
    const own = ownSubject(subjects);
    // The customer has signed with none in particular: the one chosen before may do.
    if (!own && subjects.length) return signerOfSubject();
    const { subjectId: value, subjectName: label, taxpayerQualificationType } = own ?? {};
    const { subject: former } = form().getData() as OpportunityValues;
    form().setData({ subject: own ? { label, value, taxpayerQualificationType } : null, ...answered(own) });
    if (former?.value !== value) onSubject();
  };

  const quietly = (lookUp: Promise<void>) => void lookUp.catch(error => $warn('[Signer]', error));
  return {
    subjectChanged: () => quietly(signerOfSubject()),
    customerChanged: (customer: CustomerChoice | null) =>
      quietly(customer ? subjectOfCustomer(customer) : signerOfSubject()),
  };
}
