import { BackHandler } from 'react-native';

/**
 * Listens to Android's back button. The newest listener is called first. If it returns true, the others aren't called.
 * Listeners of overlays (`isAbove`) come before those of screens, even newer ones. Phones ensure that by themselves.
 */
export function onBackButton(listener: () => boolean, _isAbove = false): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
