import { act, screen } from '@testing-library/react-native';
import { advanceTime, openScreen } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import type { Screens } from '@/services/screens';

const QUESTION = '上次提交可能已经成功';

test('a new record may be the one without response unless it was started for another customer', async () => {
  const gateway = await openScreen('Setting');
  const [one, other] = gateway.model.customers.all.map(({ id }) => id);
  const add = async (params: Partial<Screens['AddMultipleSelectItem']>) => {
    act(() => $navigate('AddMultipleSelectItem', { title: '现场授权人', ...params }));
    await advanceTime(1000);
    fill('填写姓名', '赵六');
    fill('填写手机号', '13900000009');
    await press('确认新增');
  };
  gateway.loseResponse('customer.addAuthorizer');
  await add({ customerId: one });
  act(() => $goBack());

  await add({ customerId: other });
  expect(screen.queryByText(QUESTION)).toBeNull();
  // The customer may be chosen in the form instead, and other parameters may differ.
  for (const params of [{}, { customerId: one, title: '授权人' }]) {
    await add(params);
    expect(screen.getByText(QUESTION)).toBeOnTheScreen();
    await press('先不提交');
    act(() => $goBack());
  }
});
