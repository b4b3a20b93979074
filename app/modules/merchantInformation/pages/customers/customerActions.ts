import { api } from '@/api/api';
import type { Action } from '@/modules/component/screen/Action';
import { runTask } from '@/modules/component/screen/runTask';
import { pickTransfer } from '@/modules/component/TransferBdModal';
import type { VyFlatListHandle } from '@/VyComponent/base/VyFlatList';
import type { Customer } from './Customer';
import type { CustomerRow } from './customerRecord';

type CustomerAction = Action<Partial<CustomerRow>>;

/** Hands the customer to another BD; `then` brings the screen up to date. */
export const transfer = (then: () => unknown): CustomerAction => ({
  name: '转派',
  icon: 'transfer_icon',
  code: 'CUSTOMER_TRANSFER',
  when: ({ isOperateTransfer }) => isOperateTransfer,
  run: async ({ id, salesBdId }) => {
    const picked = await pickTransfer({ exclude: salesBdId, all: true });
    if (!picked) return;
    await runTask(async () => {
      await api.customer.transfer({
        ids: [id],
        salesBdId: picked.to.id,
        salesBdName: picked.to.realName,
        transferData: picked.all,
      });
      $toast('转派成功！');
      await then();
    });
  },
});

export const addClue: CustomerAction = {
  name: '添加新线索',
  icon: 'bubble_add_clue',
  code: 'CLUE_ADD',
  run: ({ id }) => $navigate('NewClue', { customerId: id }),
};

export const addBusiness: CustomerAction = {
  name: '添加新商机',
  icon: 'bubble_add_business',
  code: 'CUSTOMER_BUSINESS_ADD',
  run: ({ id }) => $navigate('CreateBusiness', { customerId: id }),
};

export const addContract: CustomerAction = {
  name: '添加新合同',
  icon: 'bubble_add_contract',
  code: 'CUSTOMER_CONTRACT_ADD',
  run: ({ id, nature, canCreateContract }) =>
    canCreateContract
      ? $navigate('CustomerContractForm', { type: 'customerContract', nature, customerId: id })
      : $toast('请完善客户信息'),
};

interface DetailContext {
  reload: () => Promise<void>;
  flatListRef?: VyFlatListHandle<CustomerRow>;
}

const edit = (customer: Partial<Customer>, more: object) =>
  $navigate('NewCustomer', {
    id: customer.id,
    type: customer.nature,
    enterpriseId: customer.enterpriseId,
    ...more,
  });

/** What the screen of a customer offers. */
export const detailActions = ({ reload, flatListRef }: DetailContext): Action<Partial<Customer>>[] => [
  transfer(reload),
  addClue,
  addContract,
  {
    name: '关联工程',
    icon: 'bubble_add_contract',
    code: 'PROJECT_REL',
    run: ({ id }) => $navigate('CustomerProjectRel', { customerId: id }),
  },
  {
    name: '设置协同BD',
    icon: 'bubble_add_contract',
    code: 'CUSTOMER_DETAIL_ADD_COOPERATE',
    when: ({ isOperateTransfer }) => isOperateTransfer,
    run: ({ id, salesBdId, cooperateBds }) =>
      $navigate('CustomerSetAssistBd', { customerId: id, salesBdId, cooperateBds }),
  },
  {
    name: '编辑',
    code: 'CUSTOMER_EDIT',
    bar: 'main',
    run: customer => edit(customer, { data: customer, flatListRef }),
  },
  { ...addBusiness, name: '新建商机', bar: 'second' },
];

/** What a row of the list offers. */
export const rowActions = (list: VyFlatListHandle<CustomerRow>): CustomerAction[] => [
  {
    name: '编辑',
    code: 'CUSTOMER_EDIT',
    run: customer => edit(customer, { flatListRef: list, source: 'list' }),
  },
  transfer(() => list.refresh()),
  addClue,
  addBusiness,
  addContract,
];
