import { mapValues } from 'es-toolkit';
import type { ComponentType } from 'react';
import type { FeatureScreen } from '@/services/screens';
import { lazyScreen } from './lazyScreen';

/** Checks that a route has the name of the component in its file, and that `Screens` declares its parameters. */
type Load<Name> = Name extends FeatureScreen
  ? () => Promise<{ [Own in Name]: ComponentType }>
  : `Declare ${Name & string} in Screens, beside its component`;

/** Screens whose code is loaded when they are first opened. */
export const lazyScreens = <Names extends string>(loads: { [Name in Names]: Load<Name> }) =>
  mapValues(loads as Record<Names, () => Promise<Record<string, ComponentType>>>, (load, name) =>
    lazyScreen(async () => {
      const screen = (await load())[name];
      if (!screen) throw new Error(`No screen ${name} in its file`);
      return screen;
    }),
  );
