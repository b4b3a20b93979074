import { act, renderHook } from '@testing-library/react-native';
import { events } from '@/services/events';
import { useDeviceEvent } from './useDeviceEvent';

const emit = (bill: number) => act(() => events.emit('H5_BILL', { bill }));

test('a screen hears what is emitted while it is open, and keeps the last payload', () => {
  emit(1);
  const heard: object[] = [];
  const { result, rerender, unmount } = renderHook(() => useDeviceEvent('H5_BILL', bill => heard.push(bill)));
  expect(result.current.eventData).toEqual({});

  emit(2);
  rerender({});
  emit(3);
  expect(heard).toEqual([{ bill: 2 }, { bill: 3 }]);
  expect(result.current.eventData).toEqual({ bill: 3 });

  unmount();
  emit(4);
  expect(heard).toHaveLength(2);
});

test('without a name a screen hears nothing, but can emit to others', () => {
  const other = renderHook(() => useDeviceEvent('H5_BILL'));
  const { result } = renderHook(() => useDeviceEvent());
  act(() => result.current.eventEmit('H5_BILL', { bill: 5 }));
  expect(result.current.eventData).toEqual({});
  expect(other.result.current.eventData).toEqual({ bill: 5 });
});
