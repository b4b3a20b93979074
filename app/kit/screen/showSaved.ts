import type { ScreenName, Screens } from '@/services/screens';

/**
 * Puts the record that was saved in the place of its form, by the same words as `$replace`. A server that agrees and
 * doesn't say which record that is leads back: nothing could be shown.
 */
export function showSaved<Name extends ScreenName>(
  name: Name,
  params: Omit<Screens[Name], 'id'> & { id?: string },
): void {
  if (params.id) ($replace as (name: ScreenName, params: object) => void)(name, params);
  else $goBack();
}
