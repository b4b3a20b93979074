import { fireEvent, screen } from '@testing-library/react-native';
import { events } from '@/services/events';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';

const onSelect = jest.fn();
events.on('signerSelect', onSelect);

test('choosing a known signer passes on their phone and identity numbers as well', async () => {
  const selectListener = jest.fn();
  const { model } = await openScreen('SelectSigner', { selectListener });
  const { id, name, mobile, idCardNumber } = model.signers.all.find(signer => signer.name === '陈德胜')!;
  fireEvent.press(screen.getByText(name));
  const picked = { id, signerName: name, signerPhone: mobile, signerIdNumber: idCardNumber };
  expect(onSelect).toHaveBeenLastCalledWith(expect.objectContaining(picked));
  expect(selectListener).toHaveBeenCalledWith(expect.objectContaining({ ...picked, label: name }));
  expect(openScreenNames()).toEqual(['Start']);
});

test('a name that matches no known signer is passed on as typed', async () => {
  const gateway = await openScreen('SelectSigner');
  gateway.loseResponse('customer.customerSignerList');
  fireEvent.changeText(screen.getByPlaceholderText('搜索'), '诸葛明');
  await advanceTime(100);
  // The search has failed, so a signer of that name may still exist.
  expect(screen.queryByText('去添加')).toBeNull();
  fireEvent.press(screen.getByText('刷新'));
  await advanceTime(500);
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('去添加'));
  expect(onSelect).toHaveBeenLastCalledWith({ signerName: '诸葛明' });
});
