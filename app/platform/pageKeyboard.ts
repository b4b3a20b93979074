import { Platform } from 'react-native';

/** Whether web views make room for the keyboard by themselves. */
export const pagesAvoidKeyboard = Platform.OS === 'ios';
