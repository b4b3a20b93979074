import { act, fireEvent, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import type { TalkingPageProps } from '@/platform/TalkingPage';
import { openScreen, pass } from '@tests/openScreen';

/** What a page is told. */
const told: string[] = [];
function MockPage({ ref }: TalkingPageProps) {
  useImperativeHandle(ref, () => ({ call: (_name, message) => void told.push(message as string) }));
  return null;
}
jest.mock('@/platform/TalkingPage', () => ({
  TalkingPage: (props: TalkingPageProps) => MockPage(props),
}));

const MERCHANT_BD = '13800000002';
const device = {
  uri: '/device/detail?deviceBaseId=1',
  title: '挖掘机',
  needGobackCallback: true,
  actions: [
    { key: 'DELETE_DEVICE_INVENTORY', label: '删除' },
    { key: 'ANYTHING', label: '别的' },
  ],
};

test('a page carries out the menu above it, and hears when the user comes back', async () => {
  await openScreen('MobileWebView', device, MERCHANT_BD);
  act(() => $navigate('DateTimePickerDemo'));
  await pass(500);
  act(() => void $goBack());
  await pass(500);
  const back = '{"type":"goBackCallback"}';
  expect(told.splice(0)).toEqual([back, back]);

  fireEvent.press(screen.getByLabelText('更多操作'));
  await pass(500);
  expect(screen.queryByText('别的')).toBeNull();
  fireEvent.press(screen.getByText('删除'));
  await pass(500);
  expect(told).toEqual(['{"type":"deleteDeviceInventory"}']);
});

test('who may not delete a device has no menu', async () => {
  await openScreen('MobileWebView', device);
  expect(screen.getByText('挖掘机')).toBeOnTheScreen();
  expect(screen.queryByLabelText('更多操作')).toBeNull();
});
