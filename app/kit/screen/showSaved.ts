import type { ScreenName, Screens } from '@/services/screens';

/**
 * Replaces the form by the saved record; the arguments are those of `$replace`. If the server hasn't returned the
 * record's id, there is nothing to show, and the user goes back.
 */
export function showSaved<Name extends ScreenName>(
  name: Name,
  params: Omit<Screens[Name], 'id'> & { id?: string },
): void {
  if (params.id) ($replace as (name: ScreenName, params: object) => void)(name, params);
  else $goBack();
}
