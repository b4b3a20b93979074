import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { pickFiles } from '@tests/pickFiles';
import { press } from '@tests/press';
import { validateFormFields } from '@/form/validateFormFields';
import { basicFields } from './enterpriseFields';

const TAKEN = '该企业已存在，请勿重复添加！';

const enter = async (placeholder: string, text: string) => {
  const input = screen.getByPlaceholderText(placeholder);
  fireEvent.changeText(input, text);
  fireEvent(input, 'blur');
  await advanceTime();
};

test('an existing enterprise can’t be added again; lost or late responses about the name don’t block saving', async () => {
  const gateway = await openScreen('EnterpriseCreate');
  const [known] = gateway.model.enterprises.all;
  const isAdded = () => gateway.model.enterprises.all[0] !== known;
  // Copied with a blank that nobody sees.
  await enter('填写企业名称', `${known!.name} `);
  expect(screen.getByText(TAKEN)).toBeOnTheScreen();
  await press('确认添加');
  expect(isAdded()).toBe(false);
  // Wait until the toast is gone.
  await advanceTime(3000);

  const answer = gateway.holdResponse('enterprise.checkExists');
  await enter('填写企业名称', gateway.model.enterprises.all[1]!.name);
  gateway.loseResponse('enterprise.checkExists');
  await enter('填写企业名称', '新天地工程');
  answer();
  await advanceTime();
  expect(screen.queryByText(TAKEN)).toBeNull();
  await press('确认添加');
  expect(isAdded()).toBe(true);
  expect(openScreenNames()).toEqual(['Start', 'EnterpriseDetail']);
});

test('an old credit code with 15 digits is accepted if the enterprise was checked against the registry', async () => {
  const check = (isFixed: boolean) =>
    validateFormFields(['unifiedSocialCreditCode'], basicFields(false, isFixed), {
      unifiedSocialCreditCode: '310104600123456',
    });
  await check(true);
  await expect(check(false)).rejects.toThrow('请输入正确的社会信用代码');
});

test('an enterprise that differs from the registry can be added after confirming, but not if the check fails', async () => {
  const gateway = await openScreen('EnterpriseCreate');
  await enter('填写企业名称', '新天地工程');
  await enter('填写统一社会信用代码', '91310000MA1K000001');
  await enter('填写法人姓名', '张三');
  gateway.loseResponse('enterprise.threeCheck');
  await press('确认添加');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  expect(screen.queryByText('温馨提示')).toBeNull();

  await press('确认添加');
  expect(screen.getByText('企业信息校验未通过，请核实企业信息')).toBeOnTheScreen();
  await press('确认');
  expect(gateway.model.enterprises.all[0]).toMatchObject({ legalPerson: '张三', verifyState: 'TO_CHECK' });
});

const card = new File(['1'], '1.png', { type: 'image/png' });
const choosePortrait = async () => {
  URL.createObjectURL = file => `blob:${(file as File).name}`;
  await press('企业资质');
  await pickFiles(screen.getByRole('button', { name: '身份证人像面' }), '从相册选择', [card]);
};

test('if reading the text of an ID card fails, it is read again when the enterprise is saved', async () => {
  const gateway = await openScreen('EnterpriseCreate', { id: '500001' });
  gateway.loseResponse('common.thirdpartyIDCard');
  await choosePortrait();
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  gateway.loseResponse('common.thirdpartyIDCard');
  await press('确认修改');
  expect(openScreenNames()).toEqual(['Start', 'EnterpriseCreate']);
  await press('确认修改');
  expect(openScreenNames()).toEqual(['Start']);
});

test('editing an enterprise updates it from the registry; it can’t be saved while an ID card is being read', async () => {
  const gateway = await openScreen('EnterpriseDetail', { id: '500001' });
  const { creditNo } = gateway.model.companies.all[0]!;
  gateway.model.companies.change('600001', { operName: '欧阳新' });
  const { unifiedSocialCreditCode, legalPerson } = gateway.model.enterprises.get('500001');
  expect(unifiedSocialCreditCode).toBe(creditNo);
  const found = gateway.holdResponse('enterprise.checkUpdate');
  await press('编辑');
  expect(screen.getByText(legalPerson)).toBeOnTheScreen();
  found();
  await advanceTime(500);
  expect(screen.getByText('欧阳新')).toBeOnTheScreen();

  const answer = gateway.holdResponse('common.thirdpartyIDCard');
  await choosePortrait();
  await press('确认修改');
  expect(screen.getByText('身份证人像面识别中，请稍后提交')).toBeOnTheScreen();
  answer();
  await advanceTime(500);
  await press('确认修改');
  expect(openScreenNames()).toEqual(['Start', 'EnterpriseDetail']);
  expect(gateway.model.enterprises.get('500001').idCardBack).toMatchObject([{ fileName: '1.png' }]);
});

test('a registered capital that the user clears is also removed on the server', async () => {
  const gateway = await openScreen('EnterpriseCreate', { id: '500001' });
  await press('工商与风控信息');
  fireEvent.press(screen.getByLabelText('清除注册资本'));
  await press('确认修改');
  expect(screen.getByText('编辑企业成功')).toBeOnTheScreen();
  expect(gateway.model.enterprises.get('500001').registeredCapital).toBeUndefined();
});
