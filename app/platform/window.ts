import { Dimensions } from 'react-native';

/** The window as it was when the app started; the app is locked to portrait. */
export const { width: screenW, height: screenH } = Dimensions.get('window');

/** Where the app ends, as touches count. */
export const screenRight = () => screenW;
