import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import { where } from '@gateway/lists';
import { act, screen } from '@testing-library/react-native';
import { clipboard } from '@/platform/clipboard';
import { openScreen, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';

test('a partner’s first bank card is added, and later changes update that card', async () => {
  const { model } = await openScreen('ChannelDetails', { userId: '220003' });
  expect(screen.getByText('未绑定')).toBeTruthy();
  await press('绑定银行卡');
  fill('请输入身份证号码', '31010419800101101X');
  fill('请输入本人身份证绑定的银行卡号', '6222021001012345678');
  fill('请输入开户行', '中国农业银行');
  fill('请输入开户支行', '上海闵行支行');
  await press('提交');
  const first = model.channelUsers.get('220003').card;
  expect(first).toMatchObject({ cardNum: '6222021001012345678', certificateType: 1, userId: '220003' });

  await press('修改银行卡');
  fill('请输入开户支行', '上海徐汇支行');
  await press('提交');
  expect(model.channelUsers.get('220003').card).toEqual({ ...first, subBankName: '上海徐汇支行' });
  expect(screen.getByText('上海徐汇支行')).toBeTruthy();
});

test('the list of partners opens the clues that each has brought, and shows whose account is disabled', async () => {
  const { model } = await openScreen('SelectListPage', { type: SELECT_TYPE.channel });
  const disabled = () => screen.getAllByText('账号已禁用').length;
  const before = disabled();
  const [partner] = where(model.channelUsers.all, { salesBdId: '1001', status: 'ENABLED' });
  await press(partner!.realName, '账号禁用', '线索明细');
  expect(screen.getAllByRole('link')).toHaveLength(
    where(model.clues.all, { channelUserId: partner!.id }).length,
  );
  act(() => $goBack());
  await advanceTime(1000);
  expect(disabled()).toBe(before + 1);
});

test('an account can be disabled and enabled again; while it is disabled, its page says who did that', async () => {
  const { model } = await openScreen('ChannelDetails', { userId: '220002' });
  await press('账号禁用');
  expect(model.channelUsers.get('220002').status).toBe('DISABLED');
  expect(screen.getByText('操作人')).toBeTruthy();
  await press('账号解禁');
  expect(model.channelUsers.get('220002').status).toBe('ENABLED');
  expect(screen.queryByText('操作人')).toBeNull();
});

test('the invitation code is copied in capitals; the link to share is loaded again if that has failed', async () => {
  const write = jest.spyOn(clipboard, 'write').mockResolvedValue(true);
  const { loseResponse } = await openScreen('ChannelDetails', { userId: '220002' });
  loseResponse('channel.shareUrl');
  act(() => $navigate('MyInvitationCode'));
  await advanceTime(500);
  await press('复制邀请码', '分享链接');
  expect(screen.getByText('分享链接为空，请稍后再试~！')).toBeOnTheScreen();
  await press('分享链接');
  expect(write.mock.calls).toEqual([['LX1001'], [expect.stringMatching(/^http.+code=lx1001$/)]]);
});
