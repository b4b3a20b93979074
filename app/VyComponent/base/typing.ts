import { Keyboard } from 'react-native';

/** An input, as those need it who want what was typed. */
interface Typed {
  getText: () => string;
  /** What was typed last. It may not show yet. */
  lastTyped: string;
  /** What follows when the user leaves it: it may put another text there. */
  onBlur: () => void;
}

/** The one that the user is in. */
let current: Typed | undefined;

/** When an input last showed something else than had been typed, because the user left it. */
let correctedAt = -Infinity;

/** Whoever presses a button leaves the input by that: in a browser some time before the press counts. */
const ONE_PRESS = 1000;

const next = () => new Promise(resolve => setTimeout(resolve));

const isSame = (one: string, other: string) =>
  one.trim() === other.trim() || (other !== '' && Number(one) === Number(other));

export const typing = {
  /** The input that the user is in. */
  current: (): object | undefined => current,

  start: (input: Typed): void => void (current = input),

  end: (input: Typed): void => void (current === input && (current = undefined)),

  /**
   * The user leaves the input. Notes whether it shows another text by that, once it has been `drawn` again; what the same
   * press does after that is no correction, such as picking a suggestion.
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
 * Blurs the input that the user is in, for those who need what was typed: an input corrects it then, and on a phone it
 * hears only later that the keyboard has gone. False where it was corrected: nobody has agreed to what stands there now.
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
