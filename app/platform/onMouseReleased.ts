/** Only mice press by pointers; the view that a finger touched is told of its leaving. */
export const onMouseReleased = (_then: () => void): void => undefined;
