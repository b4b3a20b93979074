import { appShell } from '@/services/appShell';
import { loadingState } from '@/services/notices/loading';
import { typing } from './typing';
import { windows } from './windows';

/**
 * Call this when a press starts something that takes a while. The returned function says whether the user is still in
 * the same place: on that screen, with nothing opened or being saved since, and in no other input.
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
