import { act, renderHook } from '@testing-library/react-native';
import { http } from '@/api/fetchFactory';
import { NavigationService } from '@/navigation/NavigationService';
import { events } from '@/services/events';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { useDeviceEvent } from './useDeviceEvent';

const emit = (bill: number) => act(() => events.emit('H5_BILL', { bill }));

test('a screen receives events while it is open, and keeps the last payload', () => {
  emit(1);
  const received: object[] = [];
  const { result, rerender, unmount } = renderHook(() =>
    useDeviceEvent('H5_BILL', bill => received.push(bill)),
  );
  expect(result.current.eventData).toEqual({});

  emit(2);
  rerender({});
  emit(3);
  expect(received).toEqual([{ bill: 2 }, { bill: 3 }]);
  expect(result.current.eventData).toEqual({ bill: 3 });

  unmount();
  emit(4);
  expect(received).toHaveLength(2);
});

test('without an event name, a screen receives nothing but can emit events', () => {
  const other = renderHook(() => useDeviceEvent('H5_BILL'));
  const { result } = renderHook(() => useDeviceEvent());
  act(() => result.current.eventEmit('H5_BILL', { bill: 5 }));
  expect(result.current.eventData).toEqual({});
  expect(other.result.current.eventData).toEqual({ bill: 5 });
});

test('an event of a web page is handled once, even if the same list is also open below a notification', async () => {
  const { model } = await openScreen('Setting', undefined, '13800000003');
  const exit = { exitApplyId: model.exitApplies.all[0]!.id };
  const entry = { enterApplyId: model.serviceDevices.get('390023').enter.applyId };
  for (let notifications = 0; notifications < 2; notifications++) {
    act(() => NavigationService.interrupt('ExitDeviceList', exit));
    await advanceTime(1000);
    act(() => NavigationService.interrupt('EnterDeviceList', entry));
    await advanceTime(1000);
  }
  expect(openScreenNames()).toHaveLength(6);

  const sent: unknown[] = [];
  http.interceptors.request.use(request => {
    if (request.method !== 'get') sent.push(request.url?.split('/').at(-1));
    return request;
  });
  const corrected = { tabStatus: 'ALL', serviceDeviceId: '390023', serialNumber: 'SN-1' };
  act(() => events.emit('H5_DELIVERY_DEVICE', corrected));
  await advanceTime(1000);
  act(() => $goBack());
  await advanceTime(1000);
  act(() => events.emit('H5_QR_CODE_LANDING', { tabStatus: 'WAITING_QUIT', button: '确认增加', par: {} }));
  await advanceTime(1000);
  expect(sent).toEqual(['edit-device', 'scan-add']);
});
