import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';

test('an enterprise is found by its name, and late results of an earlier search are ignored', async () => {
  const onSelect = jest.fn();
  const gateway = await openScreen('EnterprisePicker', { onSelect });
  const answer = gateway.holdResponse('enterprise.pageByName');
  fill('可搜索所属企业名称', '宏远');
  await advanceTime(1100);
  fill('可搜索所属企业名称', '嘉业');
  await advanceTime(1100);
  answer();
  await advanceTime();
  expect(screen.queryByText('上海宏远建设工程有限公司')).toBeNull();

  await press('上海嘉业建设工程有限公司');
  expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ name: '上海嘉业建设工程有限公司' }));
  expect(openScreenNames()).toEqual(['Start']);
});

test('an enterprise that doesn’t match the registry is only added after the user has confirmed', async () => {
  const onSelect = jest.fn();
  const { model } = await openScreen('EnterprisePicker', { onSelect });
  await press('添加所属企业');
  fill('请输入企业名称', '新天地工程');
  fill('请输入统一社会信用代码', '91310000MA1K000001');
  fill('请输入法人姓名', '张三');
  await press('确认添加', '取消');
  expect(model.enterprises.all.some(({ name }) => name === '新天地工程')).toBe(false);

  await press('确认添加', '确认创建');
  const added = model.enterprises.all.find(({ name }) => name === '新天地工程');
  expect(onSelect).toHaveBeenCalledWith({
    id: added?.id,
    name: '新天地工程',
    unifiedSocialCreditCode: '91310000MA1K000001',
    legalPerson: '张三',
  });
  expect(openScreenNames()).toEqual(['Start']);
});

test('a failed name check is retried on the next blur, and a failed registry check asks the user to confirm', async () => {
  const gateway = await openScreen('EnterpriseCreator', { onSuccess: () => {} });
  const name = screen.getByPlaceholderText('请输入企业名称');
  const leave = async () => {
    fireEvent(name, 'blur');
    await advanceTime();
  };
  fireEvent.changeText(name, gateway.model.enterprises.all[0]!.name);
  gateway.loseResponse('enterprise.checkExists');
  await leave();
  expect(screen.queryByText(/该企业已存在/)).toBeNull();
  await leave();
  expect(screen.getByText(/该企业已存在/)).toBeOnTheScreen();

  fill('请输入统一社会信用代码', '91310000MA1K000001');
  fill('请输入法人姓名', '张三');
  gateway.loseResponse('enterprise.threeCheck');
  await press('确认添加');
  expect(screen.getByText('确认创建')).toBeOnTheScreen();
});

test('a suggestion of the registry fills in the form', async () => {
  const { model } = await openScreen('EnterpriseCreator');
  const company = model.companies.all.at(-1)!;
  fill('请输入企业名称', company.name);
  await advanceTime(1100);
  await press(company.name);
  expect(screen.getByDisplayValue(company.creditNo)).toBeOnTheScreen();
  expect(screen.getByDisplayValue(company.operName)).toBeOnTheScreen();
});
