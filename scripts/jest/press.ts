import { fireEvent, screen, within } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { loadingState } from '@/services/notices/loading';
import { windows } from '@/VyComponent/base/windows';
import { advanceTime } from './openScreen';

const CONTROL = /^(button|checkbox|link|menuitem|radio|switch|tab)$/;

/** What can be pressed: an open modal covers everything behind it, and the loading overlay covers everything. */
function frontmost() {
  if (loadingState.active && windows.loadingWindow === windows.top)
    throw new Error('The loading overlay is in the way.');
  const open = screen.UNSAFE_queryAllByType(Modal).findLast(({ props }) => props.visible);
  return open ? within(open) : screen;
}

/**
 * Presses the controls with these names, one after the other, and waits a second after each, as buttons accept only one
 * press per second. If several controls in front have the same name, the last one is pressed. It has to be enabled.
 */
export async function press(...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) {
    const control = frontmost().getAllByRole(CONTROL, { name }).at(-1)!;
    expect(control).toBeEnabled();
    fireEvent.press(control);
    await advanceTime(1000);
  }
}

/** Fills in the field with that placeholder. */
export const fill = (placeholder: string | RegExp, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
