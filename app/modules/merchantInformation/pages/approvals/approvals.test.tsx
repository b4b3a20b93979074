import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames } from '@tests/openScreen';
import { fill, press } from '@tests/press';

test('the list shows a decision, even if the server’s response was lost', async () => {
  const gateway = await openScreen('ApproveList', { initialRouteName: '个人信息' });
  const waiting = screen.getAllByText('待审核').length;
  await press('待审核');
  const person = ['客户名称', '身份证号码', '身份证正反面', '客户BD', '提交时间'];
  for (const name of person) expect(screen.getByText(name)).toBeOnTheScreen();
  expect(screen.queryByText(/法人姓名|授权书|审核状态|失败原因/)).toBeNull();

  await press('通过', '确认');
  expect(openScreenNames()).toEqual(['Start', 'ApproveList']);
  expect(screen.queryAllByText('待审核')).toHaveLength(waiting - 1);

  // The server records the decision; only its response is lost.
  gateway.loseResponse('approve.pass');
  await press('待审核', '通过', '确认');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  await press('返回');
  expect(screen.queryAllByText('待审核')).toHaveLength(waiting - 2);
});

test('a submission that a colleague has already decided closes, and its row in the list is reloaded', async () => {
  const { model } = await openScreen('ApproveList');
  const waiting = screen.getAllByText('待审核').length;
  await press('待审核');
  for (const { id } of model.approvals.all) {
    model.approvals.change(id, { status: 'APPROVED', approverId: '1005' });
  }
  await press('拒绝');
  fill('请填写拒绝原因', '印章不清晰');
  await press('提交');
  expect(openScreenNames()).toEqual(['Start', 'ApproveList']);
  expect(screen.queryAllByText('待审核')).toHaveLength(waiting - 1);
});

test('documents can only be rejected with a reason that isn’t blank', async () => {
  await openScreen('ApproveList');
  await press('待审核', '拒绝');
  const reason = screen.getByPlaceholderText('请填写拒绝原因');
  fireEvent.changeText(reason, '  ');
  await press('提交');
  expect(screen.getAllByText('请填写拒绝原因~！').length).toBeGreaterThan(0);

  fireEvent.changeText(reason, ' 印章不清晰 ');
  await press('提交');
  expect(openScreenNames()).toEqual(['Start', 'ApproveList']);
  await press('已驳回');
  expect(screen.queryByText('拒绝')).toBeNull();
});
