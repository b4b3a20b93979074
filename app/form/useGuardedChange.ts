import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import type { FormHost } from './fields';

interface Wanted {
  /** False refuses, and so does an error, which says why. */
  isAllowed: () => unknown;
  change: () => void;
  /** The change is made on another screen, which opens only from the one where it was asked for. */
  leadsOn?: boolean;
}

/** For changes that have to be allowed first. That may take a while: whoever saves waits for it. */
export function useAllowance(form?: Pick<FormHost, 'during' | 'tell'>) {
  const screen = useContext(NavigationContext);
  const [checked, setChecked] = useState<readonly unknown[]>([]);

  const attempt = async (about: unknown, { isAllowed, change, leadsOn }: Wanted) => {
    const isInFront = () => screen?.isFocused() ?? true;
    setChecked(held => [...held, about]);
    try {
      if ((await isAllowed()) !== false && (!leadsOn || isInFront())) change();
    } catch (reason) {
      if (isInFront()) (form?.tell ?? $toast)(messageOf(reason));
    } finally {
      setChecked(held => held.filter(other => other !== about));
    }
  };
  return {
    /** Whether somebody waits to hear about it. */
    isChecked: (about: unknown) => checked.includes(about),
    ask: (about: unknown, wanted: Wanted): void => {
      const answer = attempt(about, wanted);
      form?.during(answer);
    },
  };
}
