import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

/** Anybody with these tokens can act as the user, so they are stored in the phone's keychain. */
const SECRET_KEYS = new Set(['app_token', 'g_server_refresh_token']);

export const keyValueStore = {
  get: (key: string): Promise<string | null> =>
    SECRET_KEYS.has(key) ? SecureStore.getItemAsync(key) : AsyncStorage.getItem(key),
  set: (key: string, text: string): Promise<void> =>
    SECRET_KEYS.has(key) ? SecureStore.setItemAsync(key, text) : AsyncStorage.setItem(key, text),
  remove: (key: string): Promise<void> =>
    SECRET_KEYS.has(key) ? SecureStore.deleteItemAsync(key) : AsyncStorage.removeItem(key),
};
