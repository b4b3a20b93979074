import { Dimensions } from 'react-native';

/** Of the window as it opens, so that the first screen needn't wait to be told. */
export { initialWindowMetrics as startMetrics } from 'react-native-safe-area-context';

/** The window as it was when the app started; the app is locked to portrait. */
export const { width: screenW, height: screenH } = Dimensions.get('window');

/** Where the app ends, as touches count. */
export const screenRight = () => screenW;
