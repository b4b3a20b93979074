import type { BoundDevice } from '@/modules/component/device/deviceLabel';
import { deviceFormParams } from './deviceFormParams';

test.each([
  ['unused', undefined, { id: undefined, onlyView: false }],
  ['on a machine of the same merchant', 'm1', { id: 'd1', onlyView: false }],
  ['on a machine of another merchant', 'm2', { id: 'd1', onlyView: true }],
])('the device’s form opens with the right parameters for a label that is %s', (_what, owner, expected) => {
  const boundData = owner ? ({ id: 'd1', merchantId: owner } as BoundDevice) : undefined;
  const place = { lat: 31.2, lng: 121.4 };
  expect(deviceFormParams({ label: { boundData }, place }, { merchantId: 'm1' })).toMatchObject({
    ...expected,
    merchantId: 'm1',
    location: place,
    enterType: 1,
  });
});
