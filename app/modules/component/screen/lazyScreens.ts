import { type ComponentType, lazy } from 'react';

export type Routes = Record<string, ComponentType>;

/** Each route's name is that of the component in its file. */
type Loads<Names extends string> = { [Name in Names]: () => Promise<{ [Own in Name]: ComponentType }> };

/** Screens whose code is loaded when they are first opened. */
export const lazyScreens = <Names extends string>(loads: Loads<Names>) =>
  Object.fromEntries(
    (Object.keys(loads) as Names[]).map(name => [
      name,
      lazy(async () => ({ default: (await loads[name]())[name] })),
    ]),
  ) as { [Name in Names]: ComponentType };
