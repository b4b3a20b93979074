import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { advanceTime } from './openScreen';

/** Presses `start`, chooses the source if the app asks for one, and picks these files in the browser's dialog. */
export async function pickFiles(
  start: ReactTestInstance,
  source: string | undefined,
  files: File[],
): Promise<void> {
  fireEvent.press(start);
  await advanceTime(300);
  if (source) fireEvent.press(screen.getByText(source));
  await advanceTime(300);
  const input = document.querySelector('input')!;
  Object.defineProperty(input, 'files', { value: files });
  input.dispatchEvent(new Event(files.length > 0 ? 'change' : 'cancel'));
  await advanceTime(500);
}
