import { api } from '@/api/api';
import { dictionary } from '@/form/choosers/dictionary';
import type { Fields } from '@/form/fieldTypes';
import { findRow } from '@/kit/screen/findRow';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordAdded } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import type { ProjectLink } from './ProjectLinkCard';

declare module '@/services/screens' {
  interface Screens {
    CustomerProjectRel: {
      customerId: string;
      /** The link to edit, as listed in the customer's 工程 tab. */
      data?: ProjectLink;
    };
  }
}

const fields = {
  projectInfoId: {
    title: '选择工程',
    valueType: 'record',
    required: true,
    placeholder: '请选择工程',
    from: SELECT_TYPE.pagedProject,
  },
  customerType: { title: '客户身份', valueType: 'picker', required: true, ...dictionary('customerRole') },
  remark: { title: '备注', valueType: 'textArea', maxLength: 100, showCount: true, autoHeight: true },
} satisfies Fields;

/** Links a customer to a building site, with the customer's role there. */
export function CustomerProjectRel() {
  const { customerId, data: link } = useParams<'CustomerProjectRel'>();
  return (
    <FormScreen
      title={`${link ? '编辑' : '添加'}关联工程`}
      id={link?.id}
      load={
        link &&
        (() => findRow(api.customer.customerProjectRelList, { customerId }, ({ id }) => id === link.id))
      }
      fill={({ projectInfoId, projectName, customerType, customerTypeDesc, remark }) => ({
        projectInfoId: { value: projectInfoId, label: projectName },
        customerType: { value: customerType, label: customerTypeDesc },
        remark,
      })}
      fields={fields}
      request={values => ({ ...values, customerInfoId: customerId })}
      save={link ? api.customer.updateCustomerProjectRel : api.customer.addCustomerProjectRel}
      saveTitle="提交"
      onSaved={() => {
        if (!link) recordAdded(api.customer.customerProjectRelList);
        $toast(`${link ? '编辑' : '新增'}成功！`);
        $goBack();
      }}
    />
  );
}
