import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';
import { api } from '@/api/api';

const FORMS = {
  EnterConfirm: { status: 'ALREADY_ARRIVE', list: 'enter.deviceList', hours: 'enterUsageTime' },
  ExitConfirm: { status: 'WAITING_QUIT', list: 'exit.deviceList', hours: 'exitUsageTime' },
} as const;

/** Opens the form for two machines, and enters the running hours of the first one. */
async function openForm(name: keyof typeof FORMS) {
  const { status } = FORMS[name];
  const { loseResponse, model } = await openScreen('EnterWork', undefined, '13800000003');
  const { serviceDevices, exitApplies } = model;
  const second = serviceDevices.all.find(device => device.status === status && !device.qrCode)!;
  const preEntryTime = '2099-01-01 08:00:00';
  const first = serviceDevices.add({
    ...second,
    enter: { ...second.enter, preEntryTime },
    serialNumber: 'SN1',
  });
  const exitApplyId = second.exit.applyId;
  if (exitApplyId) exitApplies.change(exitApplyId, { preLeaseEndTime: '2020-01-01 08:00:00' });
  const params = {
    enterApplyId: second.enter.applyId,
    preEntryTime,
    serviceDeviceIds: [first.id, second.id],
    exitApplyId,
    deviceList: exitApplyId && (await api.exit.deviceList({ exitApplyId, status })),
  };
  act(() => $navigate(name, params as never));
  await advanceTime(500);
  fireEvent.changeText(screen.getAllByLabelText(/^运行时间/)[0]!, '12');
  const moveOn = ({ id }: typeof first) => serviceDevices.change(id, { status: 'RENTING' });
  return { loseResponse, first, second, moveOn };
}

test.each(['EnterConfirm', 'ExitConfirm'] as const)(
  '%s removes a machine that a colleague has changed, and keeps the notes of the others',
  async name => {
    const { loseResponse, first, second, moveOn } = await openForm(name);
    moveOn(second);
    loseResponse(FORMS[name].list);
    await press('提交');
    expect(screen.getByText('设备状态已变化，请刷新后重试')).toBeOnTheScreen();
    await press('提交');
    expect(screen.getByText(new RegExp(`：${second.serialNumber}$`))).toBeOnTheScreen();
    const sent = recordRequests();
    await press('确定', '提交');
    expect(screen.getByText('已提交！')).toBeOnTheScreen();
    expect(sent.launch).toMatchObject({
      devices: [{ serviceDeviceId: first.id, [FORMS[name].hours]: '12' }],
    });
  },
);

test('the form stays as it is if a colleague has changed all of its machines', async () => {
  const { first, second, moveOn } = await openForm('EnterConfirm');
  [first, second].forEach(moveOn);
  await press('提交');
  expect(screen.getByText('设备状态已变化，请刷新后重试')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('12')).toBeOnTheScreen();
});
