import { Keyboard } from 'react-native';

/** What this module has to know about an input. */
interface Typed {
  getText: () => string;
  /** The text that was typed last. It may not be rendered yet. */
  lastTyped: string;
  /** Runs the input's blur handler, which may correct the text. */
  onBlur: () => void;
}

/** The focused input. */
let current: Typed | undefined;

/** When an input last corrected its text on blur. */
let correctedAt = -Infinity;

/** Milliseconds within which a blur and a press belong together: browsers report the press well after the blur. */
const ONE_PRESS = 1000;

const next = () => new Promise(resolve => setTimeout(resolve));

const isSame = (one: string, other: string) =>
  one.trim() === other.trim() || (other !== '' && Number(one) === Number(other));

export const typing = {
  current: (): object | undefined => current,

  start: (input: Typed): void => void (current = input),

  end: (input: Typed): void => void (current === input && (current = undefined)),

  /**
   * Runs an input's blur handler and notes whether that corrected the text, once the input is `rendered` again. Later
   * changes by the same press, such as picking a suggestion, don't count as corrections.
   */
  async runBlurHandler(input: Typed, rendered: Promise<unknown> = Promise.resolve()): Promise<void> {
    const shown = input.getText();
    input.onBlur();
    await rendered;
    const isTyped = [shown, input.lastTyped].some(text => isSame(text, input.getText()));
    if (!isTyped) correctedAt = performance.now();
  },
};

/**
 * Blurs the focused input before its text is used, because some inputs correct their text on blur. Calls the blur
 * handler itself, as phones report the blur only after the keyboard has closed. Returns false if the text was
 * corrected, because the user hasn't seen the new text yet.
 */
export async function endTyping(): Promise<boolean> {
  const input = current;
  current = undefined;
  const rendered = next();
  if (input) void typing.runBlurHandler(input, rendered);
  Keyboard.dismiss();
  await rendered;
  const isUncorrected = performance.now() - correctedAt > ONE_PRESS;
  correctedAt = -Infinity;
  return isUncorrected;
}
