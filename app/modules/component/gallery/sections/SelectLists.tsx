import { api } from '@/api/api';
import { SELECT_TYPE, type SelectListConfig } from '@/form/SELECT_TYPE';
import { VyButton } from '@/VyComponent/base/VyButton';
import { Sample } from '../Sample';

const customers = { ...SELECT_TYPE.customer, API: api.customer.customerSelectList };
const projects = {
  ...SELECT_TYPE.project,
  API: api.project.pageForVisitSelect,
  onlyRelaAndMe: true,
  showExistRelaLabel: true,
  customerId: '800001',
};

const samples: [title: string, type: SelectListConfig, params?: object][] = [
  ...Object.entries(SELECT_TYPE)
    .filter(([key]) => key !== 'tenantlist')
    .map(([key, type]): [string, SelectListConfig] => [key, type]),
  ['客户，分页', customers, { paging: true, acceptNewCustomer: true }],
  ['工程，分页', projects, { paging: true, acceptNewProject: true }],
  ['商户，分页', SELECT_TYPE.tenantlist, { paging: true, labelShow: true, selectType: 'tenantlist' }],
];

export const SelectLists = () =>
  samples.map(([title, type, params]) => (
    <Sample key={title} name={title}>
      <VyButton
        size="medium"
        theme="secondary"
        title="打开"
        onPress={() =>
          $navigate('SelectListPage', {
            ...params,
            type,
            selectListener: ({ label }) => $toast(label),
          })
        }
      />
    </Sample>
  ));
