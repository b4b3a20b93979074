/*
 * Lists a button for every configured selection list, and for two variants that allow a new entry.
 * Each button opens the same page with its configuration and a listener that shows the chosen
 * label.
 */
import { SELECT_TYPE, type SelectListConfig } from '@/modules/component/selectList/SELECT_TYPE';
import { VyButton } from '@/VyComponent/base/VyButton';
import { Sample } from '../Sample';

/**
 * The titles double as React keys, so a variant needs one that differs from its base. The extra
 * options follow the spread so that they win over the base's values, and the shared configuration
 * itself stays unchanged.
 */
const samples: [title: string, type: SelectListConfig][] = [
  ...Object.entries<SelectListConfig>(SELECT_TYPE),
  ['pagedCustomer，可新建', { ...SELECT_TYPE.pagedCustomer, acceptNewCustomer: true }],
  [
    'pagedProject，可新建',
    { ...SELECT_TYPE.pagedProject, showExistRelaLabel: true, customerId: '800001', acceptNewProject: true },
  ],
];

export const SelectLists = () =>
  samples.map(([title, type]) => (
    <Sample key={title} name={title}>
      <VyButton
        size="medium"
        theme="secondary"
        title="打开"
        onPress={() => $navigate('SelectListPage', { type, selectListener: ({ label }) => $toast(label) })}
      />
    </Sample>
  ));
