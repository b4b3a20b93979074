import type { ComponentType, ReactNode } from 'react';

/** Phones have their code ready to run. */
export const Rehearsal = (_play: { load: () => Promise<ComponentType> }): ReactNode => null;
