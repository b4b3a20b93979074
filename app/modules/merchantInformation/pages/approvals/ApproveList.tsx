import { api } from '@/api/api';
import { dictionary } from '@/form/choosers/dictionary';
import { optionFilter } from '@/kit/filters/optionFilter';
import { ListPage } from '@/kit/screen/ListPage';
import { ListScreen } from '@/kit/screen/ListScreen';
import { useParams } from '@/kit/screen/useParams';
import type { ApprovalType } from './CustomerInfoApproval';
import { ApprovalCard } from './ApprovalCard';

declare module '@/services/screens' {
  interface Screens {
    ApproveList: {
      /** The tab shown first: 企业信息 or 个人信息. */
      initialRouteName?: string;
    };
  }
}

const filters = [optionFilter('status', '审核状态', dictionary('approve_status'))];
const search = { key: 'search', placeholder: '客户名称、客户BD名称、审核人' } as const;

const submissions = (type: ApprovalType) => (
  <ListPage
    load={api.approve.list}
    query={{ type }}
    filters={filters}
    search={search}
    totalTitle="条审核信息"
    card={approval => <ApprovalCard approval={approval} />}
  />
);

const tabs = [
  { name: '企业信息', page: submissions('ENTERPRISE_INFO') },
  { name: '个人信息', page: submissions('PERSONAL_INFO') },
];

/** Lists the documents that customers have submitted for review. */
export const ApproveList = () => (
  <ListScreen title="审核管理" tabs={tabs} initialTab={useParams<'ApproveList'>().initialRouteName} />
);
