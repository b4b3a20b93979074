import { Platform } from 'react-native';

/** Whether web pages make way for the keyboard by themselves. */
export const pagesAvoidKeyboard = Platform.OS === 'ios';
