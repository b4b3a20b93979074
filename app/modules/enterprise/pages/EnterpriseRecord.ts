import type { PagedResult, PagedQuery } from '@/api/Calls';
import { enumTable } from '@/config/enums/enumTable';
import type { EnterpriseForm } from '@/modules/component/party/Enterprise';

declare module '@/api/Calls' {
  interface Calls {
    'enterprise.page': (query: PagedQuery & { name?: string }) => PagedResult<EnterpriseRecord>;
    'enterprise.get': (query: { id: string }) => EnterpriseRecord;
    'enterprise.edit': (form: EnterpriseForm) => void;
  }
}

/** An enterprise with all its details. */
export interface EnterpriseRecord extends EnterpriseForm {
  id: string;
  /** A code of STATUS: whether the enterprise was checked against the public registry. */
  verifyState?: string;
  verifyStateDesc?: string;
  registeredCapitalDesc?: string;
}

export const STATUS = enumTable({
  HAVE_CHECK: { label: '已校验', color: 'green' },
  TO_CHECK: { label: '待校验', color: 'brown' },
});

/** Once an enterprise was checked against the registry, its basic data can't be changed any more. */
export const isRegistryChecked = ({ verifyState }: Partial<EnterpriseRecord>) =>
  verifyState === STATUS.HAVE_CHECK.value;
