import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';
import type { LookUp } from '@/form/fields';
import type { CustomerChoice, OpportunityValues, SubjectChoice } from './OpportunityValues';

declare module '@/api/Calls' {
  interface Calls {
    /** Returns who signs the customer's contracts with that company; undefined if nobody does. */
    'business.getSinger': (query: { customerId: string; subjectId: string }) => Signer | undefined;
    'business.getSignSubjectList': (query: { customerId: string }) => SignSubjectOption[];
  }
}

interface Signer {
  singerName?: string;
  singerPhone?: string;
}

/** One of our companies, and who signs a customer's contracts with it. */
interface SignSubjectOption extends Signer {
  subjectId: string;
  subjectName: string;
  taxpayerQualificationType?: string;
  isDefault?: boolean;
  hasSign?: boolean;
}

const loadSubjects = async (customerId: string | undefined) =>
  await api.business.getSignSubjectList({ customerId });

/** The customer's default company, if the customer has signed a contract with it. */
const defaultSubject = (subjects: SignSubjectOption[]) =>
  subjects.find(({ isDefault, hasSign }) => isDefault && hasSign);

/** Prefills a new opportunity's company and signer. A failure is ignored, as the user can choose the company. */
export async function defaultSigning(customerId: string) {
  const own = defaultSubject(await loadSubjects(customerId).catch(() => []));
  return (
    own && pick(own, ['subjectId', 'subjectName', 'taxpayerQualificationType', 'singerName', 'singerPhone'])
  );
}

/** The signer's name and phone number, or `otherwise` if one of them is missing. */
export const signerText = ({ singerName, singerPhone }: Signer, otherwise = '-') =>
  singerName && singerPhone ? `${singerName}  ${singerPhone}` : otherwise;

const SIGNER = ['singer', 'singerName', 'singerPhone'];
const NO_SIGNER = { singer: '-', singerName: '', singerPhone: '' };

const signerInfo = ({ singerName = '', singerPhone = '' }: Signer = {}) => ({
  singer: signerText({ singerName, singerPhone }, '未签约'),
  singerName,
  singerPhone,
});

/** Loads who signs the customer's contracts with that company. */
export async function signerOf(customer?: CustomerChoice | null, subject?: SubjectChoice | null) {
  if (!customer?.value || !subject?.value) return NO_SIGNER;
  try {
    return signerInfo(await api.business.getSinger({ customerId: customer.value, subjectId: subject.value }));
  } catch (failure) {
    // Some servers refuse the request if nobody signs. The company stays chosen.
    if (isRefusal(failure)) return signerInfo();
    throw failure;
  }
}

/** Loads the signer when another of our companies is chosen. */
export const signerOfSubject: LookUp = {
  fields: SIGNER,
  load: (subject: SubjectChoice | null, { customer }: OpportunityValues) => signerOf(customer, subject),
  fallback: () => signerInfo(),
};

/** Loads the company and the signer when another customer is chosen. */
export const signingOfCustomer: LookUp = {
  fields: ['subject', ...SIGNER],
  load: async (customer: CustomerChoice | null, { subject }: OpportunityValues) => {
    if (!customer) return NO_SIGNER;
    const subjects = await loadSubjects(customer.value);
    const own = defaultSubject(subjects);
    // The customer has no default company, so the chosen one stays.
    if (!own && subjects.length) return signerOf(customer, subject);
    const { subjectId: value, subjectName: label, taxpayerQualificationType } = own ?? {};
    return { subject: own ? { label, value, taxpayerQualificationType } : null, ...signerInfo(own) };
  },
  fallback: () => ({ subject: null, ...signerInfo() }),
};
