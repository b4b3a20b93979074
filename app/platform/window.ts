import { Dimensions, Platform, useWindowDimensions } from 'react-native';

/** Of the window as it opens, so that the first screen needn't wait to be told. */
export { initialWindowMetrics as startMetrics } from 'react-native-safe-area-context';

/** How large the app is now, bars included: phones fold, and tablets turn. For what answers a press. */
export const windowSize = () => Dimensions.get('window');

/** For what is drawn by it. */
export const useWindowSize = useWindowDimensions;

/** Where the app ends, as touches count. */
export const screenRight = () => windowSize().width;

/** An iPhone takes a `Modal` away in its own time, and tells when it is gone. What opens before that goes with it. */
export const modalsCloseLate = Platform.OS === 'ios';
