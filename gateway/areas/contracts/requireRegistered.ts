import { PROMPT_RESULT_CODE } from '@/api/replyCodes';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';

/** An enterprise signs as the public registry knows it. The app offers to correct one that is out of date. */
export function requireRegistered({ enterprises, companies }: Model, enterpriseId?: string): void {
  if (!enterpriseId) return;
  const { name, legalPerson, unifiedSocialCreditCode } = enterprises.get(enterpriseId);
  const company = companies.all.find(({ creditNo }) => creditNo === unifiedSocialCreditCode);
  if (company?.name === name && company.operName === legalPerson) return;
  refuse('企业信息与工商登记不一致，请先修改企业信息', PROMPT_RESULT_CODE);
}
