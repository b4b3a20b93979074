import type { SyntheticEvent } from 'react';

/** Clicks bubble to the component that renders the overlay. So a press in a card's menu would also open the card. */
export const noClickThrough = { onClick: (click: SyntheticEvent) => click.stopPropagation() };
