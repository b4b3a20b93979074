import type { OpenScreen } from './screens';

/** Filled in by the app's shell. */
const names = new Set<string>();

/**
 * The one way in for what comes from outside: a push, a message, a web page. It opens feature screens only, and
 * nothing is known of the parameters: screens check what they read.
 */
export const featureScreens = {
  add: (name: string) => void names.add(name),

  /** Opens the screen by `$navigate`, `$push` or `$replace`. False when this version has none of that name. */
  open(how: OpenScreen, name: unknown, params: object): boolean {
    const isKnown = names.has(name as string);
    if (isKnown) (how as (name: unknown, params: object) => void)(name, params);
    return isKnown;
  },
};
