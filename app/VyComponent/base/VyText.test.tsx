import { fireEvent, screen } from '@testing-library/react-native';
import { clipboard } from '@/platform/clipboard';
import { device } from '@/platform/device';
import { renderWithProviders } from '@tests/renderWithProviders';
import { VyText } from './VyText';

test('on Android, a long press copies the whole of a truncated text', () => {
  jest.replaceProperty(device, 'system', 'android');
  const write = jest.spyOn(clipboard, 'write').mockResolvedValue(true);
  renderWithProviders(
    <VyText numberOfLines={1}>
      {'编码：'}
      <VyText>{10000005}</VyText>
    </VyText>,
  );
  fireEvent(screen.getByText('编码：10000005'), 'longPress');
  expect(write).toHaveBeenCalledWith('编码：10000005');
});
