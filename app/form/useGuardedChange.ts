import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import type { FormHost } from './fields';

interface GuardedChange {
  /** False prevents the change, and so does an error, which is shown. */
  isAllowed: () => unknown;
  change: () => void;
  /** The change is made on another screen. That only opens if the user is still on this one. */
  opensScreen?: boolean;
}

/** Makes changes that have to be allowed first, which may take a while. Saving the form waits for the answer. */
export function useGuardedChange(form?: Pick<FormHost, 'waitFor' | 'showMessage'>) {
  const screen = useContext(NavigationContext);
  const [pending, setPending] = useState<readonly unknown[]>([]);

  const attempt = async (target: unknown, { isAllowed, change, opensScreen }: GuardedChange) => {
    const isInFront = () => screen?.isFocused() ?? true;
    setPending(targets => [...targets, target]);
    try {
      if ((await isAllowed()) !== false && (!opensScreen || isInFront())) change();
    } catch (reason) {
      const showReason = () => (form?.showMessage ?? $toast)(messageOf(reason));
      if (!screen || isInFront()) return showReason();
      // Users who are on another screen by now see it when they return.
      const stop = screen.addListener('focus', () => {
        stop();
        showReason();
      });
    } finally {
      setPending(targets => targets.filter(other => other !== target));
    }
  };
  return {
    /** Whether a change of this value is being checked. */
    isPending: (target: unknown) => pending.includes(target),
    run: (target: unknown, change: GuardedChange): void => {
      const task = attempt(target, change);
      form?.waitFor(task);
    },
  };
}
