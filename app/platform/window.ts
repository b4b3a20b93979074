import { Dimensions, Platform } from 'react-native';

/** Of the window as it opens, so that the first screen needn't wait to be told. */
export { initialWindowMetrics as startMetrics } from 'react-native-safe-area-context';

/** The app fills the screen, bars included, and is locked to portrait. While it starts, Android's window leaves them out. */
export const { width: screenW, height: screenH } = Dimensions.get('screen');

/** Where the app ends, as touches count. */
export const screenRight = () => screenW;

/** An iPhone takes a `Modal` away in its own time, and tells when it is gone. What opens before that goes with it. */
export const modalsLinger = Platform.OS === 'ios';
