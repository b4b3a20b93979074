import { act, fireEvent, screen } from '@testing-library/react-native';
import { wechat } from '@/platform/wechat';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';
import { press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';

const SALES = '13800000001';
const BOTH_SIDES = '13800000007';

beforeAll(() => {
  URL.createObjectURL = file => `blob:${(file as File).name}`;
});

test.each([
  {
    mobile: BOTH_SIDES,
    form: 'ContractForm',
    opened: { type: 'tenantContract', tenantId: '200001', property: 'ENTERPRISE' },
    details: 'ContractDetails',
    contracts: 'tenantContracts',
    party: { merchantId: '200001' },
  },
  {
    mobile: SALES,
    form: 'CustomerContractForm',
    opened: { type: 'customerContract', customerId: '800031', nature: 'ENTERPRISE' },
    details: 'CustomerContractDetails',
    contracts: 'customerContracts',
    party: { customerId: '800031' },
  },
] as const)(
  '$form creates a contract with the given company, which can then be cancelled on its page',
  async ({ mobile, form, opened, details, contracts, party }) => {
    const { model } = await openScreen(form, { ...opened, subjectId: '9002' }, mobile);
    expect(screen.getByText('栎帆设备服务（杭州）有限公司')).toBeOnTheScreen();
    await press('提交签署');
    expect(openScreenNames()).toEqual(['Start', details]);
    const [contract] = model[contracts].all;
    expect(contract).toMatchObject({ ...party, subjectId: '9002', status: 'WAIT_SIGN' });

    await press('更多操作', '取消', '确定');
    expect(openScreenNames()).toEqual(['Start']);
    expect(model[contracts].all).not.toContain(contract);
  },
);

test('changing the contract of an enterprise with an authorisation letter sends the letter again', async () => {
  const contract = { id: '400006', type: 'customerContract', nature: 'ENTERPRISE' };
  const { model } = await openScreen('CustomerContractForm', contract, '13800000005');
  const { customerId } = model.customerContracts.get(contract.id);
  const { authorizationLetter } = model.customers.get(customerId).profile;
  const sent = recordRequests();
  await press('提交合同审核');
  expect(sent['update-contract']).toEqual({
    id: contract.id,
    partyAId: '9001',
    partyBId: customerId,
    authType: 'AUTHORIZATION_LETTER',
    authorizationLetter,
  });
  expect(screen.getByText('待审核')).toBeOnTheScreen();
});

test('a lease contract with a personal customer is created and changed in the older form', async () => {
  const lease = { type: 'customerContract', property: 'PERSONAL' };
  const { model } = await openScreen('ContractForm', { ...lease, subjectId: '9002' });
  await press('请选择签约主体', '客户编码：KH800051', '提交签署');
  const [contract] = model.customerContracts.all;
  expect(contract).toMatchObject({ customerId: '800051', subjectId: '9002' });

  act(() => $replace('ContractForm', { ...lease, id: contract!.id }));
  await advanceTime(500);
  await press('提交签署');
  expect(openScreenNames()).toEqual(['Start', 'ContractDetails']);
});

test('if the response to a cancellation is lost, the contract’s page shows its current state', async () => {
  const gateway = await openScreen('ContractDetails', { id: '410001' }, BOTH_SIDES);
  gateway.loseResponse('contract.delTenant');
  await press('更多操作', '取消', '确定');
  expect(openScreenNames()).toEqual(['Start', 'ContractDetails']);
  expect(screen.getByText('已取消')).toBeOnTheScreen();
});

test('a contract says what holds it up: incomplete data of the merchant, or the reason of a rejection', async () => {
  const { model } = await openScreen('MerchantList', undefined, BOTH_SIDES);
  delete model.merchants.get('200003').profile.authType;
  act(() => $navigate('ContractForm', { tenantId: '200003', property: 'ENTERPRISE' }));
  await advanceTime(500);
  expect(screen.getByText('请完善商户信息')).toBeOnTheScreen();
  expect(screen.queryByText(/^提交/)).toBeNull();

  const { id } = model.customerContracts.all.find(({ status }) => status === 'WAIT_SIGN')!;
  model.customerContracts.change(id, { status: 'APPROVE_FAIL', failureCause: '公章不清晰' });
  act(() => $navigate('CustomerContractDetails', { id }));
  await advanceTime(500);
  expect(screen.getByText('公章不清晰')).toBeOnTheScreen();
});

test('if the enterprise’s data has to be corrected first, changing a contract offers to open the enterprise', async () => {
  const contract = { id: '400007', type: 'customerContract', nature: 'ENTERPRISE' };
  const { model } = await openScreen('CustomerContractForm', contract);
  const { customerId } = model.customerContracts.get(contract.id);
  model.enterprises.change(model.customers.get(customerId).enterpriseId, { legalPerson: '已离任' });
  await press(/^提交/, '去修改');
  expect(openScreenNames()).toEqual(['Start', 'EnterpriseDetail']);
  expect(screen.getByText('已离任')).toBeOnTheScreen();
});

test('the link to a sealed copy includes the company whose seal it has', async () => {
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  const share = jest.spyOn(wechat, 'shareFile').mockResolvedValue(undefined);
  const { model } = await openScreen('ContractDetails', { id: '410001', type: 'tenantContract' }, BOTH_SIDES);
  expect(model.tenantContracts.get('410001').status).toBe('WAIT_SIGN');
  // A colleague changes the company meanwhile.
  model.tenantContracts.get('410001').subjectId = '9002';
  await press('更多操作', '下载带章合同', '微信好友');
  const [scene, file] = share.mock.calls[0]!;
  expect(scene).toBe(0);
  expect(file.title).toMatch(/^上海联创机械租赁有限公司-\d{4}年\d\d月\d\d日\.pdf$/);
  expect(file.url).toMatch(
    /server\/v1\/crmapp\/tenant-contract\/export-with-seal\?id=410001&pdfTemplate=TENANT_CONTRACT&sign=[^&]+&typeEnum=DOWNLOAD_CONTRACT&subjectId=9002$/,
  );
});

test('pictures of a signed contract stay in the form until they are accepted, even if a response is lost', async () => {
  const gateway = await openScreen('UploadContractImage', { id: '410001' }, BOTH_SIDES);
  await pickFiles(screen.getByText('上传图片'), '从相册选择', [new File(['1'], '1.png')]);
  await press('请选择日期', '确定');
  const contract = gateway.model.tenantContracts.get('410001');
  const submit = async () => {
    await press('提交');
    return openScreenNames();
  };
  contract.status = 'WAIT_APPROVE';
  expect(await submit()).toEqual(['Start', 'UploadContractImage']);
  expect(screen.getByText('合同正在审核中')).toBeOnTheScreen();

  contract.status = 'WAIT_SIGN';
  gateway.loseResponse('contract.tenantContractSign');
  expect(await submit()).toEqual(['Start', 'UploadContractImage']);
  expect(screen.getByRole('button', { name: '删除1.png' })).toBeOnTheScreen();
  expect(await submit()).toEqual(['Start']);
});

test.each([
  ['UploadContract', '请上传合同(最多上传一份)', ['contractAttachmentList'], 'confirm-sign'],
  ['TenantContractSign', '请上传已签约合同附件', ['contractAttachmentList', 'signDate'], 'confirm-sign'],
  ['CustomerUploadContract', /^上传已签署合同附件。/, ['contracts'], 'upload-contract'],
  [
    'CustomerUploadContractImage',
    '上传图片',
    ['contracts', 'contractsUploadType', 'signDate'],
    'upload-contract',
  ],
  ['ContractSignUpload', '上传图片', ['contractAttachmentList', 'signDate'], 'upload-sign-file'],
] as const)(
  '%s sends the signed files under the field names that the server expects',
  async (name, start, fields, endpoint) => {
    const isMerchants = endpoint === 'confirm-sign';
    const id = isMerchants ? '410001' : '400007';
    const { model } = await openScreen(name, { id }, isMerchants ? BOTH_SIDES : SALES);
    const source = start === '上传图片' ? '从相册选择' : undefined;
    await pickFiles(screen.getAllByText(start)[0]!, source, [new File(['1'], '1.pdf')]);
    if (screen.queryByText('请选择日期')) {
      await press('请选择日期', '确定');
    }
    const sent = recordRequests();
    await press(/^(提交|确认签约)$/);
    expect(openScreenNames()).toEqual(['Start']);
    expect(Object.keys(sent[endpoint] as object).sort()).toEqual([...fields, 'id'].sort());
    const contract = isMerchants ? model.tenantContracts.get(id) : model.customerContracts.get(id);
    expect(contract).toMatchObject({ status: 'WAIT_APPROVE', attachments: [{ fileName: '1.pdf' }] });
  },
);

test('confirming the files of a customer’s contract marks it as signed', async () => {
  const { model } = await openScreen('ContractSign', { id: '400007' });
  await press('提交');
  expect(openScreenNames()).toEqual(['Start']);
  expect(model.customerContracts.get('400007').status).toBe('HAVE_SIGN');
});

const openReviews = async (kind: string) => {
  const gateway = await openScreen('ContractReview', undefined, BOTH_SIDES);
  await press(kind);
  return gateway;
};

test.each([
  ['企业员工合同', '创建审核', 4],
  ['个人合同', '上传审核', 1],
])(
  'rejecting a signer of %s needs a reason of at least five characters, and lowers the pending count',
  async (kind, audit, count) => {
    const { model } = await openReviews(kind);
    expect(screen.getByText(`待审核：${count}`)).toBeOnTheScreen();
    await press(audit, '驳回');
    const reason = screen.getByPlaceholderText('请填写拒绝原因');
    fireEvent.changeText(reason, '不清晰啊');
    await press('确认驳回');
    expect(openScreenNames()).toContain('ContractReviewDetail');
    fireEvent.changeText(reason, '公章不清晰');
    await press('确认驳回');
    expect(openScreenNames()).toEqual(['Start', 'ContractReview']);
    expect(screen.getByText(`待审核：${count - 1}`)).toBeOnTheScreen();
    const contracts = [...model.customerContracts.all, ...model.tenantContracts.all];
    expect(contracts.some(({ failureCause }) => failureCause === '公章不清晰')).toBe(true);
  },
);

test('a personal contract on paper counts as signed once the reviewer has approved it', async () => {
  const { model } = await openReviews('个人合同');
  const contract = model.tenantContracts.all.find(({ status }) => status === 'WAIT_APPROVE');
  await press('上传审核', '通过', '确认');
  expect(openScreenNames()).toEqual(['Start', 'ContractReview']);
  expect(contract?.status).toBe('HAVE_SIGN');
});
