import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';
import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { Enterprise } from '../party/Enterprise';

declare module '@/api/Calls' {
  interface Calls {
    'enterprise.pageFromThirdparty': (
      query: PagedQuery & { name: string },
    ) => PagedResult<RegistryEnterprise>;
    /** Stores a company from the registry on the server. The registry's `id` is sent as `enterpriseId`. */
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

/**
 * Resolves to the server's objection, or to undefined if it has none. Rejects if no response comes: the question is
 * still open then.
 */
export const objectionTo = (check: Promise<unknown>): Promise<string | undefined> =>
  check.then(
    () => undefined,
    (failure: unknown) => {
      if (isRefusal(failure)) return failure.message;
      throw failure;
    },
  );

/** Compares an enterprise with the registry. This is only possible if name, code and legal representative are known. */
export async function registryObjection(enterprise: Partial<Enterprise>): Promise<string | undefined> {
  const { name, unifiedSocialCreditCode, legalPerson } = enterprise;
  if (!name || !unifiedSocialCreditCode || !legalPerson) return undefined;
  return objectionTo(api.enterprise.threeCheck({ ...enterprise, name }));
}
