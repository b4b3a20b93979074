import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen, pass } from '@tests/openScreen';

const press = async (name: string, role: 'button' | 'tab' = 'button') => {
  fireEvent.press(screen.getAllByRole(role, { name }).at(-1)!);
  await pass(1000);
};

test('a clue is declared invalid with a reason, which goes out without the blanks around it', async () => {
  const { model } = await openScreen('ClueDetails', { id: '330001' });
  await press('无效线索');
  await press('提交');
  expect(screen.getAllByText('请输入无效线索原因！').length).toBeGreaterThan(0);

  fireEvent.changeText(screen.getByPlaceholderText('请输入无效线索原因'), ' 已另租 ');
  await press('提交');
  expect(model.clues.get('330001')).toMatchObject({ clueStatus: 'INVALID', msg: '已另租' });
  expect(screen.getAllByText('无效线索').length).toBeGreaterThan(0);
  expect(screen.queryByRole('button', { name: '转化商机' })).toBeNull();
});

test('a clue keeps its last demand', async () => {
  await openScreen('NewClue', { id: '330001' });
  await press('需求信息', 'tab');
  await press('删除设备');
  expect(screen.getAllByText('至少保留一个设备需求').length).toBeGreaterThan(0);
});
