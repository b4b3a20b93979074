import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';
import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { Enterprise } from '../party/Enterprise';

declare module '@/api/Calls' {
  interface Calls {
    'enterprise.pageFromThirdparty': (
      query: PagedQuery & { name: string },
    ) => PagedResult<RegistryEnterprise>;
    /** Keeps what the registry knows of a company. Its id there goes by another name. */
    'enterprise.addThirdparty': (company: Omit<RegistryEnterprise, 'id'> & { enterpriseId: string }) => void;
  }
}

/** A company of the public registry. */
export interface RegistryEnterprise {
  id: string;
  name: string;
  creditNo?: string;
  operName?: string;
}

export const findCompanies = async (name: string) =>
  (await api.enterprise.pageFromThirdparty({ name })).records;

/** What the server says against it, if anything. Without its answer nobody knows, and that is an error. */
export const objectionTo = (check: Promise<unknown>): Promise<string | undefined> =>
  check.then(
    () => undefined,
    (failure: unknown) => {
      if (isRefusal(failure)) return failure.message;
      throw failure;
    },
  );

/** Compares an enterprise with the registry. Only one that is known in full can be. */
export async function registryObjection(enterprise: Partial<Enterprise>): Promise<string | undefined> {
  const { name, unifiedSocialCreditCode, legalPerson } = enterprise;
  if (!name || !unifiedSocialCreditCode || !legalPerson) return undefined;
  return objectionTo(api.enterprise.threeCheck({ ...enterprise, name }));
}
