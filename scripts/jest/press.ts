import { fireEvent, screen } from '@testing-library/react-native';
import { pass } from './openScreen';

const CONTROL = /^(button|checkbox|link|menuitem|radio|switch|tab)$/;

/**
 * Presses what the user reads, one after the other, and lets a second pass after each, as buttons take one press a
 * second. Where several controls bear a name, the last one is pressed. It has to be enabled.
 */
export async function press(...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) {
    const control = screen.getAllByRole(CONTROL, { name }).at(-1)!;
    expect(control).toBeEnabled();
    fireEvent.press(control);
    await pass(1000);
  }
}

/** Fills in the field with that placeholder. */
export const fill = (placeholder: string | RegExp, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
