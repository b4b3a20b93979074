import { fireEvent, screen, within } from '@testing-library/react-native';
import { openScreen, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';

test('declaring a clue invalid needs a reason, which is sent without surrounding spaces', async () => {
  const { model } = await openScreen('ClueDetails', { id: '330001' });
  await press('无效线索', '提交');
  expect(screen.getAllByText('请输入无效线索原因！').length).toBeGreaterThan(0);

  fill('请输入无效线索原因', ' 已另租 ');
  await press('提交');
  expect(model.clues.get('330001')).toMatchObject({ clueStatus: 'INVALID', msg: '已另租' });
  expect(screen.getAllByText('无效线索').length).toBeGreaterThan(0);
  expect(screen.queryByRole('button', { name: '转化商机' })).toBeNull();
});

test('the last device demand of a clue can’t be deleted', async () => {
  await openScreen('NewClue', { id: '330001' });
  await press('需求信息', '删除设备');
  expect(screen.getAllByText('至少保留一个设备需求').length).toBeGreaterThan(0);
});

test('after a reassignment the clue shows its new BD, and 转交 is no longer offered', async () => {
  const { model } = await openScreen('ClueDetails', { id: '330001' });
  await press('更多操作', '转交', '刘海波 - 华东销售部', '确定');
  expect(model.clues.get('330001').salesBdId).toBe('1005');
  expect(screen.getByText('刘海波')).toBeOnTheScreen();
  await press('更多操作');
  expect(screen.getByRole('menuitem', { name: '编辑' })).toBeOnTheScreen();
  expect(screen.queryByRole('menuitem', { name: '转交' })).toBeNull();
});

test('the list can start with only the pending clues of channel partners, which can’t be edited', async () => {
  await openScreen('ClueTab', { pageCode: 'ChannelClueList', status: 'PENDING' });
  const clues = screen.getAllByRole('link');
  expect(clues.length).toBeGreaterThan(1);
  for (const clue of clues) expect(within(clue).getByText('待处理')).toBeOnTheScreen();
  fireEvent.press(clues[0]!);
  await advanceTime(1000);
  expect(screen.getByRole('button', { name: '转化商机' })).toBeOnTheScreen();
  await press('更多操作');
  expect(screen.getAllByRole('menuitem')).toHaveLength(1);
});
