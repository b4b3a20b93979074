import { act, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';

const CONFIRM = '确认以上选择的授权人';

const title = '现场授权人';
const customerId = '800001';
/** One of the people whom the customer has named before. */
const named = {
  id: '820002',
  authorizerName: '林俊峰',
  authorizerIdNumber: '31011019750512380X',
  authorizerPhone: '13919167720',
};

async function open(value: (typeof named)[] = []) {
  const onChange = jest.fn();
  const gateway = await openScreen('MultipleSelectList', { title, customerId, value, onChange });
  return { onChange, ...gateway };
}

test('ticks are kept when a person is added, who is saved only once if making room for them fails', async () => {
  const { onChange, model, loseResponse } = await open();
  const old = model.authorizers.get('820001');
  for (let count = 3; count < 10; count++) model.authorizers.add({ ...old, authorizerName: `老${count}` });
  await press('添加授权人');
  act(() => $goBack());
  await advanceTime(500);

  await press('林俊峰', '添加授权人');
  fill('填写姓名', '赵六');
  fill('填写手机号', '13900000009');
  loseResponse('customer.deleteAuthorizer');
  await press('确认新增');
  expect(openScreenNames()).toEqual(['Start', 'MultipleSelectList']);
  expect(model.authorizers.all.filter(({ authorizerName }) => authorizerName === '赵六')).toHaveLength(1);

  await press(CONFIRM);
  expect(onChange.mock.calls).toEqual([[[named]]]);
  expect(openScreenNames()).toEqual(['Start']);
});

test('the order is only updated if the choice or one of its people has changed', async () => {
  const { onChange } = await open([named]);
  await press('林俊峰', CONFIRM);
  expect(screen.getByText('请选择现场授权人')).toBeOnTheScreen();
  await press('林俊峰', CONFIRM);
  expect(openScreenNames()).toEqual(['Start']);
  expect(onChange).not.toHaveBeenCalled();

  act(() => $navigate('MultipleSelectList', { title, customerId, value: [named], onChange }));
  await advanceTime(1000);
  await press('编辑林俊峰');
  fill('填写手机号', '13900000010');
  await press('确认修改');
  expect(screen.getByText('手机号：13900000010')).toBeOnTheScreen();
  await press(CONFIRM);
  expect(onChange.mock.calls).toEqual([[[{ ...named, authorizerPhone: '13900000010' }]]]);
});

test('a corrected phone number reaches the order even if the user then goes back without confirming', async () => {
  const stored = { ...named, customerId };
  const { onChange } = await open([stored]);
  await press('编辑林俊峰');
  fill('填写手机号', '13900000010');
  await press('确认修改', '返回');
  expect(openScreenNames()).toEqual(['Start']);
  expect(onChange.mock.calls).toEqual([[[{ ...stored, authorizerPhone: '13900000010' }]]]);
});

test('the signer of the order can be neither edited nor deleted, but others can', async () => {
  // As in an order, whose people lack the flag `isSigner`.
  const { model } = await open([{ ...named, id: '820001', authorizerName: '王建国' }]);
  await press('编辑王建国', '删除');
  expect(screen.getByText('该授权人为订单签署人，不允许调整。')).toBeOnTheScreen();
  await press('确认修改');
  expect(openScreenNames()).toContain('AddMultipleSelectItem');
  act(() => $goBack());
  await advanceTime(500);

  await press('编辑林俊峰', '删除', '确定');
  expect(screen.queryByText('林俊峰')).toBeNull();
  expect(model.authorizers.all.find(({ id }) => id === named.id)).toBeUndefined();
});
