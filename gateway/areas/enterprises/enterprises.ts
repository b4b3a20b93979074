import type { EnterpriseForm } from '@/modules/component/party/Enterprise';
import { Authority } from '@/stores/Authority';
import { area } from '../../Area';
import { paginate, search, where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { dictText } from '../referenceData/dictionaries';
import { branchesIn } from './bankBranches';
import { companyTags } from './Company';
import type { Enterprise } from './Enterprise';

/** `own` is the enterprise that the form edits. */
function requireUnique(
  { enterprises }: Model,
  { name, unifiedSocialCreditCode }: Partial<EnterpriseForm>,
  own?: Enterprise,
) {
  const isTaken = enterprises.all.some(
    other =>
      other !== own &&
      (other.name === name ||
        (!!unifiedSocialCreditCode && other.unifiedSocialCreditCode === unifiedSocialCreditCode)),
  );
  if (isTaken) refuse('该企业已存在，请勿重复添加！');
}

const isRegistered = (
  { companies }: Model,
  { name, unifiedSocialCreditCode, legalPerson }: Partial<EnterpriseForm>,
) => {
  const wanted = { name, creditNo: unifiedSocialCreditCode, operName: legalPerson };
  return !!name && !!unifiedSocialCreditCode && !!legalPerson && where(companies.all, wanted).length > 0;
};

const verifyState = (model: Model, form: EnterpriseForm) =>
  isRegistered(model, form) ? 'HAVE_CHECK' : 'TO_CHECK';

const withTexts = (enterprise: Enterprise) => ({
  ...enterprise,
  verifyStateDesc: enterprise.verifyState === 'HAVE_CHECK' ? '已校验' : '待校验',
  registeredCapitalDesc: dictText('REGISTERED_CAPITAL', enterprise.registeredCapital),
});

/** These fields can't be edited once they were compared with the registry. */
const FIXED = ['name', 'unifiedSocialCreditCode', 'legalPerson'] as const;

/** Companies: our own records, the public registry, and the banks' directory. */
export const enterprises = area({
  title: '企业',
  handlers: {
    'enterprise.pageByName': ({ model }, query) =>
      paginate(search(model.enterprises.all, query.name, ['name']), query),

    'enterprise.pageFromThirdparty': ({ model }, query) =>
      paginate(search(model.companies.all, query.name, ['name']), query),

    'enterprise.checkExists': ({ model }, { name }) => requireUnique(model, { name }),

    'enterprise.threeCheck': ({ model }, form) => {
      if (!isRegistered(model, form)) refuse('企业信息校验未通过，请核实企业信息');
    },

    'enterprise.page': ({ model, user }, { name, ...query }) => {
      requirePermission(user, 'ENTERPRISE');
      return paginate(search(model.enterprises.all, name, ['name']).map(withTexts), query);
    },
    'enterprise.get': ({ model }, { id }) => withTexts(model.enterprises.get(id)),

    'enterprise.add': ({ model, user }, form) => {
      requirePermission(user, Authority.enterprise.enterpriseAdd);
      requireFields(form, { name: '企业名称' });
      requireUnique(model, form);
      const state = { realNameAuth: 'UN_VERIFIED', verifyState: verifyState(model, form) } as const;
      return model.enterprises.add({ unifiedSocialCreditCode: '', legalPerson: '', ...form, ...state }).id;
    },
    'enterprise.edit': ({ model, user }, { id, ...form }) => {
      requirePermission(user, Authority.enterprise.enterpriseEdit);
      requireFields(form, { name: '企业名称' });
      const enterprise = model.enterprises.get(id);
      const isVerified = enterprise.verifyState === 'HAVE_CHECK';
      if (isVerified && FIXED.some(field => form[field] !== enterprise[field]))
        refuse('企业已校验，工商信息不能修改');
      requireUnique(model, form, enterprise);
      // The app doesn't send this field if the user has cleared it. Undefined then clears the stored value.
      const { registeredCapital } = form;
      model.enterprises.change(id, { ...form, registeredCapital, verifyState: verifyState(model, form) });
    },

    // Our server copies the company from the registry. The gateway has it already.
    'enterprise.addThirdparty': ({ model }, { enterpriseId }) => void model.companies.get(enterpriseId),

    'enterprise.checkUpdate': ({ model }, { id }) => {
      const { name, legalPerson, unifiedSocialCreditCode } = model.enterprises.get(id);
      const company = model.companies.all.find(({ creditNo }) => creditNo === unifiedSocialCreditCode);
      if (!company || (company.name === name && company.operName === legalPerson)) return false;
      model.enterprises.change(id, { name: company.name, legalPerson: company.operName });
      return true;
    },

    'enterprise.getEnterpriseTags': ({ model }, query) =>
      companyTags(model, query.unifiedSocialCreditCode) ?? [],

    'enterprise.thirdparty.getByCardNo': ({ model }, { cardNo, city, key = '' }) => {
      const known = model.branchOfAccount.get(cardNo);
      const others = branchesIn(city).filter(({ bankCode }) => bankCode !== known?.bankCode);
      return [...(known ? [known] : []), ...others].filter(({ lname }) => lname.includes(key));
    },

    'enterprise.thirdparty.addCard': ({ model }, form) => {
      requireFields(form, { bankInfo: '开户行', cardNo: '银行账号' });
      model.branchOfAccount.set(form.cardNo, form.bankInfo);
    },
  },
  outside: [
    {
      label: '企业通过实名认证',
      choices: ({ enterprises: { all } }) =>
        all
          .filter(({ realNameAuth }) => realNameAuth !== 'VERIFIED')
          .map(({ id, name, letterFileId }) => ({
            value: id,
            label: letterFileId ? `${name}（已提交授权书）` : name,
          })),
      run: (model, id) => void model.enterprises.change(id, { realNameAuth: 'VERIFIED' }),
    },
    {
      label: '企业变更法人',
      choices: ({ companies: { all } }) => all.map(({ id, name }) => ({ value: id, label: name })),
      run: (model, id) => void model.companies.change(id, { operName: '欧阳新' }),
    },
  ],
});
