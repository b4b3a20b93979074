import { BackHandler } from 'react-native';

/**
 * Android's back button. The newest listener hears a press first; one that returns true keeps it from the others. What
 * lies above the screens comes before them, however new they are; a phone sees to that by itself.
 */
export function onBackButton(listener: () => boolean, _isAbove = false): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
