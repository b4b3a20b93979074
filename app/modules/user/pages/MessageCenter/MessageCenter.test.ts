import { act, screen } from '@testing-library/react-native';
import { featureScreens } from '@/services/featureScreens';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { press } from '@tests/press';

test('a message opens the screen that it is about, and is marked as read once', async () => {
  featureScreens.add('Billing');
  const { model, successfulRequests } = await openScreen('MessageCenter');
  const [message] = model.messages.all.filter(({ title }) => title === '账单已出账');
  const unread = screen.getAllByLabelText('未读').length;
  for (let visit = 0; visit < 2; visit++) {
    await press(/账单已出账/);
    expect(openScreenNames()).toEqual(['Start', 'MessageCenter', 'Billing']);
    act(() => $goBack());
    await advanceTime(500);
  }
  expect(message!.status).toBe('READ');
  expect(successfulRequests.filter(name => name === 'message.read')).toHaveLength(1);
  expect(screen.getAllByLabelText('未读')).toHaveLength(unread - 1);
});
