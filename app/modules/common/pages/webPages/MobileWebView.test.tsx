import { act, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import type { MessagingPageProps } from '@/platform/MessagingPage';
import { wechat } from '@/platform/wechat';
import { openScreen, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

/** The messages that the page has received. */
const messages: string[] = [];
function MockPage({ ref }: MessagingPageProps) {
  useImperativeHandle(ref, () => ({ call: (_name, message) => void messages.push(message as string) }));
  return null;
}
jest.mock('@/platform/MessagingPage', () => ({
  MessagingPage: (props: MessagingPageProps) => MockPage(props),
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

test('the page handles the menu above it, and gets a message on each focus', async () => {
  await openScreen('MobileWebView', device, MERCHANT_BD);
  act(() => $navigate('DateTimePickerDemo'));
  await advanceTime(500);
  act(() => void $goBack());
  await advanceTime(500);
  const back = '{"type":"goBackCallback"}';
  expect(messages.splice(0)).toEqual([back, back]);

  await press('更多操作');
  expect(screen.queryByText('别的')).toBeNull();
  await press('删除');
  expect(messages).toEqual(['{"type":"deleteDeviceInventory"}']);
});

test('users who may not delete devices see no menu', async () => {
  await openScreen('MobileWebView', device);
  expect(screen.getByText('挖掘机')).toBeOnTheScreen();
  expect(screen.queryByLabelText('更多操作')).toBeNull();
});

test('a job is shared as a card that opens it', async () => {
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  const share = jest.spyOn(wechat, 'shareMiniProgram').mockResolvedValue(undefined);
  const job = { uri: '/job/detail', rightButtonActionType: 'share', title: '机手招聘', id: 12 } as const;
  await openScreen('MobileWebView', job);
  await press('分享', '微信好友');
  const card = expect.objectContaining({
    title: '机手招聘',
    path: '/package/jobDetails/index?workId=12',
  }) as object;
  expect(share).toHaveBeenCalledWith(0, card);
});
