import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';
import type { LookUp } from '@/form/fields';
import type { CustomerChoice, OpportunityValues, SubjectChoice } from './OpportunityValues';

declare module '@/api/Calls' {
  interface Calls {
    /** Who signs for the customer towards that company; nothing where nobody does. */
    'business.getSinger': (query: { customerId: string; subjectId: string }) => Signer | undefined;
    'business.getSignSubjectList': (query: { customerId: string }) => SignSubjectOption[];
  }
}

interface Signer {
  singerName?: string;
  singerPhone?: string;
}

/** One of the operator's companies, and who signs towards it for a customer. */
interface SignSubjectOption extends Signer {
  subjectId: string;
  subjectName: string;
  taxpayerQualificationType?: string;
  isDefault?: boolean;
  hasSign?: boolean;
}

const loadSubjects = async (customerId: string | undefined) =>
  await api.business.getSignSubjectList({ customerId });

/** The company that the customer has signed with, where that is settled. */
const defaultSubject = (subjects: SignSubjectOption[]) =>
  subjects.find(({ isDefault, hasSign }) => isDefault && hasSign);

/** What is settled of a new opportunity: with which company the customer signs, and who does. Both can be chosen. */
export async function defaultSigning(customerId: string) {
  const own = defaultSubject(await loadSubjects(customerId).catch(() => []));
  return (
    own && pick(own, ['subjectId', 'subjectName', 'taxpayerQualificationType', 'singerName', 'singerPhone'])
  );
}

/** As it is shown; a dash where it isn't known, or not yet. */
export const signerText = ({ singerName, singerPhone }: Signer, otherwise = '-') =>
  singerName && singerPhone ? `${singerName}  ${singerPhone}` : otherwise;

const SIGNER = ['singer', 'singerName', 'singerPhone'];
const NO_SIGNER = { singer: '-', singerName: '', singerPhone: '' };

const signerInfo = ({ singerName = '', singerPhone = '' }: Signer = {}) => ({
  singer: signerText({ singerName, singerPhone }, '未签约'),
  singerName,
  singerPhone,
});

/** Who signs for the customer towards that company. */
export async function signerOf(customer?: CustomerChoice | null, subject?: SubjectChoice | null) {
  if (!customer?.value || !subject?.value) return NO_SIGNER;
  try {
    return signerInfo(await api.business.getSinger({ customerId: customer.value, subjectId: subject.value }));
  } catch (failure) {
    // Some servers say no where nobody signs. The company stays chosen.
    if (isRefusal(failure)) return signerInfo();
    throw failure;
  }
}

/** Who signs for the customer follows from the company that they sign with. */
export const signerOfSubject: LookUp = {
  fields: SIGNER,
  load: (subject: SubjectChoice | null, { customer }: OpportunityValues) => signerOf(customer, subject),
  fallback: () => signerInfo(),
};

/** With which company a customer signs, and who does. */
export const signingOfCustomer: LookUp = {
  fields: ['subject', ...SIGNER],
  load: async (customer: CustomerChoice | null, { subject }: OpportunityValues) => {
    if (!customer) return NO_SIGNER;
    const subjects = await loadSubjects(customer.value);
    const own = defaultSubject(subjects);
    // The customer has signed with none in particular: the one chosen before may do.
    if (!own && subjects.length) return signerOf(customer, subject);
    const { subjectId: value, subjectName: label, taxpayerQualificationType } = own ?? {};
    return { subject: own ? { label, value, taxpayerQualificationType } : null, ...signerInfo(own) };
  },
  fallback: () => ({ subject: null, ...signerInfo() }),
};
