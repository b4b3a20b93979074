import { getStringAsync, setStringAsync } from 'expo-clipboard';

export const clipboard = { write: setStringAsync, read: getStringAsync };
