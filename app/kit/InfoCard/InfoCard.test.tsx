import { fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { act } from 'react';
import { Text } from 'react-native';
import { links } from '@/platform/links';
import { userStore } from '@/stores/userStore';
import { ShownRow } from '@/VyComponent/base/useRowState';
import { InfoCard } from './InfoCard';

const may = (...codes: string[]) => runInAction(() => void (userStore.AuthorityList = codes));

beforeEach(() => may());

test('buttons and menu entries appear once the user has the permission for them', () => {
  render(
    <InfoCard
      header={{ title: '陈志远', options: [{ name: '转派', code: 'TRANSFER' }] }}
      footer={[{ title: '删除', code: 'DELETE' }]}
    />,
  );
  expect(screen.queryByText('删除')).toBeNull();
  expect(screen.queryByLabelText('更多操作')).toBeNull();
  act(() => may('DELETE', 'TRANSFER'));
  expect(screen.getByText('删除')).toBeTruthy();
  expect(screen.getByLabelText('更多操作')).toBeTruthy();
});

test('the text of tags can be taken from another field', () => {
  const tags = [{ tagName: '欠税公告', color: 'red' }, { tagName: '' }];
  render(<InfoCard header={{ label: tags, headerLabelField: 'tagName' }} />);
  expect(screen.getByText('欠税公告')).toBeTruthy();
});

test('missing values show a dash, or nothing if `defaultContent` is "invisible"', () => {
  const content = [
    { name: '品牌', value: null },
    { name: '型号', value: '' },
    { name: '台量', value: 0 },
  ];
  const { rerender } = render(<InfoCard content={content} />);
  expect(screen.getAllByText('-')).toHaveLength(2);
  expect(screen.getByText('0')).toBeTruthy();
  rerender(<InfoCard content={content} defaultContent="invisible" />);
  expect(screen.getAllByText('-')).toHaveLength(1);
});

test('a list of values shows one element per line', () => {
  render(<InfoCard content={[{ name: '商端销售', value: ['李敏', '王强'] }]} />);
  expect(screen.getByText('李敏\n王强')).toBeTruthy();
});

test('a phone row that shows a masked number dials the real one', () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(undefined);
  render(<InfoCard content={[{ value: '138****5678', type: 'phone', telPhone: '13812345678' }]} />);
  fireEvent.press(screen.getByText('138****5678'));
  expect(open).toHaveBeenCalledWith('tel:13812345678');
});

test('a press anywhere on a row with `wholeLine` dials, if there is a number, and never opens the card', () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(undefined);
  const openCard = jest.fn();
  const content = [
    { name: '操作手', value: '李敏', type: 'phone', telPhone: '13900001111', wholeLine: true },
    { name: '司机', value: '王强', wholeLine: true },
  ] as const;
  render(<InfoCard onPress={openCard} content={content} />);
  for (const text of ['操作手', '司机', '王强']) fireEvent.press(screen.getByText(text));
  expect(open).toHaveBeenLastCalledWith('tel:13900001111');
  expect(openCard).not.toHaveBeenCalled();
});

test('a folded card still shows its header and its `headerContent`', () => {
  render(
    <InfoCard
      foldedContent
      header={{ title: '订单' }}
      headerContent={[{ name: '编号', value: '1' }]}
      content={[{ name: '金额', value: '2' }]}
      footer={[{ title: '付款' }]}
    />,
  );
  fireEvent.press(screen.getByRole('button', { expanded: true }));
  expect(screen.getByText('编号')).toBeTruthy();
  expect(screen.queryByText('金额')).toBeNull();
  expect(screen.queryByText('付款')).toBeNull();
});

test('a section expanded for one record is collapsed when the card shows another record', () => {
  const card = (id: string) => (
    <ShownRow value={id}>
      <InfoCard foldedName="更多信息" folded={<Text>{`备注${id}`}</Text>} />
    </ShownRow>
  );
  const { rerender } = render(card('1'));
  fireEvent.press(screen.getByText('展开更多信息'));
  expect(screen.getByText('备注1')).toBeTruthy();
  rerender(card('2'));
  expect(screen.queryByText('备注2')).toBeNull();
});
