import type { SyntheticEvent } from 'react';

/** A click goes on to whatever draws the window: the card of a record would open when its menu is pressed. */
export const noClickThrough = { onClick: (click: SyntheticEvent) => click.stopPropagation() };
