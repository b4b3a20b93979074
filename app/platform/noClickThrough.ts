import type { ViewProps } from 'react-native';

/** Props for the root view of an overlay. Phones need none: presses there don't reach the view that opened it. */
export const noClickThrough: ViewProps = {};
