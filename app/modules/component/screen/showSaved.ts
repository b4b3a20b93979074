import type { OpenScreen } from '@/services/screens';

/**
 * Puts the record that was saved in the place of its form, by the same words as `$replace`. A server that agrees and
 * doesn't say which record that is leads back: nothing could be shown.
 */
export const showSaved: OpenScreen = (name, ...params) => {
  const { id } = (params[0] ?? {}) as { id?: unknown };
  if (id) $replace(name, ...params);
  else $goBack();
};
