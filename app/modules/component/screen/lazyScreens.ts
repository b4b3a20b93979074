import { type ComponentType, lazy } from 'react';

export type Routes = Record<string, ComponentType>;

type Module<Name extends string> = { [Key in Name]: ComponentType };

/** A screen whose code is loaded when it is first opened. */
export const lazyScreen = <Name extends string>(name: Name, load: () => Promise<Module<Name>>) =>
  lazy(async () => ({ default: (await load())[name] }));
