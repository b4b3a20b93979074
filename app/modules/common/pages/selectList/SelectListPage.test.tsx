import { fireEvent, screen } from '@testing-library/react-native';
import { SELECT_TYPE } from '@/form/SELECT_TYPE';
import { openScreen, pass } from '@tests/openScreen';

const letters = () => screen.getAllByRole('button', { name: /^跳到/ });

const search = async (text: string) => {
  fireEvent.changeText(screen.getByPlaceholderText('搜索客户名称'), text);
  await pass(500);
};

test('a search leaves the letters that lead somewhere; without it all are back', async () => {
  await openScreen('SelectListPage', { type: SELECT_TYPE.customer });
  expect(letters()).toHaveLength(27);
  await search('上海宏远');
  expect(letters()).toHaveLength(1);
  expect(letters()[0]).toBeEnabled();
  await search('没有的');
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();
  await search('');
  expect(letters()).toHaveLength(27);
});
