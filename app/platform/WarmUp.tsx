import type { ComponentType, ReactNode } from 'react';

/** Phones need no warm-up: their code is compiled in advance. */
export const WarmUp = (_props: { load: () => Promise<ComponentType> }): ReactNode => null;
