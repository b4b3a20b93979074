import { BackHandler } from 'react-native';

/** Android's back button. The newest listener hears a press first; one that returns true keeps it from the others. */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
