import type { BoundDevice } from '@/modules/component/device/deviceLabel';
import type { LoadedDevice, EnterNoticeDevice } from '../records/EnterNoticeDevice';
import type { DeviceToLoad } from './addMachine';
import { loadedDevice } from './loadedDevice';
import { sortByLine, lineState } from './departureLines';

const line = {
  enterNoticeDeviceId: 'platforms',
  num: 3,
  sendNum: 1,
  serviceDeviceId: ['a', 'b'],
  leasingModel: 'DRY_LEASE',
} as EnterNoticeDevice;

const card = (more?: Partial<EnterNoticeDevice>): DeviceToLoad => ({
  device: { ...line, ...more },
  serviceDeviceId: 'a',
  tenantId: '200001',
  enterNoticeId: '450001',
  deviceInfoNo: ['SN1'],
  callbackDevice: jest.fn(),
});

const qrcode = { id: '1', qrcodeNo: '10000005' };
const bound = { id: '9', deviceNo: 'SN9', deviceBaseName: '剪叉式平台' } as BoundDevice;

test.each([
  ['a blank number', card(), {}, { serialNumber: '  ' }, '设备编号不能为空！'],
  ['a label that isn’t on any machine', card(), { qrcode }, {}, '请更换设备'],
  [
    'a label without a number',
    card(),
    { qrcode: { id: '1', qrcodeNo: ' ' }, boundData: bound },
    {},
    '二维码ID不能为空！',
  ],
  [
    'a wet lease without operators',
    card({ leasingModel: 'WET_LEASE' }),
    {},
    { serialNumber: 'SN1' },
    '需添加机手！',
  ],
  ['a number that is already on the vehicle', card(), {}, { serialNumber: 'SN1' }, '已添加该设备'],
])('%s is rejected with a message', (_what, place, label, values, message) => {
  expect(() => loadedDevice(place, label, values)).toThrow(message);
});

test('a scanned machine takes its number from the label, not from what was typed before', () => {
  expect(loadedDevice(card(), { qrcode, boundData: bound }, { serialNumber: 'SN1' })).toMatchObject({
    serialNumber: 'SN9',
    qrCode: '10000005',
    deviceId: '9',
    serviceDeviceId: 'a',
  });
  const digits = { qrcode: { id: '1', qrcodeNo: 10000005 }, boundData: { ...bound, deviceNo: 9 } };
  expect(loadedDevice(card(), digits as object, {})).toMatchObject({ serialNumber: '9' });
  const onBoard = { ...card(), deviceInfoNo: [9] as never[] };
  expect(() => loadedDevice(onBoard, digits as object, {})).toThrow('已添加该设备');
});

test('the next machine takes the place of one that was removed', () => {
  const on = (serviceDeviceId: string, enterNoticeDeviceId = 'platforms') =>
    ({ serviceDeviceId, enterNoticeDeviceId }) as LoadedDevice;
  expect(lineState(line, [on('b'), on('x', 'cranes'), on('a')])).toMatchObject({
    remaining: 0,
    place: undefined,
  });
  expect(lineState(line, [on('b')])).toMatchObject({ remaining: 1, place: 'a' });
  const cranes = { ...line, enterNoticeDeviceId: 'cranes' };
  expect(sortByLine([line, cranes], [on('b'), on('x', 'cranes'), on('a')])).toEqual([
    on('b'),
    on('a'),
    on('x', 'cranes'),
  ]);
});
