import { mapValues } from 'es-toolkit';
import type { ComponentType } from 'react';
import type { FeatureScreen } from '@/services/screens';
import { lazyScreen } from './lazyScreen';

export type Routes = Record<string, ComponentType>;

/** Each route's name is that of the component in its file. */
type Loads<Names extends string> = { [Name in Names]: () => Promise<{ [Own in Name]: ComponentType }> };

/** Screens whose code is loaded when they are first opened. Each has declared itself in `Screens`. */
export const lazyScreens = <Names extends FeatureScreen>(loads: Loads<Names>) =>
  mapValues(loads, (load: () => Promise<Record<string, ComponentType>>, name) =>
    lazyScreen(async () => {
      const screen = (await load())[name];
      if (!screen) throw new Error(`No screen ${name} in its file`);
      return screen;
    }),
  );
