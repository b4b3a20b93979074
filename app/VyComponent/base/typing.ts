import { Keyboard } from 'react-native';

/** What happens when the user leaves the input that they are in. */
let leave: (() => void) | undefined;

export const typing = {
  begin: (onLeave: () => void): void => void (leave = onLeave),
  over: (onLeave: () => void): void => void (leave === onLeave && (leave = undefined)),
};

/**
 * Leaves the input that the user is in, for those who need what was typed: an input corrects it then, and on a phone it
 * hears only later that the keyboard has gone.
 */
export function endTyping(): void {
  leave?.();
  leave = undefined;
  Keyboard.dismiss();
}
