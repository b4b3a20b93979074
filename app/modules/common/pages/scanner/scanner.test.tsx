import { act, fireEvent, screen } from '@testing-library/react-native';
import type { CodeCameraProps } from '@/platform/CodeCamera';
import { events } from '@/services/events';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';

/** The properties of the mocked camera: calling `onRead` simulates a scan. */
let camera: CodeCameraProps | undefined;
jest.mock('@/platform/CodeCamera', () => ({
  CodeCamera: (props: CodeCameraProps) => {
    camera = props;
    return null;
  },
}));

const getCurrentPosition = jest.fn();
beforeEach(() => {
  Object.defineProperty(navigator, 'geolocation', { value: { getCurrentPosition }, configurable: true });
  at(31.2, 121.4);
});
const at = (latitude: number, longitude: number) =>
  getCurrentPosition.mockImplementation((found: (position: object) => void) =>
    found({ coords: { latitude, longitude } }),
  );
const nowhere = () =>
  getCurrentPosition.mockImplementation((_found, fail: (error: object) => void) => fail({ code: 2 }));

const show = async (code: string) => {
  act(() => camera?.onRead(code));
  await advanceTime(500);
};
const enterDigits = async (digits: string) => {
  if (!screen.queryByPlaceholderText('请手动输入二维码')) await press('输入二维码ID');
  fill('请手动输入二维码', digits);
  await press('确认');
};

const FREE = 'LQ:D/10000003';

test.each([
  ['seven digits', 'LQ:D/1000000'],
  ['nine digits', 'LQ:D/100000011'],
  ['small letters', 'lq:d/10000001'],
  ['another kind of label', 'LQ:M/10000001'],
  ['a line break at the end', 'LQ:D/10000001\n'],
])('a code with %s isn’t accepted as one of our labels', async (_what, code) => {
  const onSuccess = jest.fn();
  await openScreen('QRCodeScanner', { onSuccess });
  globalThis.$push = jest.fn();
  await show(code);
  const explained = { uri: '/qr-code/landing', message: '栎帆无法处理来自其他平台的二维码' };
  expect($push).toHaveBeenCalledWith('CustomWebView', explained);
  expect(onSuccess).not.toHaveBeenCalled();
});

test('a label on a site is reported once, and the scanner stays open for the next one', async () => {
  let checked = () => {};
  const onSuccess = jest.fn(() => new Promise<void>(resolve => (checked = resolve)));
  const onScan = jest.fn();
  const stop = events.on('H5_QR_CODE_SCANNER_SUCCESS', onScan);
  const gateway = await openScreen('QRCodeScanner', { onSuccess, enterType: 4 });

  const answer = gateway.holdResponse('common.qrCode.scan');
  await show(FREE);
  await show('LQ:D/10000001');
  answer();
  await advanceTime(500);
  expect(onSuccess.mock.calls).toMatchObject([[{ enterType: 4, qrcode: { qrcodeNo: '10000003' } }]]);
  expect(onScan).toHaveBeenCalledTimes(1);

  // While `onSuccess` is still in progress, the camera keeps seeing the label.
  await show('LQ:D/10000001');
  checked();
  await advanceTime();
  await show(FREE);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  await show('LQ:D/10000001');
  expect(onSuccess).toHaveBeenLastCalledWith(
    expect.objectContaining({ boundData: expect.objectContaining({ merchantId: '200001' }) as object }),
  );
  stop();
});

test('typed digits can be corrected, as the dialog stays open after an error', async () => {
  const gateway = await openScreen('QrCodeScanner', { scene: 'DEFAULT', merchantId: '200001' });
  await enterDigits('');
  expect(screen.getByText('码ID输入错误，请校验后重新输入')).toBeOnTheScreen();
  await enterDigits('99999999');
  expect(screen.getByText('二维码不存在，请核对后重试')).toBeOnTheScreen();
  expect(screen.getByText('码ID输入错误，请校验后重新输入')).toBeOnTheScreen();
  await press('取消', '输入二维码ID');
  expect(screen.queryByText('码ID输入错误，请校验后重新输入')).toBeNull();

  gateway.loseResponse('common.qrCode.scan');
  await enterDigits('10000002');
  expect(screen.getByText('网络连接错误！')).toBeOnTheScreen();
  expect(screen.queryByText('码ID输入错误，请校验后重新输入')).toBeNull();

  nowhere();
  await enterDigits('10000002');
  expect(screen.getByText('浏览器无法获取当前位置')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('10000002')).toBeOnTheScreen();
  expect(openScreenNames()).toEqual(['Start', 'QrCodeScanner']);
  at(31.2, 121.4);

  globalThis.$replace = jest.fn();
  await enterDigits('10000002');
  const device = expect.objectContaining({ id: '510002', onlyView: true }) as object;
  expect($replace).toHaveBeenCalledWith('DeviceInfoEntry', device);
});

test('typing digits cancels the look-up of a scanned code', async () => {
  const onSuccess = jest.fn();
  await openScreen('QrCodeScanner', { onSuccess });
  let found = (_position: object) => {};
  getCurrentPosition.mockImplementationOnce((answer: typeof found) => (found = answer));
  await show('LQ:D/10000001');
  await enterDigits('10000003');
  found({ coords: { latitude: 31.2, longitude: 121.4 } });
  await advanceTime(500);
  expect(onSuccess.mock.calls).toMatchObject([[{ qrcode: { qrcodeNo: '10000003' } }]]);
});

test('a missing position is reported, and the next label can be scanned', async () => {
  await openScreen('QrCodeScanner', { onSuccess: jest.fn() });
  nowhere();
  await show(FREE);
  expect(screen.getByText('浏览器无法获取当前位置')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('重新扫码'));
  at(0, 121.4);
  await advanceTime(3500);
  await show(FREE);
  expect(screen.getByText('获取定位失败，请检查定位权限设置再重试')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('重新扫码'));
  at(31.2, 121.4);
  await advanceTime(3500);
  await show(FREE);
  expect(openScreenNames()).toEqual(['Start']);
});

test('the caller can handle other codes itself', async () => {
  const onInterruptNotSupport = jest.fn(() => true);
  await openScreen('QrCodeScanner', { onInterruptNotSupport });
  await show('https://example.com');
  expect(onInterruptNotSupport.mock.calls).toEqual([
    ['SCAN_RESULT_NOT_SUPPORT', 'https://example.com', null],
  ]);
  expect(openScreenNames()).toEqual(['Start', 'QrCodeScanner']);

  onInterruptNotSupport.mockReturnValue(false);
  await show('https://example.com/2');
  expect(openScreenNames()).toEqual(['Start', 'QrCodeScanner', 'QrCodeNotSupport']);
});
