import { act, fireEvent, screen } from '@testing-library/react-native';
import { wechat } from '@/platform/wechat';
import { openScreen, openScreens, pass } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';

const BOTH_SIDES = '13800000007';

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getAllByText(name).at(-1)!);
  await pass(1000);
};
const menu = async (name: string) => {
  fireEvent.press(screen.getAllByRole('button', { name: '更多操作' }).at(-1)!);
  await pass(500);
  await press(name);
};

beforeAll(() => {
  URL.createObjectURL = file => `blob:${(file as File).name}`;
});

test('a contract is written with the company that was settled on, shown, and cancelled', async () => {
  const params = { type: 'tenantContract', tenantId: '200001', property: 'ENTERPRISE', subjectId: '9002' };
  const { model } = await openScreen('ContractForm', params, BOTH_SIDES);
  expect(screen.getByText('栎帆设备服务（杭州）有限公司')).toBeOnTheScreen();
  await press('提交签署');
  expect(openScreens()).toEqual(['Start', 'ContractDetails']);
  const [contract] = model.tenantContracts.all;
  expect(contract).toMatchObject({ merchantId: '200001', subjectId: '9002', status: 'WAIT_SIGN' });

  await menu('取消');
  await press('确定');
  expect(openScreens()).toEqual(['Start']);
  expect(model.tenantContracts.all).not.toContain(contract);
});

test('a lease contract of a person is made and changed in the older form', async () => {
  const lease = { type: 'customerContract', property: 'PERSONAL' };
  const { model } = await openScreen('ContractForm', { ...lease, subjectId: '9002' });
  fireEvent.press(screen.getByText('请选择签约主体'));
  await pass(1000);
  await press('客户编码：KH800051');
  await press('提交签署');
  const [contract] = model.customerContracts.all;
  expect(contract).toMatchObject({ customerId: '800051', subjectId: '9002' });

  act(() => $replace('ContractForm', { ...lease, id: contract!.id }));
  await pass(500);
  await press('提交签署');
  expect(openScreens()).toEqual(['Start', 'ContractDetails']);
});

test('a contract shows how it stands when the answer to its cancelling was lost', async () => {
  const gateway = await openScreen('ContractDetails', { id: '410001' }, BOTH_SIDES);
  gateway.lose('contract.delTenant');
  await menu('取消');
  await press('确定');
  expect(openScreens()).toEqual(['Start', 'ContractDetails']);
  expect(screen.getByText('已取消')).toBeOnTheScreen();
});

test('what keeps a contract back is told: particulars that a merchant lacks, the reason of a refusal', async () => {
  const { model } = await openScreen('MerchantList', undefined, BOTH_SIDES);
  delete model.merchants.get('200003').profile.authType;
  act(() => $navigate('ContractForm', { tenantId: '200003', property: 'ENTERPRISE' }));
  await pass(500);
  expect(screen.getByText('请完善商户信息')).toBeOnTheScreen();
  expect(screen.queryByText(/^提交/)).toBeNull();

  const { id } = model.customerContracts.all.find(({ status }) => status === 'WAIT_SIGN')!;
  model.customerContracts.change(id, { status: 'APPROVE_FAIL', failureCause: '公章不清晰' });
  act(() => $navigate('CustomerContractDetails', { id }));
  await pass(500);
  expect(screen.getByText('公章不清晰')).toBeOnTheScreen();
});

test('whoever has to correct an enterprise first is led there, also when a contract is changed', async () => {
  const contract = { id: '400007', type: 'customerContract', nature: 'ENTERPRISE' };
  const { model } = await openScreen('CustomerContractForm', contract);
  const { customerId } = model.customerContracts.get(contract.id);
  model.enterprises.change(model.customers.get(customerId).enterpriseId, { legalPerson: '已离任' });
  await press(/^提交/);
  await press('去修改');
  expect(openScreens()).toEqual(['Start', 'EnterpriseDetail']);
  expect(screen.getByText('已离任')).toBeOnTheScreen();
});

test('a sealed copy is shared by a link that names the company whose seal it carries', async () => {
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  const share = jest.spyOn(wechat, 'shareFile').mockResolvedValue(undefined);
  const { model } = await openScreen('ContractDetails', { id: '410001', type: 'tenantContract' }, BOTH_SIDES);
  expect(model.tenantContracts.get('410001').status).toBe('WAIT_SIGN');
  await menu('下载带章合同');
  await press('微信好友');
  const [scene, file] = share.mock.calls[0]!;
  expect(scene).toBe(0);
  expect(file.title).toMatch(/^上海联创机械租赁有限公司-\d{4}年\d\d月\d\d日\.pdf$/);
  expect(file.url).toMatch(
    /server\/v1\/crmapp\/tenant-contract\/export-with-seal\?id=410001&pdfTemplate=TENANT_CONTRACT&sign=[^&]+&typeEnum=DOWNLOAD_CONTRACT&subjectId=9001$/,
  );
});

test('pictures of a signed contract stay until the server has taken them, also where its answer was lost', async () => {
  const gateway = await openScreen('UploadContractImage', { id: '410001' }, BOTH_SIDES);
  await pickFiles(screen.getByText('上传图片'), '从相册选择', [new File(['1'], '1.png')]);
  fireEvent.press(screen.getByText('请选择日期'));
  await pass(500);
  await press('确定');
  const contract = gateway.model.tenantContracts.get('410001');
  const submit = async () => {
    await press('提交');
    return openScreens();
  };
  contract.status = 'WAIT_APPROVE';
  expect(await submit()).toEqual(['Start', 'UploadContractImage']);
  expect(screen.getByText('合同正在审核中')).toBeOnTheScreen();

  contract.status = 'WAIT_SIGN';
  gateway.lose('contract.tenantContractSign');
  expect(await submit()).toEqual(['Start', 'UploadContractImage']);
  expect(screen.getByRole('button', { name: '删除1.png' })).toBeOnTheScreen();
  expect(await submit()).toEqual(['Start']);
});

test('a signer is sent back with a reason of five characters, and the pending count drops', async () => {
  const { model } = await openScreen('ContractReview', undefined, BOTH_SIDES);
  expect(screen.getByText('待审核：4')).toBeOnTheScreen();
  await press('创建审核');
  await press('驳回');
  const reason = screen.getByPlaceholderText('请填写拒绝原因');
  fireEvent.changeText(reason, '不清晰啊');
  await press('确认驳回');
  expect(openScreens()).toContain('ContractReviewDetail');
  fireEvent.changeText(reason, '公章不清晰');
  await press('确认驳回');
  expect(openScreens()).toEqual(['Start', 'ContractReview']);
  expect(screen.getByText('待审核：3')).toBeOnTheScreen();
  expect(model.customerContracts.all.some(({ failureCause }) => failureCause === '公章不清晰')).toBe(true);
});
