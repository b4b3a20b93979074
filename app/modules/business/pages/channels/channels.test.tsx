import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, pass } from '@tests/openScreen';

const press = async (name: string) => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await pass(1000);
};

const enter = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

test('a partner’s first bank card is bound, and changed from then on', async () => {
  const { model } = await openScreen('ChannelDetails', { userId: '220003' });
  expect(screen.getByText('未绑定')).toBeTruthy();
  await press('绑定银行卡');
  enter('请输入身份证号码', '31010419800101101X');
  enter('请输入本人身份证绑定的银行卡号', '6222021001012345678');
  enter('请输入开户行', '中国农业银行');
  enter('请输入开户支行', '上海闵行支行');
  await press('提交');
  const first = model.channelUsers.get('220003').card;
  expect(first).toMatchObject({ cardNum: '6222021001012345678', certificateType: 1, userId: '220003' });

  await press('修改银行卡');
  enter('请输入开户支行', '上海徐汇支行');
  await press('提交');
  expect(model.channelUsers.get('220003').card).toEqual({ ...first, subBankName: '上海徐汇支行' });
  expect(screen.getByText('上海徐汇支行')).toBeTruthy();
});

test('an account is disabled and enabled again, and tells who did it while it is disabled', async () => {
  const { model } = await openScreen('ChannelDetails', { userId: '220002' });
  await press('账号禁用');
  expect(model.channelUsers.get('220002').status).toBe('DISABLED');
  expect(screen.getByText('操作人')).toBeTruthy();
  await press('账号解禁');
  expect(model.channelUsers.get('220002').status).toBe('ENABLED');
  expect(screen.queryByText('操作人')).toBeNull();
});
