import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';

const ORDER = { customerOrderId: '370003' };

const applyFor = async (machines: string) => {
  fireEvent.changeText(screen.getAllByLabelText('本次申请退场').at(-1)!, machines);
  fireEvent.press(screen.getAllByRole('checkbox').at(-2)!);
  await press('下一步');
  fill('填写现场交接人', '王建国');
  fill('填写联系电话', '13900000001');
  while (screen.queryAllByRole('button', { name: /请选择日期$/ }).length) {
    await press(/请选择日期$/, '确定');
  }
  await press('发起退场');
};

test('after a lost response, a user who starts again with another number of machines is asked first', async () => {
  const { model, loseResponse } = await openScreen('LeagueExitNewApply', ORDER, '13800000003');
  const before = model.exitApplies.all.length;
  loseResponse('exit.leagueExitApplyLaunch');
  await applyFor('1');
  await press('返回', '返回');
  act(() => $navigate('LeagueExitNewApply', ORDER));
  await advanceTime(500);
  await applyFor('2');
  await press('先不提交');
  expect(model.exitApplies.all).toHaveLength(before + 1);
});
