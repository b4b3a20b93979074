import type { ComponentType, ReactNode } from 'react';

/** Phones have their code ready to run. */
export const WarmUp = (_props: { load: () => Promise<ComponentType> }): ReactNode => null;
