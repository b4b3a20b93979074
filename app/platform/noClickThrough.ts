import type { ViewProps } from 'react-native';

/** For the ground of a window. On phones what is pressed in one stays there. */
export const noClickThrough: ViewProps = {};
