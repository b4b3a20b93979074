import { api } from '@/api/api';
import type { PagedResult, PagedQuery } from '@/api/Calls';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { askAndRun } from '@/kit/screen/askAndRun';
import { recordGone } from '@/kit/screen/recordChanges';
import { Authority } from '@/stores/Authority';

declare module '@/api/Calls' {
  interface Calls {
    'customer.customerProjectRelList': (
      query: PagedQuery & { customerId: string },
    ) => PagedResult<ProjectLink>;
    'customer.addCustomerProjectRel': (form: ProjectLinkForm) => void;
    'customer.updateCustomerProjectRel': (form: ProjectLinkForm & { id: string }) => void;
    'customer.deleteCustomerProjectRel': (query: { id: string }) => void;
  }
}

/** The request that links a customer to a building site. */
export interface ProjectLinkForm {
  customerInfoId: string;
  projectInfoId: string;
  /** The customer's role there, an entry of the dictionary CUSTOMER_ROLE. */
  customerType: string;
  remark?: string;
}

/** A building site that the customer works on. */
export interface ProjectLink {
  id: string;
  projectInfoId?: string;
  projectName?: string;
  address?: string;
  constructionStageDesc?: string;
  customerType?: string;
  customerTypeDesc?: string;
  remark?: string;
}

interface ProjectLinkCardProps {
  link: ProjectLink;
  customerId: string;
}

const remove = ({ id }: ProjectLink) =>
  askAndRun({ title: '确认删除该关联工程？' }, async () => {
    await api.customer.deleteCustomerProjectRel({ id });
    recordGone(id);
    $toast('删除成功！');
  });

export function ProjectLinkCard({ link, customerId }: ProjectLinkCardProps) {
  return (
    <InfoCard
      showAvatar={false}
      doubleRow
      labelWidth="66px"
      header={{
        title: link.projectName,
        titleNumberOfLines: 3,
        subTitle: link.address,
        subTitleNumberOfLines: 0,
      }}
      content={[
        { name: '施工阶段：', value: link.constructionStageDesc },
        { name: '客户身份：', value: link.customerTypeDesc },
        { name: '备注：', value: link.remark },
      ]}
      footer={[
        {
          title: '删除',
          theme: 'secondary',
          code: Authority.customer.customerDetailProjectDelete,
          onPress: () => void remove(link),
        },
        {
          title: '编辑',
          code: Authority.customer.customerDetailProjectUpdate,
          onPress: () => $navigate('CustomerProjectRel', { customerId, data: link }),
        },
      ]}
    />
  );
}
