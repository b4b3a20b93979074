import { PROMPT_RESULT_CODE } from '@/api/replyCodes';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';

/**
 * An enterprise signs as the public registry knows it; the app offers to correct one that is out of date. The registry
 * here knows few companies: any other one signs by its own particulars.
 */
export function requireRegistered({ enterprises, companies }: Model, enterpriseId?: string): void {
  if (!enterpriseId) return;
  const { name, legalPerson, unifiedSocialCreditCode } = enterprises.get(enterpriseId);
  const own = { name, creditNo: unifiedSocialCreditCode, operName: legalPerson };
  const known = companies.all.filter(company => company.creditNo === own.creditNo || company.name === name);
  if (own.creditNo && own.operName && where(known, own).length === known.length) return;
  refuse('企业信息与工商登记不一致，请先修改企业信息', PROMPT_RESULT_CODE);
}
