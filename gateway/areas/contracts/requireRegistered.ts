import { PROMPT_RESULT_CODE } from '@/api/replyCodes';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';

/**
 * Refuses an enterprise whose details differ from the public registry. The app then offers to update them. The sample
 * registry has only a few companies, so any other one just needs complete details.
 */
export function requireRegistered({ enterprises, companies }: Model, enterpriseId?: string): void {
  if (!enterpriseId) return;
  const { name, legalPerson, unifiedSocialCreditCode } = enterprises.get(enterpriseId);
  const own = { name, creditNo: unifiedSocialCreditCode, operName: legalPerson };
  const known = companies.all.filter(company => company.creditNo === own.creditNo || company.name === name);
  if (own.creditNo && own.operName && where(known, own).length === known.length) return;
  refuse('企业信息与工商登记不一致，请先修改企业信息', PROMPT_RESULT_CODE);
}
