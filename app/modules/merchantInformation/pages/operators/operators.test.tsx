import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';
import { api } from '@/api/api';
import { validateFormFields } from '@/form/validateFormFields';
import { operatorFields } from './operatorFields';

const MERCHANT_BD = '13800000002';

test('a machine operator can’t leave a merchant while timesheets are missing there, but can leave another one', async () => {
  const gateway = await openScreen('NewOperator', { operatorId: '550001' }, MERCHANT_BD);
  const operator = () => gateway.model.operators.get('550001');
  expect(operator().tenantIds).toEqual(['200003', '200001', '200006']);

  await press('上海安厦机械租赁有限公司');
  expect(screen.getByText(/存在未添加台班单/)).toBeOnTheScreen();
  expect(openScreenNames()).toEqual(['Start', 'NewOperator']);
  expect(screen.getByText(operator().name)).toBeOnTheScreen();

  // Saving while the check is running shows the message only once, in the form's own dialog.
  const answer = gateway.holdResponse('operator.operatorCanunbind');
  await press('上海安厦机械租赁有限公司', '确认修改');
  answer();
  await advanceTime(500);
  expect(screen.getAllByText(/存在未添加台班单/)).toHaveLength(1);
  await press('确定');

  // A user who opens another screen during the save still sees the refusal, whether it comes before they return or after.
  for (const comesEarly of [false, true]) {
    await advanceTime(2000);
    const lateAnswer = gateway.holdResponse('operator.operatorCanunbind');
    await press('上海安厦机械租赁有限公司', '确认修改');
    act(() => $navigate('Setting'));
    await advanceTime(500);
    if (comesEarly) lateAnswer();
    await advanceTime(2000);
    act(() => void $goBack());
    lateAnswer();
    await advanceTime(500);
    expect(screen.getByText(/存在未添加台班单/)).toBeOnTheScreen();
  }

  fireEvent.press(screen.getAllByRole('button', { name: '删除' })[0]!);
  await press('确认修改');
  expect(operator().tenantIds).toEqual(['200003', '200006']);

  const machine = gateway.model.serviceDevices.all.find(
    ({ status, operators }) => status === 'RENTING' && operators[0]?.operatorId === '550001',
  )!;
  gateway.actOutside('机手提交台班单', machine.id);
  const ofFirst = { operatorId: '550001', tenantId: '200003' };
  expect(await api.operator.operatorCanunbind(ofFirst)).toBe(true);
});

test('each missing merchant is named, and a long refusal is shown in a dialog', async () => {
  const gateway = await openScreen('NewOperator', {}, MERCHANT_BD);
  await press('确认添加');
  expect(screen.getAllByText('所属商户不能为空!')[0]).toBeOnTheScreen();
  await press('请选择所属商户', /^上海联创机械租赁有限公司/);
  expect(screen.getByText('上海联创机械租赁有限公司')).toBeOnTheScreen();
  await press('添加所属商户', '确认添加');
  expect(screen.getAllByText('所属商户1不能为空!')[0]).toBeOnTheScreen();
  await press('删除');

  const [{ phone } = { phone: '' }] = gateway.model.operators.all;
  fireEvent.changeText(screen.getByLabelText('姓名'), '李四');
  fireEvent.changeText(screen.getByLabelText('电话'), phone);
  fireEvent.changeText(screen.getByLabelText('身份证号码'), '310104198501011012');
  await press('确认添加', '确定');
  expect(openScreenNames()).toEqual(['Start', 'NewOperator']);
});

test('the details of a machine operator list their own machines, and 编辑机手 edits the same person', async () => {
  const gateway = await openScreen('OperatorDetails', { id: '550012' }, MERCHANT_BD);
  await press('设备管理');
  expect(screen.getByText('暂无管理设备')).toBeOnTheScreen();
  await press('更多操作', '编辑机手');
  expect(screen.getByLabelText('姓名')).toHaveDisplayValue(gateway.model.operators.get('550012').name);
});

test('the locked fields of a verified operator are not validated', async () => {
  const check = (realNameAuth: string) =>
    validateFormFields(['name', 'phone', 'idCardNumber'], operatorFields({}, { realNameAuth }), {
      name: '李四',
      idCardNumber: 'H10293847',
    });
  await check('VERIFIED');
  await expect(check('UN_VERIFIED')).rejects.toThrow('电话信息未完善');
});
