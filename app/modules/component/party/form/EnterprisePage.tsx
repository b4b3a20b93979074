import type { Fields } from '@/form/fieldTypes';
import { PartyPage } from './PartyPage';

const fields = {
  enterpriseName: { title: '企业名称', editable: false, placeholder: ' ' },
  unifiedSocialCreditCode: {
    title: '统一社会信用代码',
    editable: false,
    placeholder: ' ',
    rules: [{ type: 'unifiedSocialCreditCode' }],
  },
  legalPerson: { title: '法人姓名', editable: false, placeholder: ' ', maxLength: 20 },
} satisfies Fields;

/** The register entry of the party's enterprise. */
export const EnterprisePage = () => <PartyPage section="enterprise" fields={fields} />;
