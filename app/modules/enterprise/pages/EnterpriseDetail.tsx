import { api } from '@/api/api';
import { BarLink } from '@/kit/screen/BarLink';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { type RecordSection, RecordSections } from '@/kit/screen/RecordSections';
import { Authority } from '@/stores/Authority';
import type { EnterpriseRecord } from './EnterpriseRecord';

declare module '@/services/screens' {
  interface Screens {
    EnterpriseDetail: { id: string };
  }
}

const editLink = ({ id }: EnterpriseRecord) => (
  <BarLink
    title="编辑"
    code={Authority.enterprise.enterpriseEdit}
    onPress={() => $navigate('EnterpriseCreate', { id })}
  />
);

const profile = (enterprise: EnterpriseRecord): RecordSection[] => [
  {
    title: '基本信息',
    rows: [
      { name: '企业名称', value: enterprise.name },
      { name: '同一社会信用代码', value: enterprise.unifiedSocialCreditCode },
      { name: '法人姓名', value: enterprise.legalPerson },
    ],
  },
  {
    title: '企业资质',
    rows: [
      { name: '法人身份证人像面', value: { idCardBack: enterprise.idCardBack }, type: 'idCard' },
      { name: '法人身份证国徽面', value: { idCardFront: enterprise.idCardFront }, type: 'idCard' },
    ],
  },
  {
    title: '工商与风控信息',
    rows: [
      { name: '注册资本', value: enterprise.registeredCapitalDesc },
      { name: '实缴资本(万)', value: enterprise.paidInCapital },
      { name: '已注册年限(年)', value: enterprise.registerYears },
      { name: '总资产(万)', value: enterprise.totalAssets },
      { name: '资产负债率(%)', value: enterprise.ratioOfLiabilities },
    ],
  },
];

export const EnterpriseDetail = () => (
  <DetailScreen
    title="企业详情"
    load={id => api.enterprise.get({ id })}
    titleBar={enterprise => ({ rightComponent: editLink(enterprise) })}
  >
    {enterprise => <RecordSections sections={profile(enterprise)} />}
  </DetailScreen>
);
