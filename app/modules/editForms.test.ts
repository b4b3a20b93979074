import type { Model } from '@gateway/model/createModel';
import { signedIn } from '@gateway/signedIn';
import { fireEvent, screen } from '@testing-library/react-native';
import type { TextInputProps } from 'react-native';
import { api } from '@/api/api';
import type { EndpointName } from '@/api/endpoints';
import type { FeatureScreen, Screens } from '@/services/screens';
import { openScreen, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

interface EditForm {
  name: FeatureScreen;
  opened: Record<string, unknown> | (() => Promise<object>);
  /** The buttons to press in turn, separated by spaces. */
  buttons: string;
  /** The endpoint that saves the record. */
  endpoint: EndpointName;
  mobile: string;
}

type Opened<Name extends FeatureScreen> = Partial<Screens[Name]>;

const formsOf =
  (mobile: string) =>
  <Name extends FeatureScreen>(
    name: Name,
    opened: Opened<Name> | (() => Promise<Opened<Name>>),
    buttons: string,
    endpoint: EndpointName,
  ): EditForm => ({ name, opened, buttons, endpoint, mobile });

const bySales = formsOf('13800000001');
const byMerchantsBd = formsOf('13800000002');
const byDelivery = formsOf('13800000003');

const page = { page: 1, size: 10 };

/** Every form that changes a stored record. */
const forms = [
  bySales('NewCustomer', { id: '800001', type: 'ENTERPRISE' }, '保存', 'customer.updateCustomerNew'),
  bySales('NewCustomer', { id: '800021', type: 'PERSONAL' }, '保存', 'customer.updateCustomerNew'),
  byMerchantsBd('NewMerchant', { id: '200001', property: 'ENTERPRISE' }, '保存', 'merchant.edit'),
  byMerchantsBd('NewMerchant', { id: '200007', property: 'PERSONAL' }, '保存', 'merchant.edit'),
  bySales('EnterpriseCreate', { id: '500002' }, '确认修改', 'enterprise.edit'),

  bySales('NewProject', { id: '300001' }, '保存', 'project.edit'),
  bySales(
    'CustomerProjectRel',
    async () => {
      const customerId = '800001';
      const { records } = await api.customer.customerProjectRelList({ customerId, ...page });
      return { customerId, data: records[1] };
    },
    '提交',
    'customer.updateCustomerProjectRel',
  ),
  bySales('NewVisit', { id: '320001', type: 'CUSTOMER' }, '提交', 'visit.visitCustomerEdit'),
  bySales('NewVisit', { id: '320013', type: 'PROJECT' }, '提交', 'visit.visitProjectEdit'),
  byMerchantsBd('NewVisit', { id: '320002', type: 'TENANT' }, '提交', 'visit.visitTenantEdit'),

  bySales('NewClue', { id: '330001' }, '提交', 'clue.update'),
  bySales('BindBankCard', { userId: '220002' }, '提交', 'channel.bankUpdate'),
  bySales('CreateBusiness', { id: '340002' }, '更新调度', 'business.edit'),

  ...[
    { id: '400007', nature: 'ENTERPRISE' },
    { id: '400011', nature: 'PERSONAL' },
  ].map(contract => bySales('CustomerContractForm', contract, '提交签署', 'contract.updateCustomerContract')),
  bySales(
    'ContractForm',
    { id: '400007', type: 'customerContract', property: 'ENTERPRISE' },
    '提交签署',
    'contract.customerContractUpdate',
  ),
  byMerchantsBd(
    'ContractForm',
    { id: '410001', type: 'tenantContract', property: 'ENTERPRISE' },
    '提交签署',
    'contract.tenantContractUpdate',
  ),

  // One in sublet mode, and one in intermediary mode.
  ...['350002', '350009'].map(id =>
    bySales(
      'OrderCreate',
      async () => {
        const order = await api.order.customerOrderDetails({ id });
        return { ...order, orderType: 'customer', businessDetail: order };
      },
      '修改订单',
      'order.customerOrderUpdate',
    ),
  ),
  // The first merchant's machines are for an enterprise, the second's for a person.
  ...['385003', '385018'].map(id =>
    byMerchantsBd(
      'OrderCreate',
      async () => {
        const order = await api.order.tenantOrderDetails({ id });
        return { ...order, orderType: 'tenant', businessDetail: order };
      },
      '修改订单',
      'order.tenantOrderUpdate',
    ),
  ),
  bySales(
    'LeagueOrderCreate',
    async () => ({
      ...(await api.leagueOrder.leagueOrderDetail({ orderId: '370004' })),
      businessDetailStatus: 'WAIT_SIGN_CONTRACT',
    }),
    '修改订单',
    'leagueOrder.updateOrder',
  ),

  byMerchantsBd('NewWarehouse', { id: '210001', tenantId: '200001' }, '保存', 'warehouse.edit'),
  byMerchantsBd('NewDeviceModel', { id: '530001', tenantId: '200001' }, '保存', 'devices.addDevice'),
  byMerchantsBd(
    'NewDeviceDetail',
    async () => {
      const deviceId = '530001';
      const { records } = await api.devices.deviceDetailList({ deviceId, ...page });
      return { deviceId, tenantId: '200001', dataSource: records[0] };
    },
    '保存',
    'devices.deviceDetailSave',
  ),
  byMerchantsBd(
    'DeviceInfoEntry',
    { id: '510014' },
    '提交信息 确定',
    'merchantCenter.device.editBindingInstance',
  ),
  byMerchantsBd('NewOperator', { operatorId: '550001' }, '确认修改', 'operator.operatorEdit'),

  byDelivery(
    'NewDeskSchedule',
    { type: 'update', dataSource: { workOrderId: '570006' } },
    '提交台班单',
    'deskSchedule.update',
  ),
  byDelivery(
    'ApplySuspensionEdit',
    { id: '580008', type: 'SELF_REASON', customerOrderId: '350001', actionType: 'EDIT' },
    '提交',
    'suspension.customerUpdate',
  ),
  byDelivery(
    'TenantApplySuspensionEdit',
    { id: '590002', type: 'FORCE', customerSuspensionId: '580002', actionType: 'EDIT' },
    '提交 提交',
    'suspension.tenantUpdate',
  ),
  byDelivery('ChangeEnterInfo', { serviceDeviceId: '390021' }, '保存', 'enterConfirm.editEnterInfo'),
  byDelivery('ChangeExitInfo', { serviceDeviceId: '390007' }, '保存', 'exitConfirm.editExitInfo'),
  byMerchantsBd(
    'NewLogistics',
    async () => {
      const enterNoticeId = '450007';
      const [data] = await api.logistics.list({ fulfillId: enterNoticeId, fulfillType: 'ENTER_NOTICE' });
      return {
        enterNoticeId,
        logisticsType: 'ENTER_NOTICE' as const,
        logisticsMethod: 'PLATFORM' as const,
        data,
      };
    },
    '保存',
    'enterNotice.saveLogistics',
  ),
  byDelivery(
    'ChangeLogisticsDevice',
    { enterNoticeId: '450016', logisticsId: '460016', tenantId: '200006' },
    '保存物流信息',
    'enterNotice.saveLogistics',
  ),
];

const ALL_PAGES = { includeHiddenElements: true };

const inputs = () =>
  screen
    .queryAllByPlaceholderText(/./, ALL_PAGES)
    .map(input => ({ input, ...(input.props as TextInputProps) }));

/** The placeholders and labels of the empty fields, on all pages of the form. */
function emptyFields(): unknown[] {
  const choices = screen.queryAllByRole('button', { ...ALL_PAGES, name: /(^|，)(请选择|选择[^，]*$)/ });
  return [
    ...inputs()
      .filter(({ value, editable }) => !value && editable !== false)
      .map(({ placeholder }) => placeholder),
    ...choices.map(({ props }) => (props as { accessibilityLabel: string }).accessibilityLabel),
  ];
}

/** All stored data, except for logins and the times of changes. */
const storedIn = (model: Model) =>
  JSON.parse(
    JSON.stringify({ ...model, logins: undefined }, (key, value: unknown) =>
      key === 'updateTime' ? undefined : value,
    ),
  ) as object;

async function open({ name, opened, mobile }: EditForm) {
  await signedIn(mobile);
  const params = typeof opened === 'function' ? await opened() : opened;
  const gateway = await openScreen(name, params, mobile);
  await advanceTime(1000);
  return gateway;
}

const save = ({ buttons }: EditForm) => press(...buttons.split(' '));

test.each(forms)('$name changes nothing in the record if it is saved as opened: $opened', async form => {
  const { model, successfulRequests } = await open(form);
  // If saving lost an empty field, this test wouldn't notice, so the sample needs a value for each.
  expect(emptyFields()).toEqual([]);

  const before = storedIn(model);
  await save(form);
  expect(successfulRequests).toContain(form.endpoint);
  expect(storedIn(model)).toMatchObject(before);
});

/** Buttons to press in turn. They change values of which the server stores less than the form holds. */
const CHOICES: { [Name in FeatureScreen]?: string[] } = {
  NewMerchant: ['陌生拜访', '转介绍'],
  CreateBusiness: ['平台'],
  NewClue: ['施工地点', '内蒙古自治区', '呼和浩特市', '新城区', '完成'],
  NewWarehouse: ['租赁覆盖区域', '北京市', '全部', '确定'],
  NewDeviceModel: ['增加总台量'],
};

/** Whether any text is valid, as in names and notes. Their sample values end in Chinese. */
const isFree = ({ value = '', editable }: TextInputProps) =>
  editable !== false && /[\p{Script=Han}。]$/u.test(value);

test.each(forms)('$name can retry after a lost response without a conflict: $opened', async form => {
  const { model, successfulRequests, loseResponse } = await open(form);
  const changed = inputs().filter(isFree);
  changed.forEach(({ input, value }) => fireEvent.changeText(input, `${value}新`));
  for (const name of CHOICES[form.name] ?? []) {
    const labelled = screen.queryAllByLabelText(new RegExp(`^${name}`), ALL_PAGES);
    fireEvent.press([...labelled, ...screen.queryAllByText(name, ALL_PAGES)][0]!);
    await advanceTime(1000);
  }
  loseResponse(form.endpoint);
  await save(form);
  // One of the forms reports the failure in a dialog.
  screen.queryAllByText('确定').forEach(button => fireEvent.press(button));
  await advanceTime(1000);
  await save(form);
  expect(successfulRequests.filter(name => name === form.endpoint)).toHaveLength(2);
  // Fails if the gateway ignores a changed field.
  const stored = JSON.stringify(storedIn(model));
  expect(changed.map(({ value }) => `${value}新`).filter(text => !stored.includes(text))).toEqual([]);
});

const MERCHANTS_BD = '13800000002';

/** Screens that open these forms, the buttons to press there in turn, and the endpoint that saves the record. */
const ways: [FeatureScreen, shown: object, buttons: string, EndpointName, mobile?: string][] = [
  ['CustomerList', {}, '更多操作 编辑 保存', 'customer.updateCustomerNew'],
  ['CustomerDetails', { id: '800021' }, '编辑 保存', 'customer.updateCustomerNew'],
  ['MerchantList', {}, '更多操作 编辑 保存', 'merchant.edit', MERCHANTS_BD],
  ['MerchantDetails', { id: '200007' }, '编辑 保存', 'merchant.edit', MERCHANTS_BD],
  ['EnterpriseDetail', { id: '500002' }, '编辑 确认修改', 'enterprise.edit'],
  ['ProjectList', {}, '编辑 保存', 'project.edit'],
  ['ProjectDetails', { id: '300002' }, '编辑工程 保存', 'project.edit'],
  ['VisitTabList', {}, '工程拜访 编辑 提交', 'visit.visitProjectEdit'],
  ['VisitDetails', { id: '320001', cardName: 'CUSTOMER' }, '编辑 提交', 'visit.visitCustomerEdit'],
  ['ClueTab', {}, '编辑 提交', 'clue.update'],
  ['ClueDetails', { id: '330001' }, '更多操作 编辑 提交', 'clue.update'],
  ['CustomerContractDetails', { id: '400011' }, '更多操作 修改 提交签署', 'contract.updateCustomerContract'],
  [
    'ContractDetails',
    { id: '410001' },
    '更多操作 修改 提交签署',
    'contract.tenantContractUpdate',
    '13800000007',
  ],
  [
    'OrderDetails',
    { id: '385003', orderType: 'tenant' },
    '更多操作 修改订单 修改订单',
    'order.tenantOrderUpdate',
    MERCHANTS_BD,
  ],
  ['LeagueOrderDetails', { id: '370004' }, '更多操作 修改订单 修改订单', 'leagueOrder.updateOrder'],
  ['MerchantWarehouseListPage', { id: '200001' }, '编辑 保存', 'warehouse.edit', MERCHANTS_BD],
  ['WarehouseDetails', { id: '210001' }, '编辑 保存', 'warehouse.edit', MERCHANTS_BD],
  ['MerchantDeviceModelPage', { id: '200001' }, '编辑 保存', 'devices.addDevice', MERCHANTS_BD],
  ['DeviceDetails', { id: '530001' }, '编辑设备 保存', 'devices.addDevice', MERCHANTS_BD],
  ['DeviceDetails', { id: '530001' }, '设备明细 编辑 保存', 'devices.deviceDetailSave', MERCHANTS_BD],
  [
    'DeviceBindingResult',
    { id: '510014' },
    '编辑设备信息 提交信息 确定',
    'merchantCenter.device.editBindingInstance',
    MERCHANTS_BD,
  ],
  [
    'TenantApplySuspensionDetail',
    { id: '590002' },
    '更多操作 修改 提交 提交',
    'suspension.tenantUpdate',
    '13800000003',
  ],
];

test.each(ways)(
  '%s %j: pressing %s opens the right form, and saves the record unchanged',
  async (name, shown, buttons, endpoint, mobile = '13800000001') => {
    const { model, successfulRequests } = await openScreen(name, shown, mobile);
    const before = storedIn(model);
    await press(...buttons.split(' '));
    expect(successfulRequests).toContain(endpoint);
    expect(storedIn(model)).toMatchObject(before);
  },
);
