import { appShell } from '@/services/appShell';
import { loadingState } from '@/services/notices/loading';
import { typing } from './typing';
import { windows } from './windows';

/**
 * For a press whose outcome has to be waited for. Tells later whether the user is still where they are now: on that
 * screen, with nothing opened or saved over it, and in no other input.
 */
export function watchPlace(): () => boolean {
  const screen = appShell.currentScreenId();
  const { ids } = windows;
  const input = typing.current();
  const isPartOfTask = loadingState.active;
  return () =>
    appShell.currentScreenId() === screen &&
    windows.ids.every(id => ids.includes(id)) &&
    [input, undefined].includes(typing.current()) &&
    (isPartOfTask || !loadingState.active);
}
