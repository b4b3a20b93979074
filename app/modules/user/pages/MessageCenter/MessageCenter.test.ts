import { act, screen } from '@testing-library/react-native';
import { featureScreens } from '@/services/featureScreens';
import { openScreen, openScreens, pass } from '@tests/openScreen';
import { press } from '@tests/press';

test('a message opens what it is about, and counts as read from then on', async () => {
  featureScreens.add('Billing');
  const { model, granted } = await openScreen('MessageCenter');
  const [message] = model.messages.all.filter(({ title }) => title === '账单已出账');
  const unread = screen.getAllByLabelText('未读').length;
  for (let visit = 0; visit < 2; visit++) {
    await press(/账单已出账/);
    expect(openScreens()).toEqual(['Start', 'MessageCenter', 'Billing']);
    act(() => $goBack());
    await pass(500);
  }
  expect(message!.status).toBe('READ');
  expect(granted.filter(name => name === 'message.read')).toHaveLength(1);
  expect(screen.getAllByLabelText('未读')).toHaveLength(unread - 1);
});
