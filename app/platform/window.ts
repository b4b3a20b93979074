import { Dimensions, Platform, useWindowDimensions } from 'react-native';

/** The size and the insets of the window at the start, so that the first screen needn't wait for them. */
export { initialWindowMetrics as startMetrics } from 'react-native-safe-area-context';

/** The current size of the app, system bars included. Don't store it, as phones fold and tablets turn. */
export const windowSize = () => Dimensions.get('window');

/** The same for components, which re-render when the size changes. */
export const useWindowSize = useWindowDimensions;

/** The right edge of the app, in the coordinates of touches. */
export const screenRight = () => windowSize().width;

/** iPhones close a `Modal` with a delay, and report when it's gone. One that opens before that disappears with it. */
export const modalsCloseLate = Platform.OS === 'ios';
