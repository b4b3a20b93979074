import { Keyboard } from 'react-native';

/** What happens when the user leaves the input that they are in. */
let leave: (() => void) | undefined;

/** When an input last showed something else than had been typed, because the user left it. */
let correctedAt = -Infinity;

/** Whoever presses a button leaves the input by that: in a browser some time before the press counts. */
const ONE_PRESS = 1000;

const next = () => new Promise(resolve => setTimeout(resolve));

const isSame = (one: string, other: string) =>
  one.trim() === other.trim() || (other !== '' && Number(one) === Number(other));

export const typing = {
  begin: (onLeave: () => void): void => void (leave = onLeave),

  over: (onLeave: () => void): void => void (leave === onLeave && (leave = undefined)),

  /** Runs what follows when the user leaves an input, and notes whether that has put another text there. */
  async leaving(textNow: () => string, follow: () => void): Promise<void> {
    const typed = textNow();
    follow();
    await next();
    if (!isSame(typed, textNow())) correctedAt = performance.now();
  },
};

/**
 * Leaves the input that the user is in, for those who need what was typed: an input corrects it then, and on a phone it
 * hears only later that the keyboard has gone. False where it was corrected: nobody has agreed to what stands there now.
 */
export async function endTyping(): Promise<boolean> {
  leave?.();
  leave = undefined;
  Keyboard.dismiss();
  await next();
  const isSound = performance.now() - correctedAt > ONE_PRESS;
  correctedAt = -Infinity;
  return isSound;
}
