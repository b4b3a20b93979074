import { api } from '@/api/api';
import type { Action } from '@/kit/screen/Action';
import { recordChanged, recordGone } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import { isAccessible } from '@/modules/component/staff/isAccessible';
import { pickNewBd } from '@/modules/component/staff/pickNewBd';
import { Authority } from '@/stores/Authority';
import type { Customer } from './Customer';
import type { CustomerRow } from './customerRecord';

const codes = Authority.customer;

type CustomerAction = Action<CustomerRow>;

/** Assigns the customer to another BD. If only that BD's region can see them afterwards, open details close. */
const reassign = (isOpen: boolean): CustomerAction => ({
  name: '转派',
  icon: 'transfer_icon',
  code: codes.transfer,
  when: ({ isOperateTransfer }) => isOperateTransfer,
  run: async ({ id, salesBdId }) => {
    const picked = await pickNewBd({ exclude: salesBdId, all: true });
    if (!picked) return;
    await runTask(async () => {
      await api.customer.transfer({
        ids: [id],
        salesBdId: picked.to.id,
        salesBdName: picked.to.realName,
        transferData: picked.all,
      });
      $toast('转派成功！');
      if (!isOpen || (await isAccessible(api.customer.detailsNew({ id })))) return recordChanged(id);
      recordGone(id);
      $goBack();
    });
  },
});

const addClue: CustomerAction = {
  name: '添加新线索',
  icon: 'bubble_add_clue',
  code: Authority.clue.add,
  run: ({ id }) => $navigate('NewClue', { customerId: id }),
};

const addBusiness: CustomerAction = {
  name: '添加新商机',
  icon: 'bubble_add_business',
  code: Authority.customerBusiness.addBusiness,
  run: ({ id }) => $navigate('CreateBusiness', { customerId: id }),
};

/** If the server omits `canCreateContract`, rows refuse a new contract, while the details allow it. */
const addContract = (isOpen: boolean): CustomerAction => ({
  name: '添加新合同',
  icon: 'bubble_add_contract',
  code: Authority.customerContract.addContract,
  run: ({ id, nature, canCreateContract = isOpen }) =>
    canCreateContract
      ? $navigate('CustomerContractForm', { type: 'customerContract', nature, customerId: id })
      : $toast('请完善客户信息'),
});

const edit = (customer: CustomerRow, more?: object) =>
  $navigate('NewCustomer', {
    id: customer.id,
    type: customer.nature,
    enterpriseId: customer.enterpriseId,
    ...more,
  });

/** The actions in the details of a customer. */
export const detailActions: Action<Customer>[] = [
  reassign(true),
  addClue,
  addContract(true),
  {
    name: '关联工程',
    icon: 'bubble_add_contract',
    code: codes.relProject,
    run: ({ id }) => $navigate('CustomerProjectRel', { customerId: id }),
  },
  {
    name: '设置协同BD',
    icon: 'bubble_add_contract',
    code: codes.addDistribute,
    when: ({ isOperateTransfer }) => isOperateTransfer,
    run: ({ id, salesBdId, cooperateBds }) =>
      $navigate('CustomerSetAssistBd', { customerId: id, salesBdId, cooperateBds }),
  },
  {
    name: '编辑',
    code: codes.edit,
    bar: 'main',
    run: customer => edit(customer),
  },
  { ...addBusiness, name: '新建商机', bar: 'second' },
];

/** The actions of a row in the list. */
export const rowActions: CustomerAction[] = [
  {
    name: '编辑',
    icon: 'new_option_icon_edit',
    code: codes.edit,
    run: customer => edit(customer, { source: 'list' }),
  },
  reassign(false),
  addClue,
  addBusiness,
  addContract(false),
];
